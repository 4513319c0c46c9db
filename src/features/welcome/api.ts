import type { Gender } from '@/api/gender';
import { request } from '@/api/request';

export const getExampleMembers = (gender: Gender) =>
  request({ path: '/v1/example', query: { target_gender: gender } });
