/** The kinds of boost, as the service calls them. */
export const SuperBoostType = {
  NormalBoost: 'normal',
  High: 'high',
  Super: 'super',
  Hyper: 'hyper',
} as const;
export type SuperBoostType = (typeof SuperBoostType)[keyof typeof SuperBoostType];
