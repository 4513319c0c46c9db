import dayjs from 'dayjs';
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';

import { styles } from './cellStyles';

/** Stands above the messages of a day. */
export const ChatDateCell = ({ date }: { date: number }) => (
  <View style={styles.day}>
    <Text style={styles.dayText}>{dayjs(date).format('M/D')}</Text>
  </View>
);
