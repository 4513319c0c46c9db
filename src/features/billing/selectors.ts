import type { RootState } from '@/store/rootReducer';

export const isVisibleLackOfPointsModal = (state: RootState) => state.billing.isVisibleLackOfPointsModal;
export const isNeedCheckLackOfPointsSelector = (state: RootState) => state.billing.isNeedCheckLackOfPoints;
export const lackOfPointsModalTypeSelector = (state: RootState) => state.billing.lackOfPointsModalType;
export const autoChargeSettingSelector = (state: RootState) => state.billing.autoChargeSetting;

/** What the switch of the point pass mode shows. */
export const isAutoChargeOnSelector = ({ billing }: RootState) =>
  billing.chosenAutoCharge ?? billing.autoChargeSetting?.enabled ?? false;
/** The service hasn't answered to the latest change. */
export const isAutoChargeChangingSelector = ({ billing }: RootState) =>
  billing.chosenAutoCharge !== undefined;
