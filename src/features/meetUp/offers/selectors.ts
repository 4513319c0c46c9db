import { createSelector } from 'reselect';

import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import type { RootState } from '@/store/rootReducer';

import { instantDatePrefectureIdSelector, instantDatePrefecturesSelector } from '../instantDates/selectors';

import type { Wishes } from './nextOffer';

const part = (state: RootState) => state.meetUpReducer.offers;

export const instantDateSettingSelector = (state: RootState) => part(state).instantDateSetting;
export const fetchInstantDateSettingRequestingSelector = (state: RootState) =>
  part(state).fetchInstantDateSettingRequesting;
/** Whom she has blocked and whom she has matched with; neither is there before it has been fetched. */
export const associationUserIdsSelector = createSelector(
  [(state: RootState) => part(state).blockUserIds, (state: RootState) => part(state).matchUserIds],
  (blockUserIds, matchUserIds) => ({ blockUserIds, matchUserIds }),
);
export const fetchAssociationUserIdsRequestingSelector = (state: RootState) =>
  part(state).fetchAssociationUserIdsRequesting;
export const startInstantDatesSelector = (state: RootState) => part(state).startInstantDates;
export const instantDateMessageSelector = (state: RootState) => part(state).instantDateMessage;
/** What became of the answer to this offer; nothing before there is one. */
export const applyInstantDateSelector = (id: number | undefined) => (state: RootState) =>
  id === undefined ? undefined : part(state).applyInstantDates[id];

/** All that decides on which of the open offers a woman sees. */
export const wishesSelector: (state: RootState) => Wishes = createSelector(
  [
    instantDateSettingSelector,
    associationUserIdsSelector,
    instantDatePrefecturesSelector,
    instantDatePrefectureIdSelector,
    (state: RootState) => myProfileSelector(state)?.city,
    (state: RootState) => myProfileSelector(state)?.age,
  ],
  (setting, ids, prefectures, pickedPrefectureId, city, age) => ({
    setting,
    ...ids,
    prefectures,
    pickedPrefectureId,
    city,
    age,
  }),
);
