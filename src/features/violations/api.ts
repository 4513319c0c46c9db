import { camel, requireRows, type Wire } from '@/api/record';
import { bodyOf, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { ViolationListItemSchema } from './records';

export const getViolations = () => memberRequest({ path: '/v2/users/violations', quiet: true });

const violation = (item: Wire): Wire => {
  const { children, ...fields } = camel(item);
  return { ...fields, children: Array.isArray(children) ? children.map(violation) : children };
};

export const parseViolationsListResponse = (reply: Reply) =>
  requireRows(ViolationListItemSchema, bodyOf(reply).contents ?? [], violation).rows;
