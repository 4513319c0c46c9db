import { StyleSheet, View } from 'react-native';

import bronze from '@assets/images/live_ranking/medal_bronze.webp';
import gold from '@assets/images/live_ranking/medal_gold.webp';
import silver from '@assets/images/live_ranking/medal_silver.webp';

import { Gender } from '@/api/gender';
import { CardHead } from '@/components/CardHead/CardHead';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;
const medalSide = 30 * unit;

const styles = StyleSheet.create({
  card: { width: '75%', borderRadius: 10 * unit, overflow: 'hidden', backgroundColor: colors.white.hex },
  // The medals lie over its lower edge.
  head: { paddingBottom: 8 * unit + medalSide / 2 },
  medals: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 4 * unit,
    marginTop: -medalSide / 2,
  },
  medal: { width: medalSide, height: medalSide },
  body: { gap: 6 * unit, padding: 10 * unit },
  subTitle: {
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
  detail: { color: colors.secondaryText.hex, lineHeight: 1.6 * fontSizes.small.pixels },
});

const text = (key: string) => t(`liveRanking.rankingModal.${key}`);

interface AboutRankingMedalModalProps {
  visible: boolean;
  gender?: Gender | null;
  onPressCloseButton: () => void;
}

/** What the medals beside names mean. */
export const AboutRankingMedalModal = ({
  visible,
  gender,
  onPressCloseButton,
}: AboutRankingMedalModalProps) => (
  <FadeModal isVisible={visible} name={text('Title')} onDismiss={onPressCloseButton}>
    <View style={styles.card}>
      <CardHead title={text('Title')} style={styles.head} />
      <View style={styles.medals}>
        {[gold, silver, bronze].map((source, place) => (
          <Image key={place} source={source} resizeMode="contain" style={styles.medal} />
        ))}
      </View>
      <View style={styles.body}>
        <Text style={styles.subTitle}>{text('SubTitle')}</Text>
        <Text style={styles.detail}>{text(gender === Gender.Man ? 'MaleDetail' : 'FemaleDetail')}</Text>
        <NextButton onPress={onPressCloseButton}>{t('common.Close')}</NextButton>
      </View>
    </View>
  </FadeModal>
);
