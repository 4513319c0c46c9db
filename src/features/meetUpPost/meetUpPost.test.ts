/*
 * Runs both meet-up sagas in a test store against scripted replies, then checks the flags, the
 * requests sent and the alerts shown. `member` logs in and loads the own post first, so that the
 * store already holds what a write is later compared with. Replies are keyed by method and path,
 * and a test overrides just the ones it cares about. Where an answer gets lost, the reply is a
 * function over a local variable, so that reading the post can give another result after the write
 * than before it.
 */
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMeetUpYourOwnPostRequested } from '@/features/meetUp/ownPost/actions';
import { meetUpYourOwnPostSelector } from '@/features/meetUp/ownPost/selectors';
import { MeetUpSaga } from '@/features/meetUp/saga';
import { wirePost } from '@/testing/wirePost';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import {
  deleteMeetUpRequested,
  postMeetUpRequested,
  resetMeetUpPost,
  type MeetUpPostParams,
} from './actions';
import { MeetUpPostSaga } from './saga';

// Jest lifts this above the imports, so the sagas get the mock as well and the tests can read what
// was shown.
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
// The mocks are shared by the whole file. Without this, an alert of an earlier test would count in
// `not.toHaveBeenCalled`.
beforeEach(() => jest.clearAllMocks());

const readOwn = 'GET /v4/users/bulletin_boards/edit';
const write = 'POST /v2/users/bulletin_boards';
const remove = 'POST /v1/users/bulletin_boards/delete';
const done = { body: { result: true, message: null } };
const refused = { body: { result: false, message: 'Not today', error_code: 7 } };
const lost = () => Promise.reject(new Error('The answer was lost'));
/** As `axios` tells of a connection that broke. */
const broken = { status: 502, body: '' };

/**
 * `params` borrows its text from this post, so that the two agree when the saga compares what it
 * sent with what it reads back.
 */
const own = wirePost({ id: 5 });
const params: MeetUpPostParams = {
  targetDate: 'Today 12/31(Thu)',
  timeZone: 0,
  body: own.body,
  hideMatched: false,
  prefectureIds: [13, 14],
  datePlanId: 2,
  dateBudgetId: 3,
  manCount: 1,
  womanCount: 2,
  removeImage: false,
};

/**
 * `held` is the own post as the service has it, or null for none. The test's replies are spread
 * last, so they may replace even the reading of that post.
 */
async function member(held: object | null, replies: Replies) {
  const service = testStore([MeetUpSaga, MeetUpPostSaga], {
    [readOwn]: { body: { result: true, response: held } },
    ...replies,
  });
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(fetchMeetUpYourOwnPostRequested());
  // The own post must be in the store before the test goes on: the saga takes its earlier state
  // from there.
  await service.settle();
  // A function, because the state is replaced on each change: a value taken here would stay as it
  // was before the test's actions.
  return { ...service, flags: () => service.store.getState().meetUpPost };
}

it('sends a new post with its day, an edited one with its number, and neither with what is empty', async () => {
  const { store, settle, callsTo, flags } = await member(null, { [write]: done, [`${write}/edit`]: done });
  store.dispatch(postMeetUpRequested(params));
  // Sent while the first one is under way. The single write expected below shows that it is
  // dropped.
  store.dispatch(postMeetUpRequested(params));
  await settle();
  // What a new post and an edit have in common. False and 0 are values, not gaps: `hideMatched:
  // false` goes out as '0', as does `timeZone: 0` below, while the missing `areaYouHope` leaves no
  // field at all.
  const form = {
    body: own.body,
    hide_matched: '0',
    meet_up_place_prof_address_ids: '13,14',
    man_count: '1',
    woman_count: '2',
    date_plan_id: '2',
    date_budget_id: '3',
  };
  expect(callsTo(write).map(({ body }) => body)).toEqual([
    { ...form, target_date: 'Today 12/31(Thu)', time_slot: '0' },
  ]);
  expect(flags()).toMatchObject({ postRequesting: false, postSucceeded: true });
  // One read by `member`, one after the post was written.
  expect(callsTo(readOwn)).toHaveLength(2);

  store.dispatch(postMeetUpRequested({ ...params, targetId: 5, removeImage: true, areaYouHope: 'Ueno' }));
  // The request itself clears the earlier success, before there is an answer.
  expect(flags().postSucceeded).toBe(false);
  await settle();
  // An edit carries neither `target_date` nor `time_slot`, though `params` still holds both.
  expect(callsTo(`${write}/edit`)[0]?.body).toEqual({
    ...form,
    place_text: 'Ueno',
    target_id: '5',
    remove_image: '1',
  });
  expect(showAlert).not.toHaveBeenCalled();
});

