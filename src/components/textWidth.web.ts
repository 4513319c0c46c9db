import { theme } from '@/theme/theme';

/** What the toolkit makes of the system's own typeface. */
const system = '-apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, Helvetica, Arial, sans-serif';
const size = 100;

const known = new Map<string, number>();
let context: OffscreenCanvasRenderingContext2D | null | undefined;

/** How wide a bold line is, in font sizes. */
export function textWidth(text: string): number {
  if (context === undefined && typeof OffscreenCanvas !== 'undefined') {
    context = new OffscreenCanvas(1, 1).getContext('2d');
    if (context) context.font = `${theme.fontWeights.moreBold.numerical} ${size}px ${system}`;
  }
  const width = known.get(text) ?? (context?.measureText(text).width ?? 0) / size;
  known.set(text, width);
  return width;
}
