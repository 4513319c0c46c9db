/*
 * Runs `ProfileDetailSaga` in a test store against prepared replies and checks the outcome through
 * the selectors. A test signs in, dispatches actions, waits with `settle` until the work has come
 * to rest, and then reads the state or the recorded calls. A reply can be fixed, computed when the
 * request comes, or a promise that the test resolves itself, which lets other actions happen while
 * a request is under way. The actions also reach neighbouring features, such as likes and the list
 * of members the viewer liked, so some tests look at their state too.
 */
import type { RelatedMember } from '@/api/relatedMembers';
import { fetchFromYouListRequested, fetchFromYouListSucceeded } from '@/features/fromYou/actions';
import { fromYouListSelector } from '@/features/fromYou/selectors';
import { likeRequested } from '@/features/like/actions';
import { changeLookAtMeFormVisible } from '@/features/lookAtMe/actions';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { requestProfileMovieSucceeded } from '@/features/profileMovie/actions';
import { researchUserRequested } from '@/features/research/actions';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';
import { movie, photo, profile, profileReply as body } from '@/testing/profileReply';

import {
  fetchExampleUsersProfileRequested,
  fetchProfileRequested,
  fetchSafetyCheckRequest,
  openFeedbackStatisticRequested,
  openRawMediaRequested,
  recommendedTargetUsersFetchRequested,
  refreshProfileRequested,
  updateProfile,
} from './actions';
import { RawCameraType } from './rawCameraType';
import { SafetyCheckTerm } from './safetyCheckTerm';
import { ProfileDetailSaga } from './saga';
import {
  exampleUserProfilesSelector,
  profileErrorSelector,
  profileFeedbackStatisticSelector,
  profileSelector,
  recommendedTargetUsersSelector,
  requestingSelector,
  safetyCheckRequestingSelector,
} from './selectors';

// Jest moves these calls above the imports, so the saga gets the mock as well.
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const route = 'GET /v2/users/8/profile';
const safetyCheck = 'PUT /v1/users/safety_check_infos';
const feedback = 'POST /v1/users/feedback/statistics';
const rawMedia = 'POST /v1/users/me/profile/images/open_raw_media';
/**
 * Used without a status of its own, so it arrives like a successful reply, and only `result` tells
 * that it's a refusal.
 */
const refusal = { result: false, message: 'ポイントが足りません', error_code: 8 };

/**
 * The token "T" turns up as `auth_token` in the requests. The viewer has the id 7, so that 8 and 9
 * are other members.
 */
async function signedIn(replies: Replies) {
  const service = testStore([ProfileDetailSaga], replies);
  await service.settle();
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return {
    ...service,
    // Fetches the state anew at each call. A state kept from before `settle` would not show what
    // happened since.
    read: <T>(selector: (state: ReturnType<typeof service.store.getState>) => T) =>
      selector(service.store.getState()),
  };
}

// The mock is shared by the whole module, so alerts from an earlier test would otherwise still
// count.
beforeEach(() => jest.mocked(showAlert).mockClear());

it('holds a member’s profile, and forgets what was done to the one before', async () => {
  const { store, settle, calls, read } = await signedIn({
    [route]: {
      body: {
        ...body,
        outcomming_pending_relation: true,
        profile_raw_images: [{ ...photo, id: 3, opened: false }],
        profile_raw_movies: [{ ...movie, opened: true }],
      },
    },
  });
  // Something is under way for member 9. Asking for profile 8 has to clear it at once, which is
  // why the check below comes before `settle`. A refresh would leave such things alone.
  store.dispatch(likeRequested(9));
  const done = jest.fn();
  store.dispatch(fetchProfileRequested(8, true, done));
  expect(read(requestingSelector(8))).toBe(true);
  expect(read((state) => state.like.targetUserId)).toBeUndefined();
  await settle();
  expect(calls[0]?.query).toEqual({ auth_token: 'T', request_from: 'bulletin_boards' });
  expect(read(profileSelector(8))).toMatchObject({
    name: 'Ren',
    city: null,
    comment: 'Hello',
    selfIntroduction: 'I like tea',
    hasIncomingLike: true,
    hasOutgoingLike: true,
    hasOutgoingSuperLike: false,
    isUserManager: false,
    images: [{ key: '/1.jpg', imageUrl: { uri: '/1.jpg' }, main: true, imageRole: 'show_public' }],
    movies: [],
    rawImages: [{ rawMediaId: 3, isRawImage: true, isRawMediaOpened: false }],
    rawMovies: [{ id: 5, rawMediaId: 5, isRawMovie: true, isRawMediaOpened: true }],
  });
  expect(done).toHaveBeenCalledTimes(1);
});

