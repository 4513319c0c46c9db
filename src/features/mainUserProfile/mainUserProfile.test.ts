import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { marketing } from '@/platform/marketing/marketing';
import { ownProfileReply } from '@/testing/ownProfile';
import { resetStore } from '@/workflow/resetStore';
import { lost, overloaded } from '@/testing/lostAnswer';
import { testStore, type Replies } from '@/store/testStore';

import {
  fetchBannerRequested,
  fetchMyProfileRequested,
  fetchUnreadNotificationRequested,
  fetchUnreadNotificationSuccess,
  fetchUnreadVisitorRequested,
  refreshMyProfile,
} from './actions';
import { MyPageSaga } from './saga';
import {
  bannerSelector,
  isPlanUnsureSelector,
  myProfileSelector,
  requestingSelector,
  unreadNotificationCountSelector,
  unreadVisitorCountSelector,
} from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/marketing/marketing', () => ({ marketing: { identify: jest.fn() } }));

const reply = {
  ...ownProfileReply,
  profile: { ...ownProfileReply.profile, dream: { value: 'in review', was_accepted: null } },
};
const route = 'GET /v1/users/me/profile';
const image = (was_accepted: string | null) => ({
  main: true,
  image: { was_accepted },
  approvable_status: 'pending',
  image_role: 'public',
  sort_order: 1,
});

async function signedIn(replies: Replies) {
  const service = testStore([MyPageSaga], replies);
  await service.settle();
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return service;
}

it('holds the accepted texts, each in its place', async () => {
  const { store, settle } = await signedIn({ [route]: { body: reply } });
  store.dispatch(fetchMyProfileRequested());
  await settle();
  expect(myProfileSelector(store.getState())).toMatchObject({
    comment: 'Hello',
    selfIntroduction: 'I like tea',
    futureDream: null,
    likeCount: 3,
    images: [],
    boostStatus: null,
  });
  expect(myProfileSelector(store.getState())).not.toHaveProperty('genre', []);
});

it('loads a new member whose first photo is still in review', async () => {
  const { store, settle } = await signedIn({
    [route]: { body: { ...reply, profile_images: [image(null)] } },
  });
  store.dispatch(fetchMyProfileRequested());
  await settle();
  expect(myProfileSelector(store.getState())?.images[0]?.imageUrl).toEqual({ uri: '', status: 'pending' });
});

it('loads a member with a movie', async () => {
  const files = ['value', 'was_accepted', 'was_rejected', 'was_reserve', 'before'];
  const movie = {
    ...Object.fromEntries(
      files.flatMap((name) => [name, `${name}_thumbnail`]).map((name) => [name, 'a.mp4']),
    ),
    status: 'pending',
    rejected_reason: null,
    reserve_reason: null,
    confirmed_at: null,
  };
  const { store, settle } = await signedIn({
    [route]: { body: { ...reply, profile_movies: [{ id: 5, approvable_status: 'pending', movie }] } },
  });
  store.dispatch(fetchMyProfileRequested());
  await settle();
  expect(myProfileSelector(store.getState())?.movies[0]).toMatchObject({ id: 5, movie: { value: 'a.mp4' } });
});

it('stands by a loaded profile when the marketing service is down', async () => {
  jest.mocked(marketing.identify).mockRejectedValueOnce(new Error('down'));
  const { store, settle } = await signedIn({ [route]: { body: reply } });
  store.dispatch(fetchMyProfileRequested());
  await settle();
  expect(store.getState().mainUserProfile).toMatchObject({ succeeded: true, failed: false });
});

it('keeps the balance of the newest request, whichever reply comes last', async () => {
  const answers: ((point: number) => void)[] = [];
  const { store, settle } = await signedIn({
    [route]: () =>
      new Promise((resolve) => {
        answers.push((point) => resolve({ body: { ...reply, profile: { ...reply.profile, point } } }));
      }),
  });
  store.dispatch(fetchMyProfileRequested());
  store.dispatch(fetchMyProfileRequested());
  await settle();
  answers[1]?.(90);
  await settle();
  answers[0]?.(100);
  await settle();
  expect(myProfileSelector(store.getState())?.point).toBe(90);
});

it('never puts a profile into the store of whoever signs in next', async () => {
  let answer = () => {};
  const { store, settle } = await signedIn({
    [route]: () => new Promise((resolve) => (answer = () => resolve({ body: reply }))),
  });
  store.dispatch(fetchMyProfileRequested());
  await settle();
  store.dispatch(resetStore());
  store.dispatch(loginSucceeded('T2', { id: 8 } as PersonalInfo));
  answer();
  await settle();
  expect(myProfileSelector(store.getState())).toBeUndefined();
});

