/*
 * Hands out the option lists for profiles and dates, chosen by the country of the request. One
 * call returns the profile lists together as they are. The single-list calls are made from a table
 * of paths and pass their items through options, which adds order and display flags.
 */
import { memberCall, openCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import { dateAreasOf, dateTermsOf, masterKeys, mastersOf } from '../../masters/index.ts';
import type { DateTerms, MasterItem, MasterKey } from '../../masters/index.ts';

const allMasters = memberCall('GET', '/v1/profile_masters/list_master', 'query', ({ country }) => {
  const masters = mastersOf(country);
  return ok({
    result: true,
    message: '',
    masters: masterKeys.map((key) => ({ key, contents: masters[key] })),
  });
});

/** The option lists that are also handed out one by one, by their path. */
const singleMasters: Record<string, MasterKey> = {
  '/v2/profile_masters/figure': 'figure',
  '/v2/profile_masters/prefecture': 'prefecture',
  '/v2/profile_masters/educational_background': 'education_background',
  '/v2/profile_masters/annual_income': 'annual_income',
  '/v2/profile_masters/have_child': 'have_child',
  '/v2/profile_masters/height': 'height',
  '/v2/profile_masters/job': 'job',
  '/v2/profile_masters/request_until_meet': 'request_until_meet',
  '/v2/profile_masters/holiday': 'holiday',
  '/v2/profile_masters/drinking_habit': 'drinking_habit',
  '/v2/profile_masters/smoking_habit': 'smoking_habit',
  '/v2/profile_masters/personality': 'personality',
  '/v1/profile_masters/visual_type': 'visual_type',
};

/**
 * The added fields come after the item's own and win over fields of the same name. sort_order
 * follows the position, so the first item gets 1 and moving an item in its list renumbers it.
 */
const options = (items: MasterItem[]) =>
  ok({
    result: true,
    message: '',
    contents: items.map((item, index) => ({
      ...item,
      enabled: true,
      sort_order: index + 1,
      non_selected: false,
    })),
  });

/**
 * Makes one call per table entry, so a new path there needs no handler of its own.
 */
const eachMaster = Object.entries(singleMasters).map(([path, key]) =>
  memberCall('GET', path, 'query', ({ country }) => options(mastersOf(country)[key])),
);

/**
 * The key picks the plans or the budgets out of the country's date terms.
 */
const dateTerms = (path: string, key: keyof DateTerms) =>
  memberCall('GET', path, 'query', ({ country }) => options(dateTermsOf(country)[key]));

/**
 * Made with openCall and needing just the country. The areas go out without the fields that
 * options adds.
 */
const dateAreas = openCall('GET', '/v1/profile_masters/date_area', ({ country }) =>
  ok({ result: true, message: '', contents: dateAreasOf(country) }),
);

export const masterCalls = [
  allMasters,
  ...eachMaster,
  dateAreas,
  dateTerms('/v1/profile_masters/date_plan', 'plans'),
  dateTerms('/v1/profile_masters/date_budget', 'budgets'),
];
