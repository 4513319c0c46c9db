/** How top tabs lay out their bar, in pixels. */
export const TabBarLayout = {
  Margin: 2,
  /** The tab reaches beyond the bar above and below. */
  LabelMargin: -10,
  LabelRadius: 8,
} as const;

/** The underlined labels keep further away from the window's edges. */
export const underlinedMargin = 20;
