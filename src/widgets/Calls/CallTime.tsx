import type { TextStyle } from 'react-native';

import { Text } from '@/components/Text/Text';
import { useElapsedTime } from '@/features/calls/course';
import { getTimeText } from '@/features/calls/timeText';

/** How long the two have been talking. Only this text is drawn anew with the clock, never the pictures around it. */
export function CallTime({ style, otherwise = '' }: { style: TextStyle; otherwise?: string }) {
  const elapsedTime = useElapsedTime();
  return <Text style={style}>{elapsedTime === undefined ? otherwise : getTimeText(elapsedTime)}</Text>;
}
