import { ScrollView, StyleSheet, View } from 'react-native';

import picture from '@assets/backgrounds/live/prelive_explanation.webp';
import press from '@assets/icons/live/explanation_press.webp';
import staff from '@assets/icons/live/explanation_staff.webp';
import gifts from '@assets/icons/live/gift_button.webp';

import { balanced } from '@/components/balanced';
import { FullWidthImage } from '@/components/FullWidthImage/FullWidthImage';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', gap: 7 * unit, padding: 10 * unit },
  row: { flexDirection: 'row', alignItems: 'center', gap: 7 * unit },
  mark: { width: 20 * unit, height: 20 * unit },
  text: { flex: 1, fontWeight: theme.fontWeights.bold.numerical },
});

const points = [
  { mark: press, text: 'Press' },
  { mark: gifts, text: 'Gifts' },
  { mark: staff, text: 'Staff' },
];

/** What casting is like. */
export const Explanation = () => (
  <ScrollView contentContainerStyle={styles.content}>
    <FullWidthImage source={picture} />
    {points.map(({ mark, text }) => (
      <View key={text} style={styles.row}>
        <Image source={mark} resizeMode="contain" style={styles.mark} />
        <Text {...balanced} style={styles.text}>
          {t(`preLiveExplanation.${text}`)}
        </Text>
      </View>
    ))}
  </ScrollView>
);
