import { theme } from '@/theme/theme';

import type { MyProfile } from '@/features/mainUserProfile/records';

const { colors } = theme;

export interface Gradient {
  colors: readonly [string, string];
  start: { x: number; y: number };
  end: { x: number; y: number };
}

const leftToRight = { start: { x: 0, y: 1 }, end: { x: 1, y: 1 } };

export const purpleToPink: Gradient = {
  colors: [colors.quorelPurple.hex, colors.quorelPink.hex],
  ...leftToRight,
};

/** The soft gold that can be read on the dark ground of paid ranks. */
const premium: Gradient = { colors: [colors.meetupYellow.hex, colors.meetupYellow.hex], ...leftToRight };

/** The colour that lies at `share` of the way from one to the other. */
function between(from: string, to: string, share: number): string {
  const channels = [1, 3, 5].map((at) => {
    const [a, b] = [from, to].map((hex) => parseInt(hex.slice(at, at + 2), 16)) as [number, number];
    return Math.round(a + (b - a) * share);
  });
  return `rgb(${channels.join(', ')})`;
}

/** What is seen of a run of colours whose ends lie outside the element: browsers draw none beyond it. */
const part = (from: string, to: string, first: number, last: number): readonly [string, string] => [
  between(from, to, first),
  between(from, to, last),
];

/** The dark end of a run that begins 1.5 heights above the element. */
const vip: Gradient = {
  colors: part(colors.white.hex, colors.black.hex, 0.6, 1),
  start: { x: 0, y: 0 },
  end: { x: 0, y: 1 },
};

/** The middle of a run that is twice as wide as the element. */
const gold: Gradient = {
  colors: part(colors.goldGradientEnd.hex, colors.goldGradientStart.hex, 0.25, 0.75),
  ...leftToRight,
};

type Plans = Pick<MyProfile, 'isVip' | 'goldChargingMember'>;

export function pillGradient(premium: boolean, profile: Plans | undefined): Gradient {
  if (premium && profile?.isVip) return vip;
  if (premium && profile?.goldChargingMember) return gold;
  return purpleToPink;
}

/** Gold stands on the premium background, which only men's search results have. */
export const underlineGradient = (isOnPremiumGround: boolean): Gradient =>
  isOnPremiumGround ? premium : purpleToPink;
