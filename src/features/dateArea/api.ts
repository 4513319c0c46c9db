import { camel, requireRows } from '@/api/record';
import { bodyOf, type Reply } from '@/api/reply';
import { request } from '@/api/request';

import { DateAreaListItem } from './records';

export const getDateAreas = () => request({ path: '/v1/profile_masters/date_area', quiet: true });

/** The groups in the service's order; one that is ill-formed is left out. */
export const parseDateAreaListResponse = (reply: Reply): DateAreaListItem[] =>
  requireRows(DateAreaListItem, bodyOf(reply).contents ?? [], ({ children, ...group }) => ({
    ...camel(group),
    children: Array.isArray(children) ? children.map(camel) : children,
  })).rows;
