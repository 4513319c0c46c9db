/*
 * Makes the actions for loading the three sets of choices for a date: plans, budgets and areas.
 * Each set has the same trio: a request, a success that carries the whole list, and a failure
 * without a reason. The sets are independent of each other, so one can fail while the others
 * arrive.
 */
import type { ActionsOf } from '@/workflow/actionsOf';

import type { DateBudget, DatePlan, InstantDateArea } from './records';

/**
 * `as const` keeps the literal types by which the reducer's switch tells the payloads apart.
 */
export const ActionType = {
  FetchDatePlanRequested: 'FetchDatePlanRequested',
  FetchDatePlanSucceeded: 'FetchDatePlanSucceeded',
  FetchDatePlanFailed: 'FetchDatePlanFailed',
  FetchDateBudgetRequested: 'FetchDateBudgetRequested',
  FetchDateBudgetSucceeded: 'FetchDateBudgetSucceeded',
  FetchDateBudgetFailed: 'FetchDateBudgetFailed',
  FetchInstantDateAreaRequested: 'FetchInstantDateAreaRequested',
  FetchInstantDateAreaSucceeded: 'FetchInstantDateAreaSucceeded',
  FetchInstantDateAreaFailed: 'FetchInstantDateAreaFailed',
} as const;

export const fetchDatePlanRequested = () => ({ type: ActionType.FetchDatePlanRequested });
export const fetchDatePlanSucceeded = (datePlan: DatePlan) => ({
  type: ActionType.FetchDatePlanSucceeded,
  datePlan,
});
export const fetchDatePlanFailed = () => ({ type: ActionType.FetchDatePlanFailed });

export const fetchDateBudgetRequested = () => ({ type: ActionType.FetchDateBudgetRequested });
export const fetchDateBudgetSucceeded = (dateBudget: DateBudget) => ({
  type: ActionType.FetchDateBudgetSucceeded,
  dateBudget,
});
export const fetchDateBudgetFailed = () => ({ type: ActionType.FetchDateBudgetFailed });

export const fetchInstantDateAreaRequested = () => ({ type: ActionType.FetchInstantDateAreaRequested });
export const fetchInstantDateAreaSucceeded = (instantDateArea: InstantDateArea) => ({
  type: ActionType.FetchInstantDateAreaSucceeded,
  instantDateArea,
});
export const fetchInstantDateAreaFailed = () => ({ type: ActionType.FetchInstantDateAreaFailed });

/**
 * Derived from this module's own exports, so a creator added here joins the union by itself.
 */
export type MastersAction = ActionsOf<typeof import('./actions')>;
