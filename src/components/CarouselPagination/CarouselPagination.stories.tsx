/*
 * The dots with the first one active in the default colours, and with the third active (index 2)
 * among recoloured, fully opaque ones.
 */
import type { Stories } from '@/catalogue/stories';
import { theme } from '@/theme/theme';

import { CarouselPagination } from './CarouselPagination';

export const stories: Stories = {
  First: () => <CarouselPagination dotsLength={4} activeDotIndex={0} />,
  'Other colours': () => (
    <CarouselPagination
      dotsLength={4}
      activeDotIndex={2}
      inactiveDotColor={theme.colors.quorelLightPink.hex}
      inactiveDotOpacity={1}
    />
  ),
};
