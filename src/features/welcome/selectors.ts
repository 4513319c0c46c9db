import type { RootState } from '@/store/rootReducer';

export const countrySelector = (state: RootState) => state.welcome.status;
