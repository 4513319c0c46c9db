import type { FilterEntry } from '@/features/searchFilter/filters';

/** What the Talk tab's lists can be narrowed by; the values are the keys of the filter sets. */
export const SearchFilterOptionsId = {
  None: 'None',
  CanDateToday: 'can_date_today',
  Online: 'online_true',
  Age: 'age',
  LivesIn: 'prefecture',
  Height: 'height',
  BodyShape: 'figure',
  AnnualIncome: 'annual_income',
  Occupation: 'job',
  Hometown: 'user_profile_prof_birth_place_id_in',
  Children: 'have_child',
  Alcohol: 'drinking_habit',
  Cigarette: 'smoking_habit',
  Holiday: 'holiday',
  RequestsUntilYouMeet: 'request_until_meet',
  LastLogin: 'last_login',
} as const;
export type SearchFilterOptionsId = (typeof SearchFilterOptionsId)[keyof typeof SearchFilterOptionsId];

/** Each filter that is on, with its choice. An empty set is no filter, as none is. */
export type MatchFilterSet = Readonly<Partial<Record<SearchFilterOptionsId, FilterEntry>>>;
