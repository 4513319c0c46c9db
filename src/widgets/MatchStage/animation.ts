import type { Keyframes } from '@/components/createStatelessAnimatableComponent/animations';

/** Both photos fly in together, and land when this much time has passed. In milliseconds. */
export const profileImageDelayMs = 700;
export const commonAnimationDurationMs = 1500;

/** The diameter of a photo, in points. */
export const imageSize = 144;
const halfImageSize = imageSize / 2;

interface Stage {
  width: number;
  height: number;
}

/** Where the own photo comes from, and where it rests: its upper left corner. */
export const LeftTranslate = ({ width, height }: Stage) => ({
  start: { x: -halfImageSize, y: height - halfImageSize - height / 4 },
  end: { x: width / 2 - imageSize + 20, y: height / 2 - 40 },
});

/** The same of the other member's photo, which rests beside it, a little higher. */
export const RightTranslate = (stage: Stage) => ({
  start: { x: stage.width - halfImageSize, y: stage.height / 2 - imageSize - 80 },
  end: { x: stage.width / 2 - 20, y: LeftTranslate(stage).end.y - 70 },
});

type Step = readonly [time: number, away: number, degrees: number, scale?: number, rise?: number];

/** From the corner in a curve, ever larger. How far from the anchor, and how much higher than that. */
const flight: readonly Step[] = [
  [0, 0, -180, 0, 0],
  [0.025, 20, -150, 0.2, 20],
  [0.05, 30, -135, 0.3, 60],
  [0.075, 35, -110, 0.4, 80],
  [0.1, 45, -85, 0.5, 95],
  [0.125, 70, -60, 0.7, 110],
];

/** Around the place of rest, ever less. */
const landing: readonly Step[] = [
  [0.15, -25, -45, 0.8, 0],
  [0.175, 0, -15],
  [0.2, 10, 0],
  [0.225, 15, 10],
  [0.25, 20, 15],
  [0.275, 25, 17.5],
  [0.3, 27.5, 20],
  [0.325, 30, 22.5],
  [0.35, 27.5, 15],
  [0.375, 25, 12.5],
  [0.4, 20, 7.5],
  [0.425, 15, 5],
  [0.45, 5, 10],
  [0.475, 0, 10],
  [0.5, 10, 5],
  [0.525, 15, 0],
  [0.55, 18, 0],
  [0.575, 18, 0],
  [0.6, 15, 0],
  [0.625, 13, 0],
  [0.65, 11.5, 0],
  [0.675, 8, 0],
  [0.7, 3, 0],
  [0.725, 8, 0],
  [0.75, 11.5, 0],
  [0.775, 8, 0],
  [0.8, 3, 0],
  [0.825, 3, 0],
  [0.85, 1.5, 0],
  [0.875, 1, 0],
  [0.9, 0, 0],
  [1, 0, 0],
];

/** The other member's photo moves as in a mirror. */
const sideOf = (isOwn: boolean, stage: Stage) =>
  isOwn ? { ...LeftTranslate(stage), sign: 1 } : { ...RightTranslate(stage), sign: -1 };

/** A photo's way from its corner to its place beside the other one. */
export function rotateAnimationHandler(isOwn: boolean, stage: Stage): Keyframes {
  const { start, end, sign } = sideOf(isOwn, stage);
  const frames = (steps: readonly Step[], anchor: typeof start) =>
    steps.map(([time, away, degrees, scale = 1, rise = away]) => [
      time,
      {
        translateX: anchor.x + sign * away,
        translateY: anchor.y - sign * rise,
        rotate: `${sign * degrees}deg`,
        scale,
      },
    ]);
  return Object.fromEntries([...frames(flight, start), ...frames(landing, end)]) as Keyframes;
}

/** The light behind a photo that has landed: it breathes, and each breath ends where the next one begins. */
export function backgroundAnimationHandler(isOwn: boolean, stage: Stage): Keyframes {
  const { end } = sideOf(isOwn, stage);
  const frame = (opacity: number) => ({ translateX: end.x, translateY: end.y, scale: 1, opacity });
  return { 0: frame(0), 0.25: frame(1), 0.5: frame(0.5), 0.75: frame(1), 1: frame(0) };
}
