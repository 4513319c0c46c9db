/*
 * Drives the editor's actions through a signed-in store and checks the requests, the state left
 * behind and the alerts. Each test gives signedIn its scripted routes, whose value is a reply or a
 * function asked at each request, then dispatches and awaits settle before it looks. Signing in
 * fetches the own profile once, so the first scripted profile is the one held before the change,
 * and the answers after it decide what the editor finds when it looks again.
 */
import { showAlert } from '@/platform/alert/alert';
import { ownMovie, ownPicture, reviewedText } from '@/testing/ownProfile';
import { done, later, own, profile, signedIn, update } from '@/testing/profileEditor';

import {
  deleteAllImages,
  deleteProfileImage,
  deleteProfileMovie,
  doneProfileSelector,
  fetchMyProfileRequested,
  updateBirthday,
  updateProfile,
  updateProfileImageRole,
  uploadProfileImage,
  uploadProfileMovie,
} from './actions';
import { SelectProfileItemType as Item } from './records';
import { areMediaKnownSelector, isChangeUnseenSelector } from './selectors';

// Tests below count these calls from zero, so they rely on mocks being cleared between tests.
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
// Joins the pieces into plain text, so that a test can match an upload's whole body. The await
// matters, since the text is complete only once the pieces have been taken.
jest.mock('@/platform/largeBody/largeBody', () => ({
  async buildBody(pieces: (take: (piece: string) => void) => Promise<void>) {
    let text = '';
    await pieces((piece) => void (text += piece));
    return { data: { text }, release: () => undefined };
  },
}));
jest.mock('@/platform/marketing/marketing', () => ({ marketing: { identify: jest.fn() } }));

const refusal = { body: { result: false, message: 'Too dark', error_code: 1 } };

// Each row gives an action, the end of its path and the body expected. Months count from 0, so
// Date(1996, 1, 29) is 29 February at local midnight; formatting it in UTC would give the 28th
// east of Greenwich. Ids 3 and 7 go out joined as '3,7', and places and roles as strings.
it.each([
  [
    'a birthday, as the member’s own day',
    updateBirthday(new Date(1996, 1, 29)),
    'birthday/update',
    { birthday: '1996-02-29', edit_type: 'update' },
  ],
  ['a text as typed', updateProfile('comment', ' a '), 'update', { comment: ' a ', edit_type: 'update' }],
  [
    'several choices',
    doneProfileSelector(
      [3, 7].map((id) => ({ id, name: '' })),
      Item.Personality,
    ),
    'update',
    { personality_list: '3,7', edit_type: 'update' },
  ],
  [
    'who sees a picture',
    updateProfileImageRole(2, 2),
    'images/update_role',
    { target_sort_order: '2', target_role: '2' },
  ],
  ['a new picture', uploadProfileImage('data:'), 'images/create', { image: 'data:' }],
  [
    'the unedited picture in place of the last',
    uploadProfileImage('data:', 0, '', true),
    'images/update',
    { image: 'data:', target_sort_order: '0', is_raw: '1' },
  ],
  [
    'a picture to delete',
    deleteProfileImage(0, '', true),
    'images/delete',
    { target_sort_order: '0', is_raw: '1' },
  ],
  ['that all pictures go', deleteAllImages(), 'images/delete_all', { auth_token: 'T' }],
])('sends %s, and looks at the profile again', async (_, action, path, body) => {
  const route = `POST /v1/users/me/profile/${path}`;
  const { store, callsTo, settle, state } = await signedIn({ [route]: done });
  store.dispatch(action);
  // Checked before settle, because the flag has to rise with the dispatch itself and not with the
  // answer.
  expect(state().updateRequesting).toBe(true);
  await settle();
  expect(callsTo(route).map((call) => call.body)).toEqual([body]);
  expect(callsTo(own)).toHaveLength(2);
  expect(state()).toMatchObject({ updateRequesting: false, updateComplete: false, uploadingText: undefined });
});

