import { Layout } from '@/theme/layout';
import { unit } from '@/theme/theme';

/** The box of a member in a grid; an advertisement between them takes the same. */
export const UserProfileLayout = {
  Width: Layout.screen.width * 0.453,
  Height: Layout.screen.width * 0.557,
  Radius: 4 * unit,
  MarginTop: 8 * unit,
} as const;

/** The margin on both sides of every grid of members, in pixels. */
export const SearchResultMarginHorizontal = 7;

/** A row above such a grid, which goes on under both edges of the window. */
export const stripLayout = {
  strip: { marginHorizontal: -SearchResultMarginHorizontal },
  content: { paddingHorizontal: SearchResultMarginHorizontal + 3 * unit },
} as const;

/** Three cells share a row at two thirds of their size. */
export const scaleOf = (numColumns: number): number => (numColumns === 3 ? 2 / 3 : 1);
