/*
 * Gives the layer a parent 300 high, as it fills its parent without adding height.
 */
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';

import { MainProfileImageYellowCardView } from './MainProfileImageYellowCardView';

export const stories: Stories = {
  'until it is touched': () => (
    <View style={{ height: 300 }}>
      <MainProfileImageYellowCardView />
    </View>
  ),
};
