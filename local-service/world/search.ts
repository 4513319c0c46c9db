/*
 * Finds the accounts that a viewer may see, narrows them by the fields of a request, ranks them
 * and cuts out one page. The path runs in search: visibleTo gives the candidates, filtersOf the
 * tests, of which an account must pass all, and rank a number by which the rest is sorted, highest
 * first. No state is kept between pages: each call ranks everybody anew, and only the cursor that
 * the client sends back tells where to go on. The board in Posts takes its authors from visibleTo
 * too, so a change there reaches both.
 */
import type { Fields } from '../core/fields.ts';
import { lastLoginDays, masterName } from '../masters/index.ts';
import { isNew } from '../records/listedMember.ts';
import type { Account } from './account.ts';
import type { World } from './world.ts';

type Test = (account: Account) => boolean;

/**
 * One shared id is enough, so several wanted options widen a filter. An unanswered question, held
 * as null, matches no option.
 */
const has = (picked: readonly (number | null)[], wanted: readonly number[]) =>
  picked.some((id) => id !== null && wanted.includes(id));

const day = 86_400_000;

/** Filters that are on or off. */
const switches: Record<string, Test> = {
  profile_images_count_present: ({ pictures }) => pictures.some((picture) => picture.main),
  // One picture of this role isn't enough; it takes two for a pass.
  profile_sub_images_count_present: ({ pictures }) => pictures.filter((p) => p.role === 'normal').length > 1,
  profile_movies_count_present: ({ movies }) => movies.some((movie) => movie.role === 'normal'),
  profile_raw_data_count_present: ({ pictures }) => pictures.some((picture) => picture.role === 'raw'),
  user_profile_hobby_present: ({ texts }) => Boolean(texts.hobby),
  user_profile_dream_present: ({ texts }) => Boolean(texts.dream),
  income_certification_true: ({ certification }) => certification.incomeConfirmedAt !== null,
  online_true: ({ online }) => online,
  can_date_today: ({ canDateToday }) => canDateToday,
  just_started_true: isNew,
  // Either way of confirming counts: the second date is looked at only where the first is missing.
  self_certification_true: ({ certification }) =>
    (certification.selfConfirmedAt ?? certification.selfConfirmedByRawCameraAt) !== null,
};

/** Filters that name the wanted options. */
const choices: Record<string, (account: Account, ids: number[]) => boolean> = {
  user_profile_prof_address_id_in: (account, ids) => has([account.choices.addressId], ids),
  user_profile_prof_have_child_id_in: (account, ids) => has([account.choices.haveChildId], ids),
  user_profile_prof_birth_place_id_in: (account, ids) => has([account.choices.birthPlaceId], ids),
  user_profile_prof_figure_id_in: (account, ids) => has([account.choices.figureId], ids),
  user_profile_prof_annual_income_id_in: (account, ids) => has([account.choices.annualIncomeId], ids),
  user_profile_prof_job_id_in: (account, ids) => has([account.choices.jobId], ids),
  user_profile_prof_educational_background_id_in: (account, ids) => has([account.choices.educationId], ids),
  user_profile_prof_drinking_habit_id_in: (account, ids) => has([account.choices.drinkingId], ids),
  user_profile_prof_smoking_habit_id_in: (account, ids) => has([account.choices.smokingId], ids),
  user_profile_prof_holiday_id_in: (account, ids) => has([account.choices.holidayId], ids),
  user_profile_prof_request_until_meet_id_in: (account, ids) =>
    has([account.choices.requestUntilMeetId], ids),
  user_profile_prof_date_convenient_day_id_in: (account, ids) =>
    has(account.choices.dateConvenientDayIds, ids),
  user_profile_prof_date_convenient_time_id_in: (account, ids) =>
    has([account.choices.dateConvenientTimeId], ids),
  visual_type_list_id_in: (account, ids) => has(account.choices.visualTypeIds, ids),
  personality_list_id_in: (account, ids) => has(account.choices.personalityIds, ids),
  date_area_id_in: (account, ids) => has(account.choices.dateAreaIds, ids),
  // Reads only the first id, as a key into lastLoginDays. An unknown key lets everybody pass; 0
  // days means online right now; 3 days would mean online or signed in less than 72 hours ago.
  login_date_range: (account, [option = 0]) => {
    const days = lastLoginDays[option];
    if (days === undefined) return true;
    return account.online || (days > 0 && Date.now() - Date.parse(account.currentSignInAt) < days * day);
  },
};

/**
 * The parts are joined by line breaks, so that a word can't match across the end of one and the
 * start of the next. Lower case here goes with the lower case of the word in filtersOf.
 */
function readableText({ name, texts, country, choices: { jobId, addressId } }: Account): string {
  return [
    name,
    ...Object.values(texts),
    masterName(country, 'job', jobId),
    masterName(country, 'prefecture', addressId),
  ]
    .filter(Boolean)
    .join('\n')
    .toLowerCase();
}

