import type { Gender } from '@/api/gender';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

export const getExampleMembers = (gender: Gender, country: Country) =>
  request({ path: '/v1/example', country, query: { target_gender: gender } });
