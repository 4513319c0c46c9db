import { Layout } from '@/theme/layout';
import { unit } from '@/theme/theme';

/** The step in which the registration's spacing is counted; smaller on small phones. */
export const baseSize = unit * (Layout.isSmallDevice ? 0.8 : 1);