it.each([
  ['a refusal with a status of success', refused, 'Not today'],
  ['a refusal', { ...refused, status: 422 }, 'Not today'],
])('tells %s once, of a post as of a deletion', async (_, reply, text) => {
  // One reply serves both writes, so a post and a deletion have to treat the same refusal alike,
  // whatever its status.
  const { store, settle, flags } = await member(own, { [`${write}/edit`]: reply, [remove]: reply });
  store.dispatch(postMeetUpRequested({ ...params, targetId: 5 }));
  await settle();
  store.dispatch(deleteMeetUpRequested());
  await settle();
  // One alert for each write. The own post is read again after each failure, which must not add a
  // third.
  expect(jest.mocked(showAlert).mock.calls).toEqual([
    [undefined, text],
    [undefined, text],
  ]);
  expect(flags()).toMatchObject({ postFailed: true, deleteFailed: true, deleteSucceeded: false });
  // A refused deletion leaves the post in the store.
  expect(meetUpYourOwnPostSelector(store.getState())?.id).toBe(5);
});

describe('when the answer is lost', () => {
  it('finds the new post at the service, which then counts as sent', async () => {
    // Turns true when the write reaches the service, even though the reply is a 502. From then on
    // the read finds the post.
    let isWritten = false;
    const { store, settle, flags } = await member(null, {
      [readOwn]: () => ({ body: { result: true, response: isWritten ? own : null } }),
      [write]: () => {
        isWritten = true;
        return broken;
      },
    });
    // The service has an order of its own for places.
    store.dispatch(postMeetUpRequested({ ...params, prefectureIds: [14, 13] }));
    await settle();
    // Only the read can have brought this about, since the write was answered with 502. The places
    // were sent as 14, 13 and are sorted on both sides before they are compared.
    expect(flags().postSucceeded).toBe(true);
    expect(showAlert).not.toHaveBeenCalled();
  });

  it('takes an old post for no proof that an edit has arrived', async () => {
    const { store, settle, flags } = await member(own, { [`${write}/edit`]: broken });
    // The text differs from the one in `own`, which the service goes on returning, so the
    // comparison fails and the edit counts as failed.
    store.dispatch(postMeetUpRequested({ ...params, targetId: 5, body: 'Something else' }));
    await settle();
    expect(flags()).toMatchObject({ postSucceeded: false, postFailed: true });
    expect(showAlert).toHaveBeenCalledTimes(1);
  });

  it('says where to look when nobody can tell', async () => {
    let isCut = false;
    const { store, settle } = await member(own, {
      // Once the deletion was tried, the read fails too: there is neither an answer nor a way to
      // check.
      [readOwn]: () => (isCut ? lost() : { body: { result: true, response: own } }),
      [remove]: () => {
        isCut = true;
        return broken;
      },
    });
    store.dispatch(deleteMeetUpRequested());
    await settle();
    expect(showAlert).toHaveBeenCalledWith(undefined, expect.stringContaining('Look at the board'));
    // Without proof that it is gone, the post stays.
    expect(meetUpYourOwnPostSelector(store.getState())?.id).toBe(5);
  });
});

it('shows what the service says to a deletion, if it says something; the post is gone at once', async () => {
  const { store, settle } = await member(own, { [remove]: { body: { result: true, message: 'Gone' } } });
  store.dispatch(deleteMeetUpRequested());
  // Comes before the answer. The reset may clear outcomes but not the mark of a deletion under
  // way.
  store.dispatch(resetMeetUpPost());
  expect(store.getState().meetUpPost.deleteRequesting).toBe(true);
  await settle();
  // The service's message is the first argument here. For a failure the first one is undefined and
  // the text comes second.
  expect(showAlert).toHaveBeenCalledWith('Gone');
});