describe('a movie', () => {
  const file = {
    mime: 'video/mp4',
    size: 1,
    read: async (take: (piece: string) => unknown) => void (await take('AAAA')),
  };

  it.each([
    [
      'is replaced',
      uploadProfileMovie(file, 8),
      'update',
      /"target_sort_order"\s+1\s.*"movie"\s+data:video\/mp4;base64,AAAA\s/s,
    ],
    ['is deleted', deleteProfileMovie(8), 'delete', { target_sort_order: '1' }],
  ])('%s where it stands now, whatever another phone has changed', async (_, action, path, body) => {
    const route = `POST /v1/users/me/profile/movies/${path}`;
    // The route reads this same array at each fetch, so changing it in place plays the other
    // phone.
    const held = [ownMovie(7), ownMovie(8)];
    const { store, settle, callsTo } = await signedIn({
      [own]: () => profile({}, { profile_movies: held }),
      [route]: done,
    });
    // Makes the list 9, 6 (blanked), 8. A blanked movie takes no place, so 8 stands at 1 among
    // those that count, not at its index 2.
    held.splice(0, 1, ownMovie(9), ownMovie(6, 'blanked'));
    store.dispatch(action);
    await settle();
    const sent = callsTo(route).map((call) => call.body);
    expect(sent).toEqual([body instanceof RegExp ? { text: expect.stringMatching(body) } : body]);
    // Now movie 8 is gone, so the same action must send nothing: the count of requests stays at 1
    // and the member is told instead.
    held.pop();
    store.dispatch(action);
    await settle();
    expect(callsTo(route)).toHaveLength(1);
    expect(showAlert).toHaveBeenLastCalledWith(undefined, expect.stringContaining('already been deleted'));
  });
});

it('tells only the editor that sent it of a success, and members of a refusal', async () => {
  const replies = [refusal, done];
  const { store, settle, state } = await signedIn({ [update]: () => replies.shift()! });
  const [first, second] = [jest.fn(), jest.fn()];
  store.dispatch(updateProfile('name', 'Ao', first));
  await settle();
  expect(showAlert).toHaveBeenLastCalledWith(undefined, 'Too dark');
  expect(state().updateRequesting).toBe(false);
  store.dispatch(updateProfile('name', 'Aoi', second));
  await settle();
  // The refused change's callback must stay silent even when the later one succeeds.
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
});

describe('looks for the change itself when its answer was lost', () => {
  const rejected = { ...reviewedText('', 'rejected'), was_rejected: 'Hello' };
  const picture = ownPicture(0, { approvable_status: 'pending' });
  const withPictures = (...profile_images: object[]) => profile({}, { profile_images });
  const areas = [3, 7].map((id) => ({ id, name: `Area ${id}` }));
  const movie = { mime: 'video/mp4', size: 1, read: async () => {} };
  const movies = (...profile_movies: object[]) => profile({}, { profile_movies });

  // Each row gives a change, the profile found afterwards and whether the change is in it. A break
  // sent as \n matches one kept as \r\n, but a blank line inside the text counts. Areas match in
  // any order, yet all must be there. A review that ended meanwhile proves nothing: picture 0
  // losing its pending status is no new picture, while another id or address is.
  it.each([
    ['a text', updateProfile('tweet', 'New\nline'), profile({ tweet: reviewedText('New\r\nline') }), true],
    ['a text', updateProfile('tweet', 'New'), profile({ tweet: rejected }), false],
    ['a blank line', updateProfile('tweet', 'A\n\nB'), profile({ tweet: reviewedText('A\nB') }), false],
    ['areas', doneProfileSelector(areas, Item.DateArea), profile({ date_area: 'Area 7,Area 3' }), true],
    ['areas', doneProfileSelector(areas, Item.DateArea), profile({ date_area: 'Area 7' }), false],
    [
      'a height',
      doneProfileSelector([{ id: 9, name: '165cm' }], Item.Height),
      profile({ height: 165 }),
      true,
    ],
    ['a birthday', updateBirthday(new Date(1996, 1, 29)), profile({ birthday: '1996-02-29' }), true],
    ['who sees a picture', updateProfileImageRole(0, 2), withPictures(ownPicture(0)), false],
    [
      'who sees a picture',
      updateProfileImageRole(0, 2),
      withPictures({ ...picture, image_role: 'matching_user_only' }),
      true,
    ],
    ['a picture', uploadProfileImage('data:'), withPictures(ownPicture(0)), false],
    ['a picture', uploadProfileImage('data:'), withPictures(picture, ownPicture(1)), true],
    [
      'a newer picture',
      uploadProfileImage('data:', 0),
      withPictures({ ...picture, image: reviewedText('new.jpg') }),
      true,
    ],
    ['the end of a picture', deleteProfileImage(0), withPictures(ownPicture(0)), false],
    ['the end of a picture', deleteProfileImage(0), withPictures(), true],
    ['a movie', uploadProfileMovie(movie), movies(ownMovie(7)), false],
    ['a movie', uploadProfileMovie(movie), movies(ownMovie(7), ownMovie(8)), true],
  ])('%s', async (_, action, held, isThere) => {
    // Goes to the sign-in; each later fetch gets the row's profile. Being pending, these files can
    // change by review alone.
    const answers = [profile({}, { profile_images: [picture], profile_movies: [ownMovie(7, 'pending')] })];
    // A gateway timeout leaves open whether the service carried out the change.
    const lost = { status: 504, body: '' };
    const paths = ['update', 'birthday/update', 'images/update_role', 'images/create', 'images/update'];
    const { store, settle, calls } = await signedIn({
      ...Object.fromEntries(
        [...paths, 'images/delete', 'movies/create'].map((path) => [
          `POST /v1/users/me/profile/${path}`,
          lost,
        ]),
      ),
      [own]: () => answers.shift() ?? held,
    });
    store.dispatch(action);
    await settle();
    // The change must not be sent a second time, as the first may have worked.
    expect(calls.filter(({ route }) => route.startsWith('POST'))).toHaveLength(1);
    expect(jest.mocked(showAlert).mock.calls).toHaveLength(isThere ? 0 : 1);
  });
});

