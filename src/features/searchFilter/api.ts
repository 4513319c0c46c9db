/*
 * Fetches the masters and rearranges them for the filters. `convertSearchFilterReducerType`
 * indexes the options by the name of their master, and `mastersByFilter` then hands each filter
 * the options of its own master.
 */
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import {
  FetchProfileMastersSucceeded,
  SearchFilterOptionsId as Id,
  type FilterOptions,
  type ProfileItem,
  type ProfileMasters,
} from './records';

export const getProfileMasters = () =>
  memberRequest({ path: '/v1/profile_masters/list_master', quiet: true });

/**
 * The identity function hands the body on as it is; arranging it by filter is left to
 * `mastersByFilter`.
 */
export const parseProfileMastersResponse = (reply: Reply) =>
  parseReply(reply, FetchProfileMastersSucceeded, (body) => body);

/** The options by the name of their master. */
export const convertSearchFilterReducerType = (
  masters: readonly ProfileItem[],
): Partial<Record<string, FilterOptions>> =>
  Object.fromEntries(
    masters.map(({ key, contents }) => [
      key,
      contents.length > 0 ? Object.fromEntries(contents.map((option) => [option.id, option])) : undefined,
    ]),
  );

/** The filters whose choices the service names, each with its master. */
const masterOf = {
  [Id.TypeOfAppearance]: 'visual_type',
  [Id.Personality]: 'personality',
  [Id.LivesIn]: 'prefecture',
  [Id.Hometown]: 'prefecture',
  [Id.Height]: 'height',
  [Id.Blood]: 'blood',
  [Id.AcademicBackground]: 'education_background',
  [Id.Occupation]: 'job',
  [Id.Cigarette]: 'smoking_habit',
  [Id.RequestsUntilYouMeet]: 'request_until_meet',
  [Id.Holiday]: 'holiday',
  [Id.Children]: 'have_child',
  [Id.BodyShape]: 'figure',
  [Id.Alcohol]: 'drinking_habit',
  [Id.AnnualIncome]: 'annual_income',
  [Id.LastLogin]: 'last_login',
  [Id.Age]: 'age',
  [Id.DateConvenientDay]: 'date_convenient_day',
  [Id.DateConvenientTime]: 'date_convenient_time',
} as const;

/**
 * Goes through the filters, not the masters, so one master can serve two: LivesIn and Hometown get
 * the very same `prefecture` object, and changing it for one would change it for both. A master
 * that is absent or has no contents leaves its filter undefined, and a master that no filter names
 * is dropped.
 */
export function mastersByFilter(masters: readonly ProfileItem[]): ProfileMasters {
  const options = convertSearchFilterReducerType(masters);
  return Object.fromEntries(Object.entries(masterOf).map(([filterId, key]) => [filterId, options[key]]));
}
