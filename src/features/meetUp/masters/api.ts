import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { DateMasterContent } from './records';

export const getDatePlan = () => memberRequest({ path: '/v1/profile_masters/date_plan' });
export const getDateBudget = () => memberRequest({ path: '/v1/profile_masters/date_budget' });

const parseMaster = (reply: Reply) =>
  parseRows(reply, 'contents', DateMasterContent).rows.sort((a, b) => a.sortOrder - b.sortOrder);
export const parseDatePlanResponse = parseMaster;
export const parseDateBudgetResponse = parseMaster;
