import type { RootState } from '@/store/rootReducer';

export const instantDateBaseInfoSelector = (state: RootState) =>
  state.meetUpReducer.instantDates.instantDateBaseInfo;
export const instantDateSettingSelector = (state: RootState) =>
  state.meetUpReducer.instantDates.instantDateSetting;
export const instantDatePrefecturesSelector = (state: RootState) =>
  state.meetUpReducer.instantDates.instantDatePrefectures;
export const instantDateBaseInfoRequestingSelector = (state: RootState) =>
  state.meetUpReducer.instantDates.instantDateBaseInfoRequesting;
