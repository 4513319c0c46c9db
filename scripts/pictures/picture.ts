/** One entry of the list of pictures: `npm run pictures` draws each into `assets/`. */
export interface Picture {
  /** The path under `assets/`, exactly as the screens write it, with its ending. */
  file: string;
  /** The drawing's own size, in the units that `draw` uses. */
  width: number;
  height: number;
  /** The inside of an SVG element of that size. A moving picture is drawn at several times, from 0 to 1. */
  draw: (time: number) => string;
  /** How many pixels one unit becomes. */
  scale: number;
  /** For pictures that screens show at their own size: also written as `@2x` and `@3x`, one unit being a point. */
  ownSize?: boolean;
  /** Flat icons stay sharp without loss; illustrations are much smaller with a little. */
  lossless?: boolean;
  /** For moving pictures (`.gif`): they play once and stay at their end. */
  milliseconds?: number;
}
