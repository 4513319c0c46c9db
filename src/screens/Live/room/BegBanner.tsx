/*
 * Shows a short banner whenever the store's count of wish updates is higher than the count this
 * component has already told.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Moving } from '@/components/Moving/Moving';
import { Text } from '@/components/Text/Text';
import { begUpdatesSelector } from '@/features/live/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 90 * unit, left: 0, right: 0, alignItems: 'center' },
  banner: {
    maxWidth: '90%',
    paddingVertical: 5 * unit,
    paddingHorizontal: 10 * unit,
    borderRadius: 10 * unit,
    backgroundColor: colors.quorelPurple.hex,
  },
  text: { color: colors.white.hex, fontSize: fontSizes.small.pixels, fontWeight: fontWeights.bold.numerical },
});

/** In within a second, out again from one and a half on. */
const way = [
  [0, { opacity: 0 }],
  [0.4, { opacity: 1 }],
  [0.6, { opacity: 1 }],
  [1, { opacity: 0 }],
] as const;

/** Says for a moment that the caster wishes for something else now. */
export function BegBanner() {
  const updates = useAppSelector(begUpdatesSelector);
  // Starts at 0, so an update counted before mounting is still told.
  const [told, setTold] = useState(0);
  // With 1 update and 0 told the banner shows; its end sets told to 1, and nothing is drawn until
  // the count reaches 2.
  if (updates <= told) return null;
  // The count is also the key: another update during the fade mounts the banner anew and starts it
  // from the beginning.
  return (
    <View pointerEvents="none" accessibilityLiveRegion="polite" style={styles.place}>
      <Moving key={updates} way={way} durationMs={2500} onEnd={() => setTold(updates)} style={styles.banner}>
        <Text style={styles.text}>{t('live.beg.UpdatedModalText')}</Text>
      </Moving>
    </View>
  );
}
