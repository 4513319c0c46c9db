import { Layout } from '@/theme/layout';
import { theme } from '@/theme/theme';

/** The step in which the registration's spacing is counted; smaller on small phones. */
export const baseSize = theme.sizes.base.pixels * (Layout.isSmallDevice ? 0.8 : 1);
