import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import { DateAreaListItem } from './records';

export const getDateAreas = (country: Country) => request({ path: '/v1/profile_masters/date_area', country });

const area = (value: unknown) => {
  const { id, name, sort_order } = wire(value);
  return { id, name, sortOrder: sort_order };
};

/** The groups in the service's order; one that is ill-formed is left out. */
export function parseDateAreaListResponse({
  data,
}: Pick<AxiosResponse<unknown>, 'data'>): DateAreaListItem[] {
  const { contents = [] } = data as { contents?: unknown[] };
  return contents
    .map((group) => {
      const { children } = wire(group);
      return parseRecord(DateAreaListItem, {
        ...area(group),
        children: Array.isArray(children) ? children.map(area) : children,
      });
    })
    .filter((group) => group !== undefined);
}
