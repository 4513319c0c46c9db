import { StyleSheet, type TextStyle } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useElapsedTime } from '@/features/calls/course';
import { getTimeText } from '@/features/calls/timeText';

// It keeps its place, but a ground without words says nothing.
const { empty } = StyleSheet.create({ empty: { opacity: 0 } });

/** How long the two have been talking. Only this text is drawn anew with the clock, never the pictures around it. */
export function CallTime({ style, otherwise = '' }: { style: TextStyle; otherwise?: string }) {
  const elapsedTime = useElapsedTime();
  const text = elapsedTime === undefined ? otherwise : getTimeText(elapsedTime);
  return <Text style={[style, text === '' && empty]}>{text}</Text>;
}