it('serves what is asked for although the first profile never comes', async () => {
  const service = testStore([], {
    [route]: new Promise(() => {}),
    'GET /v1/users/visitors/unread_count': { body: { result: true, message: '', unread_count: 4 } },
    'GET /v3/others/get_dashboard_banner': { body: { banners: { b: {}, 1: {} } } },
  });
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.run(MyPageSaga);
  await service.settle();
  service.store.dispatch(fetchUnreadVisitorRequested());
  service.store.dispatch(fetchBannerRequested());
  await service.settle();
  expect(unreadVisitorCountSelector(service.store.getState())).toBe(4);
  expect(bannerSelector(service.store.getState())).toEqual([]);
  complaints.mockRestore();
});

const notice = {
  notification_id: 1,
  title: 'Welcome',
  notice_type: null,
  created_at: null,
  notification_type: 'common',
  read: false,
};
const notices = { result: true, message: '', loaded_page_index: 1, badge_count: 0 };

it.each([
  ['counts what is new', { ...notices, unread_count: 3, notifications: [notice] }, 3],
  ['counts on when one notice is none', { ...notices, unread_count: 3, notifications: [{}] }, 3],
  ['knows when nothing is new', { ...notices, unread_count: 0, notifications: [] }, 0],
  ['keeps the last count when refused', { result: false, message: 'No', error_code: 1 }, 9],
  ['keeps the last count when the reply is none', {}, 9],
])('%s', async (_, body, count) => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, settle } = await signedIn({ 'GET /v1/users/notifications': { body } });
  store.dispatch(fetchUnreadNotificationSuccess(9));
  store.dispatch(fetchUnreadNotificationRequested());
  await settle();
  expect(unreadNotificationCountSelector(store.getState())).toBe(count);
  expect(requestingSelector(store.getState())).toBe(false);
  complaints.mockRestore();
});

it('counts no notice again that was read between two requests', async () => {
  const answers: ((unread_count: number) => void)[] = [];
  const { store, settle } = await signedIn({
    'GET /v1/users/notifications': () =>
      new Promise((resolve) => {
        answers.push((unread_count) => resolve({ body: { ...notices, unread_count, notifications: [] } }));
      }),
  });
  store.dispatch(fetchUnreadNotificationRequested());
  store.dispatch(fetchUnreadNotificationRequested());
  await settle();
  for (const [request, count] of [
    [1, 0],
    [0, 3],
  ] as const) {
    answers[request]?.(count);
    await settle();
  }
  expect(unreadNotificationCountSelector(store.getState())).toBe(0);
});

it('takes half a minute of silence for a failure, so that whoever waits may try again', async () => {
  const { store } = await signedIn({ [route]: new Promise(() => {}) });
  jest.useFakeTimers();
  store.dispatch(fetchMyProfileRequested());
  expect(requestingSelector(store.getState())).toBe(true);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(requestingSelector(store.getState())).toBe(false);
  jest.useRealTimers();
});

it('asks what a member holds until it is known, where the client may know less', async () => {
  const answers = [{ body: reply }, { status: 403, body: 'Room number?' }, overloaded, lost];
  const { store, callsTo } = await signedIn({ [route]: () => answers.pop() ?? overloaded });
  jest.useFakeTimers();
  store.dispatch(refreshMyProfile());
  await jest.advanceTimersByTimeAsync(30_000);
  expect(myProfileSelector(store.getState())?.likeCount).toBe(3);
  expect(callsTo(route)).toHaveLength(4);
  expect(showAlert).not.toHaveBeenCalled();
  jest.useRealTimers();
});

it('offers nothing that a new plan may include before a profile has arrived that knows of it', async () => {
  const answers: (() => void)[] = [];
  const { store, settle } = await signedIn({
    [route]: () => new Promise((resolve) => answers.push(() => resolve({ body: reply }))),
  });
  store.dispatch(fetchMyProfileRequested(true));
  await settle();
  // The member has bought it while that one was on its way.
  const old = answers.length;
  store.dispatch(refreshMyProfile());
  answers.slice(0, old).forEach((answer) => answer());
  await settle();
  expect(isPlanUnsureSelector(store.getState())).toBe(true);
  answers.slice(old).forEach((answer) => answer());
  await settle();
  expect(isPlanUnsureSelector(store.getState())).toBe(false);
});
