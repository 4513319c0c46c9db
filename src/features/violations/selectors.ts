import type { RootState } from '@/store/rootReducer';

export const violationsSelector = (state: RootState) => state.violations.violations;
export const isRequestingViolationsSelector = (state: RootState) => state.violations.requesting;
export const failedSelector = (state: RootState) => state.violations.failed;
export const routeParamsSelector = (state: RootState) => state.violations.routeParams;
