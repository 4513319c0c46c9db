/*
 * Fetches the plans and budgets that forms offer, and sorts them by `sortOrder`.
 */
import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { DateMasterContent } from './records';

/** Forms say themselves what they lack. */
export const getDatePlan = () => memberRequest({ path: '/v1/profile_masters/date_plan', quiet: true });
export const getDateBudget = () => memberRequest({ path: '/v1/profile_masters/date_budget', quiet: true });

/**
 * Choices that aren't enabled stay in, so whoever shows the list has to heed `enabled`.
 */
const parseMaster = (reply: Reply) =>
  parseRows(reply, 'contents', DateMasterContent).rows.sort((a, b) => a.sortOrder - b.sortOrder);
export const parseDatePlanResponse = parseMaster;
export const parseDateBudgetResponse = parseMaster;
