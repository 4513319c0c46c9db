import { StyleSheet } from 'react-native';

import pinkGround from '@assets/icons/daily_pickup/pink_background.webp';
import pinkHeart from '@assets/icons/daily_pickup/pink_heart.webp';
import purpleGround from '@assets/icons/daily_pickup/purple_background.webp';
import purpleHeart from '@assets/icons/daily_pickup/purple_heart.webp';

import { FadeInView } from '@/components/FadeInView/FadeInView';
import { fittedFontSize } from '@/components/fittedFontSize';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { reopenRequestingSelector } from '@/features/dailyPickup/selectors';
import { ShowType } from '@/features/dailyPickup/showType';
import { visibleDailyPickupModalSelector } from '@/features/register/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { buttonSide } from './buttonSide';
import { openPickup } from './openPickup';
import { useShowButtonType } from './useShowButtonType';

const largestText = theme.fontSizes.smallest.pixels;
const { dailyPickupButtonGradientStart, dailyPickupButtonLimitedGradientStart } = theme.colors;

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 5 * unit, bottom: 3 * unit, width: buttonSide, height: buttonSide },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: unit },
  heart: { height: buttonSide * 0.2, width: (buttonSide * 0.2 * 59) / 51 },
  text: {
    fontWeight: theme.fontWeights.bold.numerical,
    textAlign: 'center',
  },
});

/** Leads men to the day's deck while it has cards for them. */
export function DailyPickupShowButton({ isFrontUsersList }: { isFrontUsersList: boolean }) {
  const isAllowed = useAppSelector(visibleDailyPickupModalSelector);
  const type = useShowButtonType(isFrontUsersList);
  const isOpening = useAppSelector(reopenRequestingSelector);

  if (!isAllowed || type === undefined || type === ShowType.Hide) return null;
  const isGreen = type === ShowType.Green;
  const title = t('dailyPickup.ButtonTitle');
  const sizes = title.split('\n').map((line) => fittedFontSize(line, buttonSide * 0.74, largestText));
  const { hex } = isGreen ? dailyPickupButtonGradientStart : dailyPickupButtonLimitedGradientStart;
  return (
    <FadeInView style={styles.place}>
      <Pressable accessibilityLabel={title} onPress={openPickup} style={styles.button}>
        <Image source={isGreen ? purpleGround : pinkGround} style={StyleSheet.absoluteFill} />
        {isOpening ? (
          <Spinner color={hex} style={styles.heart} />
        ) : (
          <Image source={isGreen ? purpleHeart : pinkHeart} style={styles.heart} />
        )}
        <Text numberOfLines={2} style={[styles.text, { color: hex, fontSize: Math.min(...sizes) }]}>
          {title}
        </Text>
      </Pressable>
    </FadeInView>
  );
}
