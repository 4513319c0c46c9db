import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { requireRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import { InstantDateBaseInfo, InstantDateSetting } from './records';

type Reply = Pick<AxiosResponse<unknown>, 'data'>;

export const getInstantDateBaseInfo = (token: string, country: Country, prefectureId?: number) =>
  request({
    path: '/v2/instant_dates/base_info',
    country,
    query: { auth_token: token, ...(prefectureId === undefined ? {} : { prefecture_id: prefectureId }) },
  });

export const parseInstantDateBaseInfoResponse = ({ data }: Reply): InstantDateBaseInfo =>
  requireRecord(InstantDateBaseInfo, data);

export const getInstantDateSetting = (token: string, country: Country) =>
  request({ path: '/v1/instant_dates/setting', country, query: { auth_token: token } });

export function parseInstantDateSettingResponse({ data }: Reply): InstantDateSetting {
  const { id, enabled, hide_matched, prefecture } = wire(wire(data).instant_date_setting);
  return requireRecord(InstantDateSetting, {
    id,
    enabled,
    hideMatched: hide_matched,
    prefectureId: wire(prefecture).id,
  });
}

export const patchInstantDateSetting = (
  token: string,
  country: Country,
  { enabled, hideMatched, prefectureId }: Partial<InstantDateSetting>,
) =>
  request({
    method: 'patch',
    path: '/v1/instant_dates/setting',
    country,
    json: { auth_token: token, enabled, hide_matched: hideMatched, prefecture_id: prefectureId },
  });
