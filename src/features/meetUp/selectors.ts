import type { RootState } from '@/store/rootReducer';

export const isFocusedSelector = (state: RootState) => state.meetUpReducer.isFocused;
export const instantDateBaseInfoSelector = (state: RootState) => state.meetUpReducer.instantDateBaseInfo;
export const instantDateSettingSelector = (state: RootState) => state.meetUpReducer.instantDateSetting;
export const instantDatePrefecturesSelector = (state: RootState) =>
  state.meetUpReducer.instantDatePrefectures;
export const instantDateBaseInfoRequestingSelector = (state: RootState) =>
  state.meetUpReducer.instantDateBaseInfoRequesting;
