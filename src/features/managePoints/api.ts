import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import { ManagePointSchema } from './records';

export const getManagePoints = (token: string, country: Country) =>
  request({ path: '/v1/others/get_manage_points', country, query: { auth_token: token } });

export const managePoint = (item: unknown) => parseRecord(ManagePointSchema, item);

export function parseManagePointsResponse({ data }: Pick<AxiosResponse<unknown>, 'data'>) {
  const points = wire(data).manage_points;
  return Array.isArray(points) ? points.map(managePoint) : undefined;
}
