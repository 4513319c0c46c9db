import type { Gender } from '@/api/gender';
import { isIndonesia, type Country } from '@/api/servers';

import { RouteName } from './routeName';
import { userListRoute } from './userListRoute';

/** The tab with which a member begins: the meet-up board in Indonesia, elsewhere the lists of the other sex. */
export const homeOf = (country: Country, gender: Gender): RouteName =>
  isIndonesia(country) ? RouteName.BulletinBoard : userListRoute(gender);

/** The same while nobody knows yet whether a man or a woman signs in. */
export const homesIn = (country: Country): readonly RouteName[] =>
  isIndonesia(country) ? [RouteName.BulletinBoard] : [RouteName.SearchResultWoman, RouteName.SearchResultMan];
