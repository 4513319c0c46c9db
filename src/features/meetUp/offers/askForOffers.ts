import { dispatch, getState } from '@/store/instance';

import { fetchInstantDatePrefectures } from '../instantDates/actions';
import { instantDatePrefecturesSelector } from '../instantDates/selectors';

import {
  fetchAssociationUserIdsRequested,
  fetchInstantDateSettingRequested,
  fetchInstantDatesRequested,
} from './actions';
import { instantDateSettingSelector } from './selectors';

/** Fetches what men offer a woman now, whom she doesn't want to see, and what else it depends on and isn't known yet. */
export function askForOffers(): void {
  const state = getState();
  if (!instantDateSettingSelector(state)) dispatch(fetchInstantDateSettingRequested());
  if (instantDatePrefecturesSelector(state).length === 0) dispatch(fetchInstantDatePrefectures());
  dispatch(fetchAssociationUserIdsRequested());
  dispatch(fetchInstantDatesRequested());
}
