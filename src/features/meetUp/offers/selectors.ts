import type { RootState } from '@/store/rootReducer';

const part = (state: RootState) => state.meetUpReducer.offers;

/** All that decides on what a woman gets to see. */
export const offersSelector = part;
export const instantDateSettingSelector = (state: RootState) => part(state).instantDateSetting;
export const startInstantDatesSelector = (state: RootState) => part(state).startInstantDates;
export const instantDateMessageSelector = (state: RootState) => part(state).instantDateMessage;
/** What became of the answer to this offer; nothing before there is one. */
export const applyInstantDateSelector = (id: number) => (state: RootState) =>
  part(state).applyInstantDates[id];
