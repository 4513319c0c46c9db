import { call, put } from 'typed-redux-saga';

import { getDateAreas, parseDateAreaListResponse } from '@/features/dateArea/api';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchDateBudgetFailed,
  fetchDateBudgetSucceeded,
  fetchDatePlanFailed,
  fetchDatePlanSucceeded,
  fetchInstantDateAreaFailed,
  fetchInstantDateAreaSucceeded,
} from './actions';
import { getDateBudget, getDatePlan, parseDateBudgetResponse, parseDatePlanResponse } from './api';

export function* FetchDatePlanRequestedSaga() {
  yield* put(fetchDatePlanSucceeded(parseDatePlanResponse(yield* call(getDatePlan))));
}

export function* FetchDateBudgetRequestedSaga() {
  yield* put(fetchDateBudgetSucceeded(parseDateBudgetResponse(yield* call(getDateBudget))));
}

export function* FetchInstantDateAreaRequestedSaga() {
  const groups = parseDateAreaListResponse(yield* call(getDateAreas));
  const inOrder = <Item extends { sortOrder: number }>(items: readonly Item[]) =>
    items.toSorted((a, b) => a.sortOrder - b.sortOrder);
  yield* put(
    fetchInstantDateAreaSucceeded(
      inOrder(groups).map((group) => ({ ...group, children: inOrder(group.children) })),
    ),
  );
}

export function* MastersSaga() {
  yield* onLatest(ActionType.FetchDatePlanRequested, FetchDatePlanRequestedSaga, {
    failed: fetchDatePlanFailed,
  });
  yield* onLatest(ActionType.FetchDateBudgetRequested, FetchDateBudgetRequestedSaga, {
    failed: fetchDateBudgetFailed,
  });
  yield* onLatest(ActionType.FetchInstantDateAreaRequested, FetchInstantDateAreaRequestedSaga, {
    failed: fetchInstantDateAreaFailed,
  });
}
