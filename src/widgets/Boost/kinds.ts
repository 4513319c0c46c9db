/*
 * Lists the kinds of boost on offer and asks the member to confirm a price before one is launched.
 */
import type { BoostInfo } from '@/features/boost/records';
import { SuperBoostType } from '@/features/boost/superBoostType';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';

interface BoostKind {
  type: SuperBoostType;
  /**
   * A translation key, resolved by `t` on use and not when the module loads.
   */
  nameKey: string;
  /** How strong it is. */
  flames: number;
  /**
   * `BoostKinds` reads a missing value as false.
   */
  isRecommended?: boolean;
}

/** The strongest first. */
export const boostKinds: readonly BoostKind[] = [
  { type: SuperBoostType.Hyper, nameKey: 'boost.HyperBoost', flames: 4, isRecommended: true },
  { type: SuperBoostType.Super, nameKey: 'boost.SuperBoost', flames: 3 },
  { type: SuperBoostType.High, nameKey: 'boost.HighBoost', flames: 2 },
  { type: SuperBoostType.NormalBoost, nameKey: 'boost.Boost', flames: 1 },
];

/** `launch` is called when the member agrees to the price. */
export function askToBoost({ nameKey }: BoostKind, { need_point }: BoostInfo, launch: () => void): void {
  // Cancel has no handler, so only the second button reaches `launch`.
  showAlert(t('boost.LaunchSuperBoost', { point: need_point, boostName: t(nameKey) }), undefined, [
    { text: t('common.Cancel'), style: 'cancel' },
    { text: t('boost.Launch'), onPress: launch },
  ]);
}
