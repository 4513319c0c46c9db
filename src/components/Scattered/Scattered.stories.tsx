/*
 * Lays six pictures of two alternating images out in a box 120 high.
 */
import { View } from 'react-native';

import pink from '@assets/images/effects/pink.webp';
import red from '@assets/images/effects/red.webp';

import type { Stories } from '@/catalogue/stories';

import { Scattered } from './Scattered';

/**
 * Place 5 is red, 50 wide, at left 230 and top 60, so it ends at 110.
 */
const pictures = [0, 1, 2, 3, 4, 5].map((place) => ({
  image: place % 2 === 0 ? pink : red,
  size: 20 + 6 * place,
  left: 46 * place,
  top: (place % 3) * 30,
}));

export const stories: Stories = {
  hearts: () => (
    <View style={{ height: 120 }}>
      <Scattered pictures={pictures} />
    </View>
  ),
};
