import dayjs from 'dayjs';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import instantDatePicture from '@assets/images/meetup/instant-date-post-completed-modal.webp';
import meetUpPicture from '@assets/images/meetup/meetup-post-completed-modal.webp';

import { balanced } from '@/components/balanced';
import { CardModal } from '@/components/CardModal/CardModal';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { useHoldingTurns } from '@/components/Overlay/OneAtATime';
import { Text } from '@/components/Text/Text';
import { setIsNeedCheckLackOfPoints } from '@/features/billing/actions';
import { missingBoardRequests } from '@/features/meetUp/boardRequests';
import { resetPostInstantDateMeSucceeded } from '@/features/meetUp/instantDates/actions';
import { postInstantDateSucceededSelector } from '@/features/meetUp/instantDates/selectors';
import { meetupPostSucceededSelector } from '@/features/meetUpPost/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  card: { padding: 10 * unit },
  title: {
    marginTop: 8 * unit,
    color: colors.white.hex,
    fontSize: fontSizes.large.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  detail: { marginTop: 5 * unit, color: colors.white.hex, lineHeight: 11 * unit, textAlign: 'center' },
});

const gradient = [colors.quorelPurpleGradientStart.hex, colors.quorelPurpleGradientEnd.hex] as const;

const completions = {
  meetUp: { picture: meetUpPicture, texts: 'meetUp' },
  instantDate: { picture: instantDatePicture, texts: 'instantDatePost' },
} as const;
type Completion = keyof typeof completions;
const names = Object.keys(completions) as Completion[];

/** Tells that a call for a date is out. Its form closes at once, whatever screen lies below. */
export function PostSuccessModal() {
  const dispatch = useAppDispatch();
  const done: Readonly<Record<Completion, boolean>> = {
    meetUp: useAppSelector(meetupPostSucceededSelector),
    instantDate: useAppSelector(postInstantDateSucceededSelector) ?? false,
  };
  const [known, setKnown] = useState(done);
  const [shown, setShown] = useState<{ isVisible: boolean; what: readonly Completion[] }>({
    isVisible: false,
    what: [],
  });
  if (names.some((name) => done[name] !== known[name])) {
    setKnown(done);
    const news = names.filter((name) => done[name] && !known[name]);
    if (news.length > 0) {
      setShown({ isVisible: true, what: shown.isVisible ? [...shown.what, ...news] : news });
    }
  }
  const hasOffered = done.instantDate;
  useEffect(() => {
    if (hasOffered) dispatch(resetPostInstantDateMeSucceeded());
  }, [hasOffered, dispatch]);

  // What comes unasked waits until she has read it.
  useHoldingTurns(shown.isVisible);

  const close = () => {
    setShown((last) => ({ ...last, isVisible: false }));
    // Whoever has just read this looks for it on the board: one lost answer must not hide it there.
    missingBoardRequests(getState(), dayjs()).forEach(dispatch);
    dispatch(setIsNeedCheckLackOfPoints('meetup'));
  };
  return (
    <CardModal
      name={t('meetUp.PostCompletedTitle')}
      isVisible={shown.isVisible}
      onDismiss={close}
      onPressBeside={null}
      onPressCloseButton={close}
    >
      <LinearGradient colors={gradient} style={styles.card}>
        {names.map(
          (name) => shown.what.includes(name) && <CompletionText key={name} {...completions[name]} />,
        )}
      </LinearGradient>
    </CardModal>
  );
}

const CompletionText = ({ picture, texts }: (typeof completions)[Completion]) => (
  <>
    <FullWidthImage source={picture} />
    <Text {...balanced} accessibilityRole="header" style={styles.title}>
      {t(`${texts}.PostCompletedTitle`)}
    </Text>
    <Text {...balanced} style={styles.detail}>
      {t(`${texts}.PostCompletedDetail`)}
    </Text>
  </>
);
