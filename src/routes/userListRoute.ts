import { Gender } from '@/api/gender';

import { RouteName } from './routeName';

/** The search lists of the other sex, to which empty lists lead on. */
export const userListRoute = (gender: Gender) =>
  gender === Gender.Man ? RouteName.SearchResultWoman : RouteName.SearchResultMan;
