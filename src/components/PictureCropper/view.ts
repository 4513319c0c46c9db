import type { Crop } from '@/platform/imagePicker/drawnCrops';

/** How a picture lies below the frame: all in the picture's pixels, as it stands after its turns. */
export interface View {
  width: number;
  height: number;
  quarterTurns: Crop['quarterTurns'];
  /** The frame's height over its width. */
  shape: number;
  /** How wide the part is that the frame shows. */
  size: number;
  /** What lies in the middle of the frame. */
  x: number;
  y: number;
}

/** Less than this is no longer sharp on a phone. */
const leastPixels = 320;
const mostZoom = 6;

function between(least: number, value: number, most: number): number {
  'worklet';
  return Math.min(Math.max(value, least), most);
}

/** The frame never shows anything beside the picture. */
function settle(view: View): View {
  'worklet';
  const largest = Math.min(view.width, view.height / view.shape);
  const size = between(Math.min(largest, Math.max(leastPixels, largest / mostZoom)), view.size, largest);
  return {
    ...view,
    size,
    x: between(size / 2, view.x, view.width - size / 2),
    y: between((size * view.shape) / 2, view.y, view.height - (size * view.shape) / 2),
  };
}

interface Framed {
  width: number;
  height: number;
  shape: number;
}

export const wholePicture = ({ width, height, shape }: Framed): View =>
  settle({ width, height, shape, quarterTurns: 0, size: width, x: width / 2, y: height / 2 });

/** Distances are shares of the frame's width. */
export function moved(view: View, right: number, down: number): View {
  'worklet';
  return settle({ ...view, x: view.x - right * view.size, y: view.y - down * view.size });
}

/** What lies at the given place, measured from the middle of the frame, stays there. */
export function zoomed(view: View, factor: number, right = 0, down = 0): View {
  'worklet';
  const { size } = settle({ ...view, size: view.size / factor });
  const gone = view.size - size;
  return settle({ ...view, size, x: view.x + right * gone, y: view.y + down * gone });
}

/** A quarter turn clockwise around the middle of the frame. */
export const turned = (view: View): View =>
  settle({
    ...view,
    width: view.height,
    height: view.width,
    quarterTurns: ((view.quarterTurns + 1) % 4) as Crop['quarterTurns'],
    x: view.height - view.y,
    y: view.x,
  });

export function toCrop({ width, height, shape, quarterTurns, size, x, y }: View): Crop {
  const part = { width: Math.floor(size), height: Math.floor(size * shape) };
  return {
    ...part,
    quarterTurns,
    x: between(0, Math.round(x - size / 2), width - part.width),
    y: between(0, Math.round(y - (size * shape) / 2), height - part.height),
  };
}