// Each row spoils the good reply in one place. "friends" is no known `ImageRole`, so it can't be
// told who may see that photo, and the whole reply is refused rather than that one photo dropped.
it.each([
  ['without photos', { profile_images: undefined }],
  ['with a photo for nobody knows whom', { profile_images: [{ ...photo, image_role: 'friends' }] }],
  ['with a raw photo that may be open or not', { profile_raw_images: [{ ...photo, id: 3, opened: null }] }],
  ['without the member', { profile: undefined }],
])('takes a reply %s for a failure, until a good one comes', async (_, wrong) => {
  // The failures are intended here, so their output is kept out of the test log until the mocks
  // are restored at the end.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  // The route reads this variable when a request comes, so the same store can get a bad reply
  // first and a good one later.
  let reply: object = { ...body, ...wrong };
  const { store, settle, read } = await signedIn({ [route]: () => ({ body: reply }) });
  const done = jest.fn();
  store.dispatch(fetchProfileRequested(8, false, done));
  await settle();
  expect(read(profileErrorSelector(8))).toBe(true);
  expect(read(requestingSelector(8))).toBe(false);
  expect(done).not.toHaveBeenCalled();

  // The second request also shows that a failure doesn't block another try, and that success
  // removes the error.
  reply = body;
  store.dispatch(fetchProfileRequested(8));
  await settle();
  expect(read(profileErrorSelector(8))).toBeUndefined();
  jest.restoreAllMocks();
});

// The example is asked for with the id -1 but arrives as member 20, so ids can't match the reply
// to its request. The result has to carry the mark itself, or member 8 could end up among the
// examples.
it('tells examples from members whose profile arrives meanwhile', async () => {
  const example = { ...body, profile: { ...profile, user_id: 20 } };
  const { store, settle, calls, read } = await signedIn({
    [route]: { body },
    'GET /v2/users/-1/profile': { body: example },
  });
  store.dispatch(fetchExampleUsersProfileRequested());
  store.dispatch(fetchProfileRequested(8));
  await settle();
  expect(calls[0]?.query).toEqual({ auth_token: 'T', example: '1' });
  expect(read(exampleUserProfilesSelector).map(({ userId }) => userId)).toEqual([20]);
});

it('keeps a failed recommendation open for another try, and leaves out members who can’t be drawn', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const listed = {
    user_id: 1,
    name: 'A',
    sex_enum: 'female',
    age: 20,
    prof_address: null,
    height: null,
    prof_job: null,
    online: true,
  };
  // The first request fails with 503. The second gets one complete row and an empty one, and only
  // the empty one is left out.
  const answers = [{ status: 503, body: {} }, { body: { profiles: [{ profile: listed }, {}] } }];
  const { store, settle, read } = await signedIn({
    'GET /v1/users/recommends': () => answers.shift() ?? { body: {} },
  });
  store.dispatch(recommendedTargetUsersFetchRequested(8));
  await settle();
  expect(read(recommendedTargetUsersSelector(8))).toMatchObject({
    complete: false,
    failed: true,
    error: expect.stringMatching(/^Recommended target users not fetched => .+/),
  });
  store.dispatch(recommendedTargetUsersFetchRequested(8));
  await settle();
  expect(read(recommendedTargetUsersSelector(8))).toMatchObject({ complete: true, profiles: [listed] });
  jest.restoreAllMocks();
});

// Of the three requests two reach the service: the second one for member 8 comes while the first
// is still under way. The service accepts 8 and refuses 9, so that one member's failure is seen
// not to touch the other.
it('checks two members at once, pays once for each, and tells whoever asked how it went', async () => {
  const { store, settle, callsTo, read } = await signedIn({
    // Multipart fields arrive as text, hence the comparison with '8' instead of 8.
    [safetyCheck]: ({ body: fields }) => ({
      body:
        (fields as Record<string, unknown>).target_user_id === '8'
          ? { result: true, contents: [], expire_date_at: '2026/12/31' }
          : refusal,
    }),
  });
  const told = jest.fn();
  const ask = (userId: number) =>
    store.dispatch(
      fetchSafetyCheckRequest(userId, SafetyCheckTerm.SafetyCheckThreeMonth, (succeeded) =>
        told(userId, succeeded),
      ),
    );
  ask(8);
  ask(8);
  ask(9);
  await settle();
  expect(callsTo(safetyCheck)).toHaveLength(2);
  expect(told.mock.calls).toEqual(
    expect.arrayContaining([
      [8, true],
      [9, false],
    ]),
  );
  // Passes only if neither of the two checks is still marked as under way.
  expect(read(safetyCheckRequestingSelector(8)) || read(safetyCheckRequestingSelector(9))).toBe(false);
  expect(read(profileSelector(8))?.safetyCheckReason).toBe('safety_check_three_months');
  expect(read(profileSelector(9))).toBeUndefined();
  // The reply had a status of success, so that nobody else tells of it.
  expect(showAlert).toHaveBeenCalledWith(undefined, refusal.message);
});

