/** How far or how fast (in points a second) a sheet is pulled down before it goes. */
const away = { distance: 110, speed: 900 };

export function isPulledAway(distance: number, speed: number): boolean {
  'worklet';
  return distance > away.distance || (distance > 12 && speed > away.speed);
}

/** A sheet that its screen keeps open all the same comes back. */
export const keptOpenAfterMs = 500;

export interface SheetDragProps {
  /** Without it, the sheet doesn't follow the finger. */
  onAway?: () => void;
}
