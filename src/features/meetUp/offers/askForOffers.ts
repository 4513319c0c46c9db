import { dispatch, getState } from '@/store/instance';

import { fetchInstantDatePrefectures } from '../instantDates/actions';
import {
  instantDatePrefecturesRequestingSelector,
  instantDatePrefecturesSelector,
} from '../instantDates/selectors';

import {
  fetchAssociationUserIdsRequested,
  fetchInstantDateSettingRequested,
  fetchInstantDatesRequested,
} from './actions';
import {
  associationUserIdsSelector,
  fetchAssociationUserIdsRequestingSelector,
  fetchInstantDateSettingRequestingSelector,
  instantDateSettingSelector,
} from './selectors';

/** Fetches what decides on which offers a woman sees and is neither there nor on its way: without it she sees none. */
export function askForMissingWishes(): void {
  const state = getState();
  // Only the service's own has a number.
  if (
    instantDateSettingSelector(state)?.id === undefined &&
    !fetchInstantDateSettingRequestingSelector(state)
  ) {
    dispatch(fetchInstantDateSettingRequested());
  }
  if (
    instantDatePrefecturesSelector(state).length === 0 &&
    !instantDatePrefecturesRequestingSelector(state)
  ) {
    dispatch(fetchInstantDatePrefectures());
  }
  if (!associationUserIdsSelector(state).blockUserIds && !fetchAssociationUserIdsRequestingSelector(state)) {
    dispatch(fetchAssociationUserIdsRequested());
  }
}

/** Fetches what men offer a woman now, whom she doesn't want to see, and what else it depends on and isn't known yet. */
export function askForOffers(): void {
  dispatch(fetchAssociationUserIdsRequested());
  askForMissingWishes();
  dispatch(fetchInstantDatesRequested());
}
