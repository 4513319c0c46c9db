/** The margin on both sides of every grid of members, in pixels. */
export const SearchResultMarginHorizontal = 7;
