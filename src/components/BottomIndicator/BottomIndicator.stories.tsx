/*
 * Gives the absolutely placed band a box of 100 points to lie in.
 */
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';

import { BottomIndicator } from './BottomIndicator';

export const stories: Stories = {
  Loading: () => (
    <View style={{ height: 100 }}>
      <BottomIndicator loading />
    </View>
  ),
};
