import { parseRecord, UnexpectedReply } from '@/api/record';
import { bodyOf, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { ManagePointSchema } from './records';

export const getManagePoints = () => memberRequest({ path: '/v1/others/get_manage_points' });

export const managePoint = (item: unknown) => parseRecord(ManagePointSchema, item);

/** Each entry in its place, which stays empty where it is no proper one. */
export function parseManagePointsResponse(reply: Reply) {
  const points = bodyOf(reply).manage_points;
  if (!Array.isArray(points)) throw new UnexpectedReply('list of points');
  return points.map(managePoint);
}
