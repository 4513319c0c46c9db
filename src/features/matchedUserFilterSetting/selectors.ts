import type { RootState } from '@/store/rootReducer';

export const selectedFiltersSelector = (state: RootState) => state.matchedUserFilterSetting.selectedFilters;
export const tempSelectedFiltersSelector = (state: RootState) =>
  state.matchedUserFilterSetting.tempSelectedFilters;
export const tempModalFiltersSelector = (state: RootState) => state.matchedUserFilterSetting.tempModalFilters;
export const isVisibleMatchedUserFilterSettingModalSelector = (state: RootState) =>
  state.matchedUserFilterSetting.isVisibleFilterSettingModal;
export const matchedUserFilterSettingFilterItemSelector = (state: RootState) =>
  state.matchedUserFilterSetting.filterItem;
/** Shows a change at once, and takes it back when the service refuses it; nothing while nobody knows. */
export const canDateTodaySelector = ({ matchedUserFilterSetting: state }: RootState) =>
  state.wantedCanDateToday ?? state.canDateToday;