// Opening feedback brings the one-month term to a member who holds none, but must not shorten the
// three months of one who has them.
it.each([
  [null, 'safety_check_one_month'],
  ['safety_check_three_months', 'safety_check_three_months'],
])('with feedback, a member who held the term %s holds %s', async (held, expected) => {
  const contents = [{ title: 'T', contents: [{ id: 1, title: 'Good', content_value: 3 }], value: null }];
  const { store, settle, read } = await signedIn({
    [feedback]: { body: { result: true, contents, expire_date_at: null } },
  });
  store.dispatch(updateProfile(8, { safetyCheckReason: held }));
  store.dispatch(openFeedbackStatisticRequested(8, SafetyCheckTerm.SafetyCheckOneMonth));
  await settle();
  expect(read(profileSelector(8))?.safetyCheckReason).toBe(expected);
  expect(read(profileFeedbackStatisticSelector(8))).toEqual(contents);
});

// The reply was made before these changes and knows nothing of them, so they have to be applied
// again on top of it. Of the actions for member 9, the room must stay out of profile 8, whereas
// the free research is the viewer's own and is used up for 8 too, although the reply still says
// it's free.
it('loses nothing that was done while the profile was on its way', async () => {
  // Does nothing until the route is called and puts the promise's `resolve` here. That's why the
  // test settles once before it goes on.
  let arrive = (_: { body: object }) => {};
  const { store, settle, read } = await signedIn({
    [route]: () => new Promise((resolve) => (arrive = resolve)),
  });
  store.dispatch(fetchProfileRequested(8));
  await settle();
  store.dispatch(updateProfile(8, { hasOutgoingLike: true, roomId: 'room' }));
  store.dispatch(requestProfileMovieSucceeded(5));
  store.dispatch(updateProfile(9, { roomId: 'another room' }));
  store.dispatch(researchUserRequested(9, true));
  arrive({ body: { ...body, free_research: true, profile_movies: [movie] } });
  await settle();
  expect(read(profileSelector(8))).toMatchObject({
    name: 'Ren',
    hasOutgoingLike: true,
    roomId: 'room',
    movies: [{ id: 5, viewable: true }],
    // The free one is used up.
    isResearchFree: false,
  });
});

// The list knows only the viewer's own like. The room id in the refreshed profile shows the match,
// and the list's entry has to take it over without being fetched again.
it('tells the lists of a match that the other’s like made', async () => {
  const { store, settle, read } = await signedIn({ [route]: { body: { ...body, room_id: 'room' } } });
  store.dispatch(fetchFromYouListRequested());
  store.dispatch(fetchFromYouListSucceeded([{ userId: 8, outgoingLike: true } as RelatedMember], 10));
  store.dispatch(refreshProfileRequested(8));
  await settle();
  expect(read(fromYouListSelector)).toEqual([expect.objectContaining({ userId: 8, roomId: 'room' })]);
});

// The first press is refused: the mark goes away and no profile is fetched. The second one
// succeeds, and the profile has to be fetched again to show the medium as open.
it('opens a raw medium, and is ready for another press when that fails', async () => {
  let reply: object = refusal;
  // Answers the first request for the profile. The test can only finish if opening the medium
  // doesn't wait for that older request.
  const never = new Promise<never>(() => {});
  let arrive = (_: { body: object }) => {};
  const photoArrived = new Promise<{ body: object }>((resolve) => (arrive = resolve));
  const { store, settle, callsTo, read } = await signedIn({
    [rawMedia]: () => ({ body: reply }),
    [route]: () => (callsTo(route).length === 1 ? never : photoArrived),
  });
  const done = jest.fn();
  const open = () => store.dispatch(openRawMediaRequested(8, RawCameraType.Video, 5, done));
  open();
  await settle();
  expect(read(requestingSelector(8))).toBe(false);
  expect(callsTo(route)).toEqual([]);
  reply = { result: true, message: '' };
  // What is on its way from before would lock it again: it is asked for anew.
  store.dispatch(refreshProfileRequested(8));
  // Lets the older request go out first, so that it's really under way when the medium is opened.
  await settle();
  open();
  store.dispatch(changeLookAtMeFormVisible(8));
  await settle();
  // The service has opened the medium by now, but the mark stays until the new profile is there.
  expect(read(requestingSelector(8))).toBe(true);
  arrive({ body });
  await settle();
  expect(read(requestingSelector(8))).toBe(false);
  // Who writes a super like meanwhile goes on with it.
  expect(read((state) => state.lookAtMe.lookAtMeFormProp)).toMatchObject({ userId: 8 });
  // The second press sends the same medium again, with the id as text.
  expect(callsTo(rawMedia)[1]?.body).toEqual({ media_type: 'movie', media_id: '5' });
  expect(callsTo(route)).toHaveLength(3);
  // Two presses, one call: the refused press doesn't run the callback.
  expect(done).toHaveBeenCalledTimes(1);
});
