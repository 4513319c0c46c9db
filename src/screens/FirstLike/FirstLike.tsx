/*
 * Hands two people to a shared stage: the member, read from the store, and the other one, taken
 * from the route's params. Mounting the screen dispatches setFirstLike, the button in the footer
 * leads to the likes, and the close control goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { setFirstLike } from '@/features/likes/actions';
import { mainImageSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import type { ScreenProps } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { MatchStage } from '@/widgets/MatchStage/MatchStage';
import { StageClose, StageFooter, StyledButton, StyledButtonText } from '@/widgets/MatchStage/StageParts';

/** Celebrates once that somebody likes the member, and leads to the likes. */
export function FirstLike({ route }: ScreenProps<'FirstLike'>) {
  // The route must bring a profile, since destructuring fails without one.
  const { profileImageUrl, gender, age, userId } = route.params.profile;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // May be absent, so the member's own fields are read with ?. and may be undefined.
  const me = useAppSelector(myProfileSelector);
  const mainImage = useAppSelector(mainImageSelector);
  // An effect may return nothing but a cleanup function, so void drops what dispatch returns.
  useEffect(() => void dispatch(setFirstLike()), [dispatch]);
  return (
    <MatchStage
      own={{ imageUrl: mainImage, gender: me?.gender, age: me?.age, userId: me?.userId }}
      other={{ imageUrl: profileImageUrl ? { uri: profileImageUrl } : undefined, gender, age, userId }}
    >
      <StageFooter message={[t('firstLike.TitleText'), t('firstLike.SubTitleText')]}>
        <StyledButton onPress={() => navigateTo(RouteName.Likes)}>
          <StyledButtonText>{t('firstLike.ConfirmLikes')}</StyledButtonText>
        </StyledButton>
      </StageFooter>
      <StageClose onPress={navigation.goBack} />
    </MatchStage>
  );
}
