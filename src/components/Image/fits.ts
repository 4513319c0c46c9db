/** The toolkit's words for how a picture fills its place, in those of browsers. */
export const fits = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
  repeat: 'cover',
  none: 'none',
} as const;
