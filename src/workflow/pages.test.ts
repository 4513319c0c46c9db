import { joined, joinedSections, pagedList, unasked, type Paged, type Paging } from './pages';

interface Row {
  userId: number;
  isLiked?: boolean;
}
interface State extends Paged, Paging {
  members: Row[][];
}

const initial: State = { ...unasked, members: [] };
const list = pagedList(initial, 'members');
const pageSize = 3;

/** A slice beside a service that holds the members 1 to `count`, newest first. */
function start(count: number) {
  let state = initial;
  let members = Array.from({ length: count }, (_, index) => index + 1);
  const reply = ({ pageNumber } = state) => {
    const begin = (pageNumber - 1) * pageSize;
    const page = members.slice(begin, begin + pageSize);
    return { rows: page.map((userId): Row => ({ userId })), sent: page.length, pageSize };
  };
  const all = {
    state: () => state,
    ids: () => joined(state.members).map(({ userId }) => userId),
    reply,
    does: (step: (now: State) => State) => void (state = step(state)),
    next() {
      all.does(list.asked);
      const page = reply();
      all.does((now) => list.arrived(now, page));
    },
    toTheEnd() {
      for (let round = 0; !state.isFinishedPaging; round += 1) {
        if (round > 20) throw new Error('The list has no end.');
        all.next();
      }
    },
    joins: (userId: number) => void (members = [userId, ...members]),
    leaves(userId: number, step = list.removed) {
      members = members.filter((id) => id !== userId);
      all.does((now) => step(now, userId));
    },
  };
  return all;
}

const upTo = (count: number, ...without: number[]) =>
  Array.from({ length: count }, (_, index) => index + 1).filter((id) => !without.includes(id));

it.each([0, 1, 3, 4, 6, 8])('ends after the last of %i members', (count) => {
  const service = start(count);
  service.toTheEnd();
  expect(service.ids()).toEqual(upTo(count));
});

it('goes on behind a row that was left out', () => {
  const service = start(5);
  service.does(list.asked);
  const { rows, ...page } = service.reply();
  service.does((now) => list.arrived(now, { ...page, rows: rows.slice(1) }));
  service.toTheEnd();
  expect(service.ids()).toEqual([2, 3, 4, 5]);
});

it('shows nobody twice when newer members push others on to the next page', () => {
  const service = start(8);
  service.next();
  service.joins(90);
  service.toTheEnd();
  expect(service.ids()).toEqual(upTo(8));
});

it.each([
  ['one', [2]],
  ['more than a page', [1, 2, 3, 5]],
])('misses nobody after %s of its members were taken out', (_, gone) => {
  const service = start(11);
  service.next();
  service.next();
  gone.forEach((id) => service.leaves(id));
  service.toTheEnd();
  expect(service.ids()).toEqual(upTo(11, ...gone));
});

it('misses nobody after some have left the service’s list whose rows stay', () => {
  const service = start(14);
  service.next();
  service.next();
  for (const id of [1, 2, 3, 5]) service.leaves(id, list.left);
  service.next();
  service.leaves(6, list.left);
  // Taken out here, too, with those who left before in mind.
  service.leaves(7);
  service.toTheEnd();
  expect(service.ids()).toEqual(upTo(14, 7));
});

it.each([
  ['taken out', 'before', list.removed, upTo(11, 2)],
  ['taken out', 'after', list.removed, upTo(11, 2)],
  ['gone from the service’s list', 'before', list.left, upTo(11)],
  ['gone from the service’s list', 'after', list.left, upTo(11)],
])('misses nobody when one is %s %s the service reads a page', (_, when, step, all) => {
  const service = start(11);
  service.next();
  service.does(list.asked);
  const asked = service.state();
  const early = service.reply(asked);
  service.leaves(2, step);
  const late = service.reply(asked);
  service.does((now) => list.arrived(now, when === 'before' ? late : early));
  service.toTheEnd();
  expect(service.ids().toSorted((one, other) => one - other)).toEqual(all);
});

