import { memberRequest } from '@/api/request';

/** Asked for in passing: whoever shows the list says so when it fails. */
export const fetchLiveCasts = () => memberRequest({ path: '/v1/livecasts', quiet: true });
