import type { AxiosResponse } from 'axios';
import { z } from 'zod';

import { wire } from '@/api/profileRecords';
import { parseRecord, record } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

const UnreadLikesCountSchema = record('UnreadLikesCount', () => z.object({ unreadLikesCount: z.number() }));

export const getUnreadLikesCount = (token: string, country: Country) =>
  request({ path: '/v1/users/incomming/relations/unread_count', country, query: { auth_token: token } });

export const parseUnreadLikesCountResponse = ({ data }: Pick<AxiosResponse<unknown>, 'data'>) =>
  parseRecord(UnreadLikesCountSchema, { unreadLikesCount: wire(data).unread_relations_count })
    ?.unreadLikesCount;
