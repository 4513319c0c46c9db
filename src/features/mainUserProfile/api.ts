import { request } from '@/api/request';
import type { Country } from '@/api/servers';

const get = (path: string) => (token: string, country: Country) =>
  request({ path, country, query: { auth_token: token } });

export const getMyProfile = get('/v1/users/me/profile');
export const getUnreadVisitorCount = get('/v1/users/visitors/unread_count');
export const getDashboardBanner = get('/v3/others/get_dashboard_banner');
