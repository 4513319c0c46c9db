import { request } from '@/api/request';
import type { Country } from '@/api/servers';

export const unreadMessageCount = (token: string, country: Country) =>
  request({ path: '/v1/users/unread_message_count', country, query: { auth_token: token } });