it('says once that nothing works while the service is down', async () => {
  const down = { status: 503, body: '' };
  // Signing in still works; after that both the upload and the look at the profile fail, yet that
  // makes one alert, not two.
  const answers = [profile()];
  const { store, settle } = await signedIn({
    [own]: () => answers.shift() ?? down,
    'POST /v1/users/me/profile/images/create': down,
  });
  store.dispatch(uploadProfileImage('data:'));
  await settle();
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('lets a change run to its end, whatever is fetched meanwhile, and then the next one', async () => {
  const slow = later();
  const replies = [slow.waiting, done];
  const { store, settle, callsTo, state } = await signedIn({ [update]: () => replies.shift()! });
  store.dispatch(updateProfile('name', 'Ao'));
  store.dispatch(updateProfile('dream', 'Fly'));
  store.dispatch(fetchMyProfileRequested());
  await settle();
  // The second change waits its turn, and the fetch requested in between must not cancel the
  // first.
  expect(callsTo(update)).toHaveLength(1);
  expect(state().updateRequesting).toBe(true);
  slow.answer(done);
  await settle();
  expect(callsTo(update).map(({ body }) => body)).toMatchObject([{ name: 'Ao' }, { dream: 'Fly' }]);
  expect(state().updateRequesting).toBe(false);
});

it('shows a deletion that worked, though the profile doesn’t come back, and knows no places any more', async () => {
  const failure = { status: 500, body: '' };
  // Pictures 0 and 1 come with the sign-in; the next two fetches fail, and those after get a
  // default profile.
  const answers = [profile({}, { profile_images: [ownPicture(0), ownPicture(1)] }), failure, failure];
  const { store, settle, state } = await signedIn({
    [own]: () => answers.shift() ?? profile(),
    'POST /v1/users/me/profile/images/delete': done,
  });
  expect(areMediaKnownSelector(store.getState())).toBe(true);
  store.dispatch(deleteProfileImage(1));
  await settle();
  // Picture 1 can only have been taken out locally, since no fetch has succeeded since.
  expect(state().profile?.profileImages?.map(({ sortOrder }) => sortOrder)).toEqual([0]);
  expect(isChangeUnseenSelector(store.getState())).toBe(true);
  expect(showAlert).not.toHaveBeenCalled();
  // Places may have moved with the deletion, so they count as unknown until a fetch succeeds.
  expect(areMediaKnownSelector(store.getState())).toBe(false);
  store.dispatch(fetchMyProfileRequested());
  await settle();
  expect(areMediaKnownSelector(store.getState())).toBe(true);
});

// The saved value must take the profile's own form: a single choice its name, the height the
// number 171 out of '171cm', days a list even with one choice.
it.each([
  [doneProfileSelector([{ id: 1, name: '大阪府' }], Item.LivesIn), { profAddress: '大阪府' }],
  [doneProfileSelector([{ id: 1, name: '171cm' }], Item.Height), { height: 171 }],
  [doneProfileSelector([{ id: 1, name: 'Mon' }], Item.DateConvenientDay), { profDateConvenientDay: ['Mon'] }],
  [updateProfile('name', 'Ao'), { name: 'Ao' }],
  [updateBirthday(new Date(1996, 1, 29)), { birthday: '1996-02-29' }],
])('shows what was saved, though the profile doesn’t come back: %j', async (action, held) => {
  // Only the sign-in gets a profile, so what the state shows afterwards must come from the change
  // itself.
  const answers = [profile()];
  const { store, settle, state } = await signedIn({
    [own]: () => answers.shift() ?? { status: 500, body: '' },
    [update]: done,
    'POST /v1/users/me/profile/birthday/update': done,
  });
  store.dispatch(action);
  await settle();
  expect(state().profile).toMatchObject(held);
});
