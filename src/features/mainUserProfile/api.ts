import { memberRequest } from '@/api/request';

export const getMyProfile = (quiet = false) => memberRequest({ path: '/v1/users/me/profile', quiet });
export const getUnreadVisitorCount = () =>
  memberRequest({ path: '/v1/users/visitors/unread_count', quiet: true });
export const getDashboardBanner = () =>
  memberRequest({ path: '/v3/others/get_dashboard_banner', quiet: true });
