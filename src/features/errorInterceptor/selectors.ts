import type { RootState } from '@/store/rootReducer';

export const areAlertsTurnedOnSelector = (state: RootState) => state.errorInterceptor.shouldDisplayAlerts;
