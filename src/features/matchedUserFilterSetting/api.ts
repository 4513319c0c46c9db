import { bodyOf, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

const path = '/v1/users/can_date_today';

export const getCanDateToday = () => memberRequest({ path, quiet: true });
export const parseCanDateTodayResponse = (reply: Reply): boolean => bodyOf(reply).status === true;

export const postCanDateToday = (status: boolean) =>
  memberRequest({ path, json: { status }, tokenIn: 'body' });
