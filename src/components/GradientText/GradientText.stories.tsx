import type { Stories } from '@/catalogue/stories';
import { theme } from '@/theme/theme';

import { GradientText } from './GradientText';

const { quorelPurple, quorelPink } = theme.colors;

export const stories: Stories = {
  text: () => (
    <GradientText colors={[quorelPurple.hex, quorelPink.hex]} style={{ fontSize: 22, fontWeight: '800' }}>
      おすすめ Recommended
    </GradientText>
  ),
};
