import type { RootState } from '@/store/rootReducer';

export const datePlanSelector = (state: RootState) => state.meetUpReducer.masters.datePlan;
export const dateBudgetSelector = (state: RootState) => state.meetUpReducer.masters.dateBudget;
export const instantDateAreaSelector = (state: RootState) => state.meetUpReducer.masters.instantDateArea;
/** One of them is on its way. */
export const dateMastersRequestingSelector = ({ meetUpReducer: { masters } }: RootState) =>
  masters.datePlanRequesting || masters.dateBudgetRequesting;
