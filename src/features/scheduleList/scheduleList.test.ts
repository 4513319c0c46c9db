/*
 * Checks paging of the two tabs through the real saga, reducer and selectors, with only the
 * service's replies made up. `open` signs in and asks for the first page, so a test starts with
 * that request already made. From there it asks for more pages or a refresh and compares the row
 * ids, the page numbers sent and the flags of each tab.
 */
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { refreshSchedule } from '@/features/schedule/actions';
import { saveScheduleSucceeded } from '@/features/schedulePost/actions';
import { testStore, type Call, type Replies } from '@/store/testStore';
import { appointment } from '@/testing/dates';

import { fetchScheduleListRequested, refreshScheduleList } from './actions';
import { ScheduleListSaga } from './saga';
import { futureScheduleListSelector, isOutdatedSelector, pastScheduleListSelector } from './selectors';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const route = 'GET /v3/users/appointments';
const pageSize = 2;

/**
 * `fields` comes last, so a test can spoil a single part of a good row, also by setting it to
 * `undefined`.
 */
const row = (id: number, fields: object = {}) => ({
  ...appointment({ id }),
  profile: {
    user_id: 9,
    name: 'Aoi',
    sex_enum: 'female',
    age: 28,
    prof_address: null,
    height: null,
    prof_job: null,
    online: true,
  },
  review_status: { reviewed: false, reviewable: true },
  ...fields,
});
const page = (future: object[], past: object[], disp_count: unknown = pageSize) => ({
  body: { result: true, user_appointments: future, user_appointments_past: past, disp_count },
});
/** The rows of a page of one list. */
const slice = (ids: number[], { query }: Call) =>
  ids.slice((Number(query.page) - 1) * pageSize, Number(query.page) * pageSize).map((id) => row(id));

async function open(reply: Replies[string]) {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const test = testStore([ScheduleListSaga], { [route]: reply });
  test.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  test.store.dispatch(fetchScheduleListRequested());
  await test.settle();
  const get = () => test.store.getState();
  return {
    ...test,
    get,
    // The future tab first, then the past one.
    ids: () =>
      [futureScheduleListSelector(get()), pastScheduleListSelector(get())].map((rows) =>
        rows.map(({ id }) => id),
      ),
    pages: () => test.callsTo(route).map(({ query }) => query.page),
  };
}

// With two rows to a page, the first page brings 1 for the future tab, which is fewer than two and
// ends it, and 11 and 12 for the past tab, which goes on. Page 2 brings 13 alone and ends that one
// too.
it('each tab goes on by itself, though one reply brings rows for both', async () => {
  const { store, settle, get, ids, pages } = await open((call) =>
    page(slice([1], call), slice([11, 12, 13], call)),
  );
  expect(ids()).toEqual([[1], [11, 12]]);
  expect(get().scheduleList).toMatchObject({
    future: { isFinishedPaging: true },
    past: { isFinishedPaging: false },
  });
  store.dispatch(fetchScheduleListRequested('past'));
  await settle();
  expect(ids()).toEqual([[1], [11, 12, 13]]);
  expect(get().scheduleList.past.isFinishedPaging).toBe(true);
  expect(pages()).toEqual(['1', '2']);
});

// The reply is the same whatever page is asked for. On the second, 11 and 12 are held already, so
// the reducer counts no rows as sent and the past tab ends, though the page was full. The future
// tab wasn't asked and stays open.
it('a tab ends with a page that brings it nothing new', async () => {
  const { store, settle, get, ids } = await open(page([row(1), row(2)], [row(11), row(12)]));
  store.dispatch(fetchScheduleListRequested('past'));
  await settle();
  expect(ids()).toEqual([
    [1, 2],
    [11, 12],
  ]);
  expect(get().scheduleList).toMatchObject({
    future: { isFinishedPaging: false },
    past: { isFinishedPaging: true },
  });
  // A refresh compares with an empty list, so the same rows are news again and the tab goes on.
  store.dispatch(refreshScheduleList());
  await settle();
  expect(get().scheduleList.past.isFinishedPaging).toBe(false);
});

it('beginning anew makes an end of later pages, and pages of the other tab don’t', async () => {
  const waiting: (() => void)[] = [];
  let isSlow = false;
  const { store, settle, ids, get } = await open((call) => {
    const reply = page(slice([1, 2, 3], call), slice([11, 12, 13], call));
    return isSlow ? new Promise((resolve) => waiting.push(() => resolve(reply))) : reply;
  });
  isSlow = true;
  store.dispatch(fetchScheduleListRequested('future'));
  store.dispatch(fetchScheduleListRequested('past'));
  await settle();
  // `splice(0)` empties the queue while it hands the replies out, so the next round answers only
  // newer requests.
  waiting.splice(0).forEach((answer) => answer());
  await settle();
  expect(ids()).toEqual([
    [1, 2, 3],
    [11, 12, 13],
  ]);

  // The second refresh ends both the first one and the page of the past tab. However many replies
  // then come, one page counts: two rows to a tab, and `pageNumber` at 2 rather than 3.
  store.dispatch(refreshScheduleList());
  store.dispatch(fetchScheduleListRequested('past'));
  store.dispatch(refreshScheduleList());
  await settle();
  waiting.splice(0).forEach((answer) => answer());
  await settle();
  expect(ids()).toEqual([
    [1, 2],
    [11, 12],
  ]);
  expect(get().scheduleList.past).toMatchObject({ requesting: false, refreshing: false, pageNumber: 2 });
});

it('leaves out the rows that can’t be read, and takes no page without its size', async () => {
  // No review state, no profile, and a status that isn't known: each costs its own row only, and
  // row 1 stays.
  const bad = [row(2, { review_status: undefined }), row(3, { profile: undefined }), row(4, { status: 'x' })];
  const { ids } = await open(page([row(1), ...bad], []));
  expect(ids()).toEqual([[1], []]);
  // `null` isn't replaced by the default size. The request was for both tabs, so both are marked
  // as failed.
  const { get } = await open(page([row(1)], [], null));
  expect(get().scheduleList).toMatchObject({ future: { failed: true }, past: { failed: true } });
});

it.each([
  ['the member', saveScheduleSucceeded('Accept')],
  ['the other one', refreshSchedule()],
])('knows that a change of %s has outdated it, while it is open', async (_, change) => {
  const { store, settle, get } = await open(page([row(1)], []));
  store.dispatch(change);
  expect(isOutdatedSelector(get())).toBe(true);
  // The reducer clears the mark when the refresh is asked for, so a change during the refresh can
  // set it again.
  store.dispatch(refreshScheduleList());
  await settle();
  expect(isOutdatedSelector(get())).toBe(false);
});

it('is outdated by a change that comes before its first page', async () => {
  let answer: () => void = () => undefined;
  const reply = new Promise<ReturnType<typeof page>>((resolve) => (answer = () => resolve(page([], []))));
  // `open` returns while the reply is still pending, so the change meets a tab that is requesting
  // but has fetched nothing. The page that arrives afterwards must not clear the mark, as it may
  // have been read before the change.
  const { store, settle, get } = await open(() => reply);
  store.dispatch(saveScheduleSucceeded('Accept'));
  answer();
  await settle();
  expect(isOutdatedSelector(get())).toBe(true);
});
