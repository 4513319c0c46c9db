import { memberRequest } from '@/api/request';

import type { UpdateMyProfileParams } from './actions';

const fieldNames = {
  height: 'height',
  bodyShapeId: 'prof_figure_id',
  visualTypeList: 'visual_type_list',
  personalityList: 'personality_list',
  occupationId: 'prof_job_id',
  incomeId: 'prof_annual_income_id',
  dream: 'dream',
  requestsUntilYouMeetId: 'prof_request_until_meet_id',
  tweeting: 'tweet',
  selfIntroduction: 'comment',
} as const satisfies Record<keyof UpdateMyProfileParams, string>;

/** The service takes over exactly the fields that are sent: what the member didn't give stays out. */
function profileFields(params: UpdateMyProfileParams) {
  const given = (Object.keys(fieldNames) as (keyof UpdateMyProfileParams)[]).filter((key) => params[key]);
  return Object.fromEntries([
    ['edit_type', 'update'],
    ...given.map((key) => [fieldNames[key], params[key]] as const),
  ]) as Record<string, string | number | number[]>;
}

export const postMyProfile = (params: UpdateMyProfileParams) =>
  memberRequest({ path: '/v1/users/me/profile/update', multipart: profileFields(params) });