it('keeps the old rows while it is fetched anew, and then only the new ones', () => {
  const service = start(8);
  service.next();
  service.next();
  service.joins(90);
  service.does(list.askedAnew);
  expect(service.state()).toMatchObject({ refreshing: true, requesting: false, pageNumber: 1 });
  expect(service.ids()).toEqual(upTo(6));
  const page = service.reply();
  service.does((now) => list.arrived(now, page));
  expect(service.ids()).toEqual([90, 1, 2]);
  service.toTheEnd();
  expect(service.ids()).toEqual([90, ...upTo(8)]);
});

it.each([
  ['failed', list.failed],
  ['gave way to the next page', list.asked],
  ['ended with the client', list.stopped],
])('goes on where it was after a refresh that %s', (_, step) => {
  const service = start(8);
  service.next();
  service.next();
  service.does(list.askedAnew);
  service.does(step);
  expect(service.state()).toMatchObject({ refreshing: false, pageNumber: 3 });
  service.toTheEnd();
  expect(service.ids()).toEqual(upTo(8));
});

it('drops a page that comes after the list was emptied', () => {
  const service = start(8);
  service.does(list.asked);
  const page = service.reply();
  service.does(() => initial);
  service.does((now) => list.arrived(now, page));
  expect(service.state()).toBe(initial);
});

it('keeps what happened to a member while an older reply was on its way', () => {
  const service = start(3);
  service.next();
  service.does(list.askedAnew);
  const page = service.reply();
  service.does((now) => list.patched(now, 2, { isLiked: true }));
  service.does((now) => list.removed(now, 3));
  service.does((now) => list.arrived(now, page));
  expect(service.state().members).toEqual([[{ userId: 1 }, { userId: 2, isLiked: true }]]);
});

it('leaves everything else as it is when a member changes', () => {
  const service = start(6);
  service.toTheEnd();
  const { state } = service;
  const [first, second] = state().members;
  service.does((now) => list.patched(now, 5, { isLiked: true }));
  expect(state().members[0]).toBe(first);
  expect(state().members[1]?.[0]).toBe(second?.[0]);
  expect(state().members[1]?.[1]).toEqual({ userId: 5, isLiked: true });
  const before = state();
  service.does((now) => list.patched(now, 77, { isLiked: true }));
  expect(state()).toBe(before);
});

interface Days extends Paged {
  days: { day: string; data: { id: string }[] }[][];
  page: number;
}

it('serves sections, under a state’s own names', () => {
  const empty: Days = { days: [], page: 1 };
  const visits = pagedList(empty, 'days', { id: ({ id }) => id, names: { pageNumber: 'page' } });
  const day = (name: string, ...ids: string[]) => ({ day: name, data: ids.map((id) => ({ id })) });
  const arrives = (state: Days, ...rows: Days['days'][number]) =>
    visits.arrived(visits.asked(state), { rows, pageSize: 3 });
  const two = arrives(arrives(empty, day('Mon', 'a', 'b'), day('Sun', 'c')), day('Sun', 'c', 'd', 'e'));
  expect(joinedSections(two.days, 'day')).toEqual([day('Mon', 'a', 'b'), day('Sun', 'c', 'd', 'e')]);
  expect(joinedSections(two.days, 'day')).toBe(joinedSections(two.days, 'day'));
  const fewer = visits.removed(visits.removed(two, 'a'), 'b');
  expect(joinedSections(fewer.days, 'day')).toEqual([day('Sun', 'c', 'd', 'e')]);
  expect(fewer.page).toBe(2);
  expect(visits.paging(fewer)).toMatchObject({ pageNumber: 2 });
});

it('serves a state with one list of rows', () => {
  const empty: Paged & { users: Row[] } = { users: [] };
  const users = pagedList(empty, 'users', { isFlat: true });
  const arrives = (state: typeof empty, ...ids: number[]) =>
    users.arrived(users.asked(state), { rows: ids.map((userId) => ({ userId })), pageSize: 2 });
  expect(arrives(arrives(empty, 1, 2), 2, 3).users.map(({ userId }) => userId)).toEqual([1, 2, 3]);
});
