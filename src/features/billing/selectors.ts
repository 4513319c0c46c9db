import type { RootState } from '@/store/rootReducer';

export const isVisibleLackOfPointsModal = (state: RootState) => state.billing.isVisibleLackOfPointsModal;
export const isNeedCheckLackOfPointsSelector = (state: RootState) => state.billing.isNeedCheckLackOfPoints;
export const lackOfPointsModalTypeSelector = (state: RootState) => state.billing.lackOfPointsModalType;
export const autoChargeSettingSelector = (state: RootState) => state.billing.autoChargeSetting;

/** What the switch of the point pass mode shows; nothing until the service has told. */
export const isAutoChargeOnSelector = ({ billing }: RootState) =>
  billing.chosenAutoCharge ?? billing.autoChargeSetting?.enabled;
/** The service hasn't answered to the latest change. */
export const isAutoChargeChangingSelector = ({ billing }: RootState) =>
  billing.chosenAutoCharge !== undefined;
