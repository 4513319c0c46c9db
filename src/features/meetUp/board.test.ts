import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import {
  clearTempMeetUpSelectedFilters,
  saveMeetUpSelectedFilters,
  saveMeetUpTempModalFilters,
  saveMeetUpTempModalRangeFilters,
  saveTempFreeWritingMeetUpSelectedFilters,
  saveTempMeetUpSelectedFilters,
} from '@/features/meetUpSelectedFilters/actions';
import { SearchFilterOptionsId as Id } from '@/features/searchFilter/filters';
import { testStore, type Replies } from '@/store/testStore';
import { wirePost } from '@/testing/wirePost';

import { setInstantDateSetting } from './offers/actions';
import { instantDateSettingSelector } from './offers/selectors';
import { meetUpListRequested, refreshMeetUpList, resetMeetUpList } from './list/actions';
import { meetUpListSelector, meetUpPagingSelector } from './list/selectors';
import { fetchMeetUpYourOwnPostRequested } from './ownPost/actions';
import { meetUpYourOwnPostSelector } from './ownPost/selectors';
import { MeetUpStatus } from './records';
import { MeetUpSaga } from './saga';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const list = 'GET /v3/users/bulletin_boards/';
const readOwn = 'GET /v4/users/bulletin_boards/edit';
const page = (...posts: object[]) => ({ body: { result: true, response: posts, disp_count: 3 } });

function member(replies: Replies) {
  const service = testStore([MeetUpSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  const { getState } = service.store;
  return {
    ...service,
    ids: () => meetUpListSelector(getState()).map(({ id }) => id),
    own: () => meetUpYourOwnPostSelector(getState()),
  };
}

/** What development builds say about each field that is wrong. */
const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
beforeEach(() => complaints.mockClear());

it('reads a page post by post: a wrong one is left out, a wrong picture costs only itself', async () => {
  const image = { main: true, image: { was_accepted: 'https://pictures.example/1.jpg' } };
  const { store, settle, ids } = member({
    [list]: page(
      wirePost({ id: 1, profile_images: [{ main: 'yes' }, image], meet_up_places: ['Tokyo'] }),
      wirePost({ id: 2, date_budget: undefined }),
      wirePost({ id: 3, approvable_status: 'pending' }, { prof_address: null, blacklist_ages: null }),
    ),
  });
  store.dispatch(meetUpListRequested());
  await settle();
  expect(ids()).toEqual([1, 3]);
  const [first, second] = meetUpListSelector(store.getState());
  expect(first).toMatchObject({ areas: [{ name: 'Tokyo' }], tweetText: undefined });
  expect(first?.profileImages.map(({ image: { wasAccepted } }) => wasAccepted)).toEqual([
    'https://pictures.example/1.jpg',
  ]);
  expect(second).toMatchObject({ city: '', blacklistAges: [], status: MeetUpStatus.Approved });
  // Three were sent, which is a full page: the one that was left out doesn't end the list.
  expect(meetUpPagingSelector(store.getState())).toMatchObject({ pageNumber: 2, isFinishedPaging: false });
  expect(complaints).toHaveBeenCalled();
});

it('begins anew without taking the own post and the instant dates with it', async () => {
  const setting = { enabled: true };
  const { store, settle, ids, own, callsTo } = member({
    [list]: ({ query }) => page(...[1, 2, 3].map((id) => wirePost({ id: id + Number(query['page']) * 10 }))),
    [readOwn]: { body: { result: true, response: wirePost({ id: 5 }) } },
  });
  store.dispatch(setInstantDateSetting(setting));
  store.dispatch(fetchMeetUpYourOwnPostRequested());
  store.dispatch(meetUpListRequested());
  await settle();
  store.dispatch(meetUpListRequested());
  await settle();
  expect(ids()).toHaveLength(6);
  const ways = [
    [refreshMeetUpList()],
    [meetUpListRequested({ reset: true })],
    [resetMeetUpList(), meetUpListRequested()],
  ];
  for (const again of ways) {
    again.forEach(store.dispatch);
    await settle();
    expect(ids()).toHaveLength(3);
    expect(own()?.id).toBe(5);
    expect(instantDateSettingSelector(store.getState())).toEqual(setting);
  }
  expect(callsTo(list).map(({ query }) => query['page'])).toEqual(['1', '2', '1', '1', '1']);
});

it('knows "no post" from "not known", and forgets nothing when a fetch fails', async () => {
  let reply: unknown = { result: true, message: '' };
  const { store, settle, own } = member({ [readOwn]: () => ({ body: reply }) });
  const ask = async (response: unknown) => {
    reply = response;
    store.dispatch(fetchMeetUpYourOwnPostRequested());
    await settle();
    return own();
  };
  expect(await ask({ result: true })).toBeUndefined();
  expect(await ask({ result: true, response: null })).toBeNull();
  const inReview = { result: true, response: wirePost({ approvable_status: 'reserve' }) };
  expect(await ask(inReview)).toMatchObject({ status: MeetUpStatus.InReview });
  expect(await ask({ result: false, message: 'Busy', error_code: 6 })).toMatchObject({ id: 1 });
});

it('asks for what the board was narrowed to, once that was searched with', async () => {
  const { store, settle, callsTo } = member({ [list]: page() });
  const search = async () => {
    store.dispatch(saveMeetUpSelectedFilters());
    store.dispatch(meetUpListRequested());
    await settle();
    return callsTo(list).at(-1)?.query;
  };
  store.dispatch(saveMeetUpTempModalFilters(Id.LivesIn, 27, 'Osaka'));
  store.dispatch(saveMeetUpTempModalFilters(Id.LivesIn, 13, 'Tokyo'));
  store.dispatch(saveMeetUpTempModalRangeFilters(Id.Age, { from: '20', to: '30' }));
  store.dispatch(saveMeetUpTempModalRangeFilters(Id.MeetUpDate, { from: '2026-12-31', to: '2027-01-02' }));
  expect(await search()).toEqual({ auth_token: 'T', page: '1' });
  store.dispatch(saveTempMeetUpSelectedFilters());
  store.dispatch(saveTempFreeWritingMeetUpSelectedFilters('sea'));
  expect(await search()).toEqual({
    auth_token: 'T',
    page: '1',
    age_range: '20..30',
    target_date_range: '2026-12-31..2027-01-02',
    freeword_bulletin_board: 'sea',
    meet_up_place_prof_address_ids: '13,27',
  });
  store.dispatch(clearTempMeetUpSelectedFilters());
  expect(await search()).toEqual({ auth_token: 'T', page: '1' });
});
