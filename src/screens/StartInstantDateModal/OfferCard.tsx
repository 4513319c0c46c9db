import { ScrollView, StyleSheet, View } from 'react-native';

import check from '@assets/icons/check/check.webp';

import { FadeInView } from '@/components/FadeInView/FadeInView';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { Toast } from '@/components/Toast/Toast';
import { useClock } from '@/components/useClock';
import { useJustChanged } from '@/components/useJustChanged';
import type { InstantDate } from '@/features/meetUp/instantDates/records';
import { timeLeft } from '@/features/meetUp/instantDates/timeLeft';
import { startInstantDateHeaderSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';
import { InstantDateDetails } from '@/widgets/InstantDate/InstantDateDetails';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  card: {
    width: '92%',
    maxWidth: 190 * unit,
    maxHeight: '94%',
    overflow: 'hidden',
    borderRadius: 10 * unit,
    backgroundColor: colors.white.hex,
  },
  content: { paddingHorizontal: 8 * unit, paddingTop: 5 * unit, paddingBottom: 2 * unit },
  remaining: { alignItems: 'center', marginTop: 6 * unit },
  remainingTitle: { color: colors.secondaryText.hex, fontSize: fontSizes.smaller.pixels },
  countdown: {
    color: colors.quorelPurple.hex,
    fontSize: fontSizes.larger.pixels,
    fontWeight: fontWeights.bold.numerical,
    // The text doesn't tremble as its digits change.
    fontVariant: ['tabular-nums'],
  },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4 * unit,
    paddingHorizontal: 8 * unit,
    paddingVertical: 5 * unit,
  },
  send: { flex: 1, paddingHorizontal: 4 * unit },
  skip: { paddingHorizontal: 5 * unit },
  note: { marginTop: 5 * unit, color: colors.secondaryText.hex, fontSize: fontSizes.smallest.pixels },
  done: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.tanslucentBlack.hex,
  },
});

/** Alone in being drawn anew each second. */
function Countdown({ endAt }: Pick<InstantDate, 'endAt'>) {
  const timer = useClock(() => timeLeft(endAt, Date.now()));
  return <Text style={styles.countdown}>{t('instantDate.RemainWithTimer', { timer })}</Text>;
}

interface OfferCardProps {
  offer: InstantDate;
  /** Her answer has arrived: she reads so, and then it goes on. */
  isAnswered: boolean;
  onPressPoster: () => void;
  onSkip: () => void;
  onAnswer: () => void;
  onAnswered: () => void;
}

export function OfferCard({
  offer,
  isAnswered,
  onPressPoster,
  onSkip,
  onAnswer,
  onAnswered,
}: OfferCardProps) {
  // The next offer takes the place of the last one: a tap that was meant for that one must not answer it.
  const isNew = useJustChanged(offer.id);
  return (
    <View style={[styles.card, isNew && { pointerEvents: 'none' }]}>
      <FullWidthImage source={startInstantDateHeaderSource} />
      <FadeInView key={offer.id} style={{ flexShrink: 1 }}>
        <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
          <InstantDateDetails offer={offer} onPressPoster={onPressPoster} />
          <View style={styles.remaining}>
            <Text style={styles.remainingTitle}>{t('instantDate.RemainTitle')}</Text>
            <Countdown endAt={offer.endAt} />
          </View>
          <Text style={styles.note}>{t('instantDate.Note')}</Text>
        </ScrollView>
      </FadeInView>
      <View style={styles.buttons}>
        <TextButton
          text={t('instantDate.Skip')}
          textColor={colors.greyText.hex}
          onPress={onSkip}
          style={styles.skip}
        />
        <NextButton onPress={onAnswer} style={styles.send}>
          {t('instantDate.SendMessage')}
        </NextButton>
      </View>
      {isAnswered && (
        <View style={styles.done}>
          <Toast
            icon={check}
            message={t('instantDate.inputMessage.Toast')}
            fadeMs={300}
            shownMs={1400}
            onCompletion={onAnswered}
          />
        </View>
      )}
    </View>
  );
}
