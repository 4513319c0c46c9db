/*
 * Catalogue entry that lays a faded block over a coloured ground, so that the ground shows through
 * at the upper edge.
 */
import { View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { theme } from '@/theme/theme';

import { FadedTop } from './FadedTop';

/**
 * At a height of 160 the fade takes the upper 16 points.
 */
export const stories: Stories = {
  'over a colour': () => (
    <View style={{ backgroundColor: theme.colors.lightYellow.hex }}>
      <FadedTop style={{ height: 160 }}>
        <View style={{ flex: 1, backgroundColor: theme.colors.quorelPurple.hex }} />
      </FadedTop>
    </View>
  ),
};
