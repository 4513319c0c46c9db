/*
 * Shows a new match and leads to the chat, in one of two forms settled on mounting. A first match
 * gets a two-page carousel whose first button turns the page. Other matches get the stage alone,
 * with the message button at once and, unless `isDirectMatched` is set, a checkbox for not showing
 * the screen again. Mounting records a first match in the store, and unmounting clears the like,
 * look-at-me and direct-message state.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import checked from '@assets/icons/profile-registration/check_with_rect_purple.webp';
import unchecked from '@assets/icons/profile-registration/check_with_rect_gray.webp';

import { Carousel } from '@/components/Carousel/Carousel';
import { CarouselPagination } from '@/components/CarouselPagination/CarouselPagination';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { useHoldingTurns } from '@/components/Overlay/OneAtATime';
import { resetDirectMessage } from '@/features/directMessage/actions';
import { setDontDisplayNextTime, setIsMatched } from '@/features/firstMatch/actions';
import { isMatchedSelector } from '@/features/firstMatch/selectors';
import { resetLike } from '@/features/like/actions';
import { resetLookAtMe } from '@/features/lookAtMe/actions';
import { personalInfoSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import type { RootState } from '@/store/rootReducer';
import { useAppDispatch } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme } from '@/theme/theme';
import { MatchStage } from '@/widgets/MatchStage/MatchStage';
import { StageClose, StageFooter, StyledButton, StyledButtonText } from '@/widgets/MatchStage/StageParts';

import { MatchPageSecond } from './MatchPageSecond';
import { StyledCheckbox, StyledCheckboxText, StyledDots, StyledPressable } from './styles';

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** The very first one since signing in, as far as this phone and the service know. */
const isFirst = (state: RootState) =>
  !isMatchedSelector(state) && !personalInfoSelector(state)?.incommingMatchesCount;

/** Two members like each other: their faces meet, and one press leads to their chat. */
export function Match({ route: { params } }: ScreenProps<'Match'>) {
  // Splits off what the pictures need, so that the rest, `roomId` and `userName` among it, can go
  // on to the chat as it is. `age` is read from `params` further down and therefore stays in that
  // rest.
  const { userId, matchedProfileGender, matchedProfileImageUrl, isDirectMatched, ...others } = params;
  const { myProfileImageUrl, myProfileGender, ...forChat } = others;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Read once and then held: the effect below sets the flag, and a live selector would swap the
  // first-match form for the plain one right after it appeared. With the flag false and a count of
  // 0 or none this is true; a count of 3 makes it false.
  const [isFirstMatch] = useState(() => isFirst(getState()));
  const [page, setPage] = useState(0);
  const [isHidden, setHidden] = useState(false);
  // What comes unasked waits until the two have been seen.
  useHoldingTurns(true);

  // Once the flag is set, the next mounting of this screen starts with the plain form.
  useEffect(() => {
    if (isFirstMatch) dispatch(setIsMatched(true));
  }, [isFirstMatch, dispatch]);
  // Returns nothing but a clean-up, so mounting clears no state. `dispatch` keeps its identity,
  // which is why turning a page doesn't run it either.
  useEffect(
    () => () => {
      // Announced once, however the screen was left.
      dispatch(resetLike());
      dispatch(resetLookAtMe());
      dispatch(resetDirectMessage());
    },
    [dispatch],
  );

  // The keys after the spread win over the same names in `forChat`. The other member's picture and
  // gender are renamed here to fit the chat's params.
  const openChat = () =>
    navigateTo(RouteName.Chat, {
      ...forChat,
      userId,
      profileImageUrl: matchedProfileImageUrl,
      gender: matchedProfileGender,
    });
  // Both lines read `isHidden` of the same draw, so the store and the checkbox get the same new
  // value: from false, both become true.
  const toggle = () => {
    dispatch(setDontDisplayNextTime(!isHidden));
    setHidden(!isHidden);
  };

  // One element serves both forms; the key tells it from the second page when it is an item of the
  // carousel's array.
  const first = (
    <MatchStage
      key="first"
      own={{ imageUrl: myProfileImageUrl, gender: myProfileGender }}
      other={{
        imageUrl: matchedProfileImageUrl ? { uri: matchedProfileImageUrl } : undefined,
        gender: matchedProfileGender,
        age: params.age,
        userId,
      }}
    />
  );
  // A first match gets the `Matching` words even if it came by direct message, so the keys are
  // `likes.match.MatchingText` and `likes.match.MatchingSubText`.
  const text = isDirectMatched && !isFirstMatch ? 'DM' : 'Matching';
  // The button turns the page while this is true and opens the chat afterwards. Swiping changes
  // `page` as well, through `onSnapToItem`.
  const hasNext = isFirstMatch && page === 0;
  // Page 1 can be reached in the carousel only, so this stays false in the plain form.
  const isBright = page === 1;
  return (
    <View style={styles.fill}>
      {isFirstMatch ? (
        <Carousel
          data={[first, <MatchPageSecond key="second" />]}
          page={page}
          onSnapToItem={setPage}
          style={styles.fill}
        />
      ) : (
        first
      )}
      <StageFooter
        isBright={isBright}
        message={[t(`likes.match.${text}Text`), t(`likes.match.${text}SubText`)]}
      >
        {hasNext && (
          <StyledButton onPress={() => setPage(1)}>
            <StyledButtonText>{t('likes.buttons.Next')}</StyledButtonText>
          </StyledButton>
        )}
        {!hasNext && (
          <StyledButton
            accessibilityLabel={t('likes.buttons.SendMessage')}
            $isBright={isBright}
            onPress={openChat}
          >
            <StyledButtonText $isBright={isBright}>{t('likes.buttons.SendMessage')}</StyledButtonText>
          </StyledButton>
        )}
        {!isFirstMatch && !isDirectMatched && (
          <StyledPressable role="checkbox" aria-checked={isHidden} onPress={toggle}>
            <StyledCheckbox>
              <Checkbox imageSource={isHidden ? checked : unchecked} />
            </StyledCheckbox>
            <StyledCheckboxText>{t('likes.match.DontShowThisScreenAgainText')}</StyledCheckboxText>
          </StyledPressable>
        )}
      </StageFooter>
      {isFirstMatch && (
        <StyledDots pointerEvents="none">
          <CarouselPagination
            dotsLength={2}
            activeDotIndex={page}
            activeDotColor={isBright ? undefined : theme.colors.white.hex}
            inactiveDotColor={isBright ? undefined : theme.colors.white.hex}
          />
        </StyledDots>
      )}
      <StageClose isBright={isBright} onPress={navigation.goBack} />
    </View>
  );
}
