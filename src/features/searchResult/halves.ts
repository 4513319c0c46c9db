import type { SearchResultState } from './reducer';
import { isUserListRow, UsersDataInitialState, type ResultListKey, type UsersData } from './records';

/** Fills the highest window, with something to scroll. */
const leastRows = 30;

const pageOf = ({ profiles }: UsersData, userId: number) =>
  profiles.findIndex((page) => page.some(({ profile }) => profile.user_id === userId));

type Rest = Pick<UsersData, 'profiles' | 'isFinishedPaging'>;

/**
 * How a list is kept: up to the page after the one that the member looks at, and the rest. Without the rest it counts
 * as finished, so that nobody asks for what is kept.
 */
export const listHalves = {
  cut({ places, ...lists }: SearchResultState, field: string) {
    const list = lists[field as ResultListKey];
    const place = places[field as ResultListKey];
    let end = place === undefined ? 0 : pageOf(list, place) + 2;
    while (list.profiles.slice(0, end).flat().length < leastRows && end < list.profiles.length) end += 1;
    if (end >= list.profiles.length) return undefined;
    const { profiles, isFinishedPaging } = list;
    const first = { ...list, profiles: profiles.slice(0, end), isFinishedPaging: true, isCut: true };
    const rest: Rest = { profiles: profiles.slice(end), isFinishedPaging };
    return { first, rest };
  },

  needsRest({ places, ...lists }: SearchResultState, field: string): boolean {
    const place = places?.[field as ResultListKey];
    return place !== undefined && pageOf(lists[field as ResultListKey], place) < 0;
  },

  complete(first: UsersData, rest?: Rest): UsersData {
    if (!first.isCut) return first;
    if (!rest) return UsersDataInitialState;
    const { isFinishedPaging } = rest;
    const further = rest.profiles.map((page) => page.filter(isUserListRow));
    const whole = { ...first, profiles: [...first.profiles, ...further], isCut: undefined };
    // If it is being fetched anew meanwhile, this is where it stands again when that comes to nothing.
    const { before } = first.course ?? {};
    return before
      ? { ...whole, course: { ...first.course, before: { ...before, isFinishedPaging } } }
      : { ...whole, isFinishedPaging };
  },
};
