import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Text } from '@/components/Text/Text';
import { calcTimerText } from '@/features/unlimitedFreeLike/calcTimerText';
import { remainingSecSelector } from '@/features/unlimitedFreeLike/selectors';
import { useAppSelector } from '@/store/hooks';

const styles = StyleSheet.create({ time: { fontVariant: ['tabular-nums'] } });

/** How long likes still cost nothing. It ticks alone: whatever holds it is drawn once. */
export const FreeLikeTime = ({ style }: { style?: StyleProp<TextStyle> }) => (
  <Text style={[styles.time, style]}>{calcTimerText(useAppSelector(remainingSecSelector))}</Text>
);
