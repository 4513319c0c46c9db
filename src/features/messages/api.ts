import { memberRequest } from '@/api/request';

export const unreadMessageCount = () => memberRequest({ path: '/v1/users/unread_message_count' });
