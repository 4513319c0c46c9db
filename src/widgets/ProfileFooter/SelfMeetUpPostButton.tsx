import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomIndicator } from '@/components/BottomIndicator/BottomIndicator';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import { useNews } from '@/components/useNews';
import { meetUpYourOwnPostSelector } from '@/features/meetUp/ownPost/selectors';
import { deleteMeetUpRequested } from '@/features/meetUpPost/actions';
import {
  meetupDeleteRequestingSelector,
  meetupDeleteSucceededSelector,
} from '@/features/meetUpPost/selectors';
import { TestId } from '@/features/profileDetail/testId';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { FooterGround } from './FooterGround';

const { colors, fontSizes, fontWeights, boxShadow } = theme;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    gap: 6 * unit,
    paddingHorizontal: 12 * unit,
  },
  button: {
    flex: 1,
    minHeight: 25 * unit,
    borderRadius: 12.5 * unit,
    backgroundColor: colors.white.hex,
    boxShadow: boxShadow.general,
    elevation: 6,
  },
  edit: { backgroundColor: colors.quorelPurple.hex },
  text: {
    color: colors.accentRed.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  editText: { color: colors.white.hex },
});

const text = (key: string) => t(`profileDetail.meetUp.${key}`);

/** Below the member's own profile, found through their post on the board: the post can be changed or taken down. */
export function SelfMeetUpPostButton() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const hasPost = useAppSelector((state) => Boolean(meetUpYourOwnPostSelector(state)));
  const isDeleting = useAppSelector(meetupDeleteRequestingSelector);
  /** Only what was asked for here closes the profile. */
  const [hasAsked, setAsked] = useState(false);
  const isDeleted = useNews(useAppSelector(meetupDeleteSucceededSelector), hasAsked);
  useEffect(() => {
    if (isDeleted) goBackFrom(RouteName.ProfileDetail);
  }, [isDeleted]);

  const askToDelete = () =>
    showAlert(text('AlertHeader'), '', [
      { text: text('DismissText'), style: 'cancel' },
      {
        text: text('ConfirmText'),
        style: 'destructive',
        onPress: () => {
          setAsked(true);
          dispatch(deleteMeetUpRequested());
        },
      },
    ]);
  if (!hasPost) return null;
  if (isDeleting) return <BottomIndicator loading />;
  return (
    <View
      pointerEvents="box-none"
      style={[styles.bar, { paddingBottom: bottom + 6 * unit }]}
      testID={TestId.SelfMeetUpPostButtonWrapper}
    >
      <FooterGround />
      <RoundButton onPress={askToDelete} style={styles.button} testID={TestId.MeetUpDeleteButton}>
        <Text style={styles.text}>{text('DeleteYourPost')}</Text>
      </RoundButton>
      <RoundButton
        onPress={() => navigateTo(RouteName.MeetUpPost)}
        style={[styles.button, styles.edit]}
        testID={TestId.MeetUpEditButton}
      >
        <Text style={[styles.text, styles.editText]}>{text('EditYourPost')}</Text>
      </RoundButton>
    </View>
  );
}
