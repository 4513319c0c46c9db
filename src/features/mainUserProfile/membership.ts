/** The service's plan marks overlap: a VIP member is also gold and paid. These tell the ranks apart. */
export const isNormalCharging = (normal: boolean, gold: boolean, vip: boolean): boolean =>
  normal && !gold && !vip;
export const isGold = (gold: boolean, vip: boolean): boolean => gold && !vip;
