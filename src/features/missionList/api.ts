import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { UserMissionRecord } from './records';

export const postMissions = () => memberRequest({ path: '/v1/users/missions', json: {}, quiet: true });

export const parseFetchUserMissionsResponse = (reply: Reply) =>
  parseRows(reply, 'contents', UserMissionRecord, (row) => row).rows;