/** Turns the fields of a search request into tests that a member has to pass. */
export function filtersOf(query: Fields): Test[] {
  const tests: Test[] = [];
  // Goes through the known names rather than the request's fields, so a field that is in neither
  // table has no effect.
  for (const [name, test] of Object.entries(switches)) if (query.flag(name)) tests.push(test);
  for (const [name, test] of Object.entries(choices)) {
    const ids = query.ids(name);
    if (ids.length > 0) tests.push((account) => test(account, ids));
  }
  const ages = query.range('age_range');
  if (ages) tests.push(({ age }) => age >= ages[0] && age <= ages[1]);
  const heights = query.range('user_profile_height_in');
  if (heights) {
    // Both ends belong to the range. Members who gave no height drop out as soon as a range is
    // asked for.
    tests.push(({ height }) => height !== null && height >= heights[0] && height <= heights[1]);
  }
  const word = query.text('freeword_cont').toLowerCase();
  if (word !== '') tests.push((account) => readableText(account).includes(word));
  return tests;
}

/**
 * The last one is a filter as much as an order: search keeps only gold and VIP members for it, and
 * rank then sorts them by their last sign-in, as it does for newestLogin.
 */
const searchSort = { recommended: 0, newestLogin: 1, newestRegistration: 2, goldAndVip: 3 } as const;

/** A steady order that mixes everybody, a little different for each viewer, with lively profiles first. */
function recommendation(viewer: Account, account: Account): number {
  // Math.imul keeps the product within 32 bits, and the same two ids give the same mix each time,
  // which lets the order hold from page to page.
  let mix = Math.imul(account.id ^ (viewer.id * 2_654_435), 2_654_435_761) >>> 0;
  // The XOR gives a signed number, so the mix lies between -999 and 999. Against that, being
  // online with 150 likes this month and 5 pictures adds 400 + 200 + 200 = 800.
  mix = (mix ^ (mix >>> 15)) % 1000;
  return (
    mix +
    (account.online ? 400 : 0) +
    Math.min(account.likesThisMonth, 100) * 2 +
    account.pictures.length * 40
  );
}

function rank(sort: number, viewer: Account, account: Account): number {
  if (sort === searchSort.recommended) return recommendation(viewer, account);
  // Milliseconds, so a later time is a higher rank and comes first.
  return Date.parse(sort === searchSort.newestRegistration ? account.createdAt : account.currentSignInAt);
}

/** Whom a member may see at all: the other sex in the same country, without those who left or who block. */
export function visibleTo(viewer: Account, world: World): Account[] {
  if (world.isDeserted) return [];
  // Blocking works both ways, by phone number as well as by member: it is enough that one of the
  // two has blocked the other.
  return [...world.accounts.values()].filter(
    (account) =>
      account.country === viewer.country &&
      account.sex !== viewer.sex &&
      account.confirmed &&
      account.deletedAt === null &&
      !account.banned &&
      !account.isOfficial &&
      !viewer.blockedPhones.has(account.phone) &&
      !account.blockedPhones.has(viewer.phone) &&
      !world.bonds.blocks(viewer.id, account.id) &&
      !world.bonds.blocks(account.id, viewer.id),
  );
}

interface SearchPage {
  accounts: Account[];
  /** Where the next page begins; '' at the end. */
  next: string;
}

/**
 * One page of a search. The cursor names the last member shown by rank, not by position, so that nobody
 * is shown twice or left out when others sign in between two pages.
 */
export function search(viewer: Account, world: World, query: Fields, pageSize: number): SearchPage {
  const sort = query.number('sort') ?? searchSort.recommended;
  const tests = filtersOf(query);
  if (sort === searchSort.goldAndVip) tests.push(({ membership }) => membership.gold || membership.vip);
  // Equal ranks are ordered by id, lowest first. The cursor relies on this: without it, it
  // couldn't tell which members of the same rank were already shown.
  const ranked = visibleTo(viewer, world)
    .filter((account) => tests.every((test) => test(account)))
    .map((account) => ({ account, rank: rank(sort, viewer, account) }))
    .sort((one, other) => other.rank - one.rank || one.account.id - other.account.id);

  // The cursor "850_12" goes on at the first row ranked below 850, or ranked 850 with an id above
  // 12. Text without "_" leaves lastId undefined, and the page starts at the top.
  const [lastRank, lastId] = query.text('next_target').split('_').map(Number);
  const start =
    lastRank === undefined || lastId === undefined
      ? 0
      : ranked.findIndex((row) => row.rank < lastRank || (row.rank === lastRank && row.account.id > lastId));
  // With nobody after the cursor, findIndex gives -1, which slice would count from the end; hence
  // the empty page.
  const rows = start < 0 ? [] : ranked.slice(start, start + pageSize);
  const last = rows.at(-1);
  // Compares the row objects themselves, which slice doesn't copy. With 20 matches and pages of
  // 10, the second page ends on the last row and already says that nothing follows.
  const isLastPage = last === undefined || last === ranked.at(-1);
  return {
    accounts: rows.map((row) => row.account),
    next: isLastPage ? '' : `${last.rank}_${last.account.id}`,
  };
}
