import { palette } from '../../src/theme/colors.ts';

export { palette };

/** The tones that only illustrations use: dusk, lamp light, wood and leaves around the brand's two colours. */
export const tone = {
  lavender: '#EDE3FB',
  lilac: '#C9AEF2',
  violet: '#8E55DC',
  plum: '#3B1F66',
  night: '#221338',
  blush: '#FCDFEA',
  rose: '#F29ABD',
  peach: '#FFD9C7',
  apricot: '#FFB48A',
  lamp: '#FFD98A',
  cream: '#FFF6EC',
  leaf: '#6FB59A',
  wood: '#B9805A',
} as const;

let counter = 0;
const newId = () => `i${++counter}`;

export interface Stop {
  at: number;
  color: string;
  opacity?: number;
}

const stops = (colors: readonly (string | Stop)[]) =>
  colors
    .map((color, index) => {
      const stop = typeof color === 'string' ? { at: index / (colors.length - 1), color } : color;
      return `<stop offset="${stop.at}" stop-color="${stop.color}" stop-opacity="${stop.opacity ?? 1}"/>`;
    })
    .join('');

/** Calls `use` with a paint that runs from one point to another: in parts of the painted shape, or in its units. */
export const gradient = (
  colors: readonly (string | Stop)[],
  use: (paint: string) => string,
  [x1, y1, x2, y2]: readonly [number, number, number, number] = [0, 0, 1, 1],
  units: 'objectBoundingBox' | 'userSpaceOnUse' = 'objectBoundingBox',
) => {
  const id = newId();
  return `<linearGradient id="${id}" gradientUnits="${units}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops(colors)}</linearGradient>${use(`url(#${id})`)}`;
};

export const glow = (x: number, y: number, radius: number, color: string, opacity = 0.6) => {
  const id = newId();
  return `<radialGradient id="${id}">${stops([
    { at: 0, color, opacity },
    { at: 1, color, opacity: 0 },
  ])}</radialGradient><circle cx="${x}" cy="${y}" r="${radius}" fill="url(#${id})"/>`;
};

/** Shows `inner` only within `shape`. */
export const clip = (shape: string, inner: string) => {
  const id = newId();
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${inner}</g>`;
};

/** Leaves a hole where `hole`, drawn in black, lies. */
export const cutOut = (inner: string, hole: string, width: number, height: number) => {
  const id = newId();
  return `<mask id="${id}"><rect width="${width}" height="${height}" fill="#FFFFFF"/>${hole}</mask><g mask="url(#${id})">${inner}</g>`;
};

export const shadow = (inner: string, { dy = 6, blur = 10, color = '#3B1F66', opacity = 0.18 } = {}) =>
  `<g style="filter:drop-shadow(0 ${dy}px ${blur}px ${color}${Math.round(opacity * 255)
    .toString(16)
    .padStart(2, '0')})">${inner}</g>`;

export const at = (x: number, y: number, scale: number, inner: string, turn = 0) =>
  `<g transform="translate(${x} ${y}) scale(${scale}) rotate(${turn})">${inner}</g>`;

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  fill: string,
  more = '',
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;

export const disc = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;

/** A heart about 100 wide and 90 high, centred on 0, 0. */
export const heartPath =
  'M0 44 C-8 37 -50 12 -50 -17 C-50 -35 -37 -46 -23 -46 C-13 -46 -5 -41 0 -32 C5 -41 13 -46 23 -46 C37 -46 50 -35 50 -17 C50 12 8 37 0 44 Z';

export const heart = (x: number, y: number, size: number, fill: string, turn = 0, more = '') =>
  `<path transform="translate(${x} ${y}) scale(${size / 100}) rotate(${turn})" d="${heartPath}" fill="${fill}" ${more}/>`;

export const sparkle = (x: number, y: number, size: number, fill: string, more = '') =>
  `<path transform="translate(${x} ${y}) scale(${size / 20})" d="M0 -10 C1.5 -3 3 -1.5 10 0 C3 1.5 1.5 3 0 10 C-1.5 3 -3 1.5 -10 0 C-3 -1.5 -1.5 -3 0 -10 Z" fill="${fill}" ${more}/>`;

interface TextLook {
  size: number;
  color: string;
  weight?: 500 | 700 | 900;
  anchor?: 'start' | 'middle' | 'end';
  /** The widest that a line may become: longer texts are drawn smaller. */
  fit?: number;
}

/** The lines of a text, `y` being the first one's baseline. */
export const text = (x: number, y: number, content: string, look: TextLook) => {
  const lines = content
    .split('\n')
    .map((line, index) => `<text x="${x}" y="${y + index * look.size * 1.45}">${line}</text>`)
    .join('');
  return `<g font-size="${look.size}" font-weight="${look.weight ?? 700}" fill="${look.color}" text-anchor="${look.anchor ?? 'middle'}" data-fit="${look.fit ?? ''}">${lines}</g>`;
};
