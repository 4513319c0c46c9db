import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { callSucceeded } from '@/features/calls/actions';
import type { Calls } from '@/features/calls/records';
import { GenreDetailSaga } from '@/features/genreDetail/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { fetchMeetUpYourOwnPostReceived } from '@/features/meetUp/ownPost/actions';
import type { MeetUpRecord } from '@/features/meetUp/records';
import { fetchProfileFailed, fetchProfileSucceeded } from '@/features/profileDetail/actions';
import type { Profile } from '@/features/profileDetail/records';
import { TestId } from '@/features/profileDetail/testId';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { ProfileMovieSaga } from '@/features/profileMovie/saga';
import { showAlert } from '@/platform/alert/alert';
import type { ProfileDetailParams } from '@/routes/params';
import { testStore, type Replies } from '@/store/testStore';

import { ProfilePage } from './ProfilePage';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({}),
}));
jest.mock('@/components/Video/Video', () => ({
  Video: ({ uri }: { uri?: string }) => <MockText>{`plays ${uri}`}</MockText>,
}));
const mockRoom = jest.fn();
jest.mock('@/realtime/useWebSocket', () => ({ useWebSocket: (...heard: unknown[]) => mockRoom(...heard) }));
const { Text: MockText } = jest.requireActual('react-native');

const photo = (uri: string, imageRole: string, main = false) => ({
  key: uri,
  imageUrl: { uri },
  main,
  imageRole,
  sortOrder: 0,
});

const ren = {
  userId: 8,
  name: 'Ren',
  gender: Gender.Woman,
  images: [photo('/1.jpg', 'show_public', true), photo('/2.jpg', 'matching_user_only')],
  movies: [{ id: 5, viewable: false, movie: { value: '/5.mp4', valueThumbnail: '/5.jpg' } }],
  genre: [{ id: 3, name: 'Tea', image: '/tea.jpg', need_points: 300, opened: false }],
} as unknown as Profile;

async function open(replies: Replies = {}, params: ProfileDetailParams = { userId: 8 }) {
  const service = testStore([ProfileMovieSaga, GenreDetailSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(fetchMyProfileSuccess({ userId: 7, gender: Gender.Man } as MyProfile));
  service.store.dispatch(fetchProfileSucceeded(ren));
  await render(
    <Provider store={service.store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <ProfilePage params={params} isInFront onTurnTo={jest.fn()} onPinchChange={jest.fn()} />
      </SafeAreaInsetsContext>
    </Provider>,
  );
  return { ...service, settle: () => act(service.settle) };
}

const answer = (text: string) =>
  act(() => {
    const [, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
    buttons?.find((button) => button.text === text)?.onPress?.();
  });

const movie = 'GET /v1/profile_movies/5';

beforeEach(() => jest.mocked(showAlert).mockClear());

it('looks again who has liked back when the service tells of a like, or was out of hearing', async () => {
  const { actionTypes } = await open();
  const before = actionTypes().length;
  const [, { onMessage, onJoined }] = mockRoom.mock.lastCall;
  await act(() => {
    onMessage({ newVisitor: 3 });
    onJoined(false);
  });
  expect(actionTypes().slice(before)).toEqual([]);
  await act(() => {
    onMessage({ newRelation: 1 });
    onJoined(true);
  });
  expect(actionTypes().slice(before)).toEqual(['FetchProfileRequest', 'FetchProfileRequest']);
});

it('plays a locked movie after a yes, once it is paid for', async () => {
  let pay = (_: { body: object }) => {};
  const { store, settle, calls, callsTo } = await open({
    [movie]: () => new Promise((done) => (pay = done)),
  });
  await fireEvent.press(screen.getByRole('button', { name: 'Video, locked' }));
  expect(calls).toEqual([]);
  await answer('Watch');
  await settle();
  expect(callsTo(movie)[0]?.query.view_type).toBe('profile');
  // The movie is on its way: nothing of it is given away before.
  expect(screen.getByText('plays undefined')).toBeTruthy();
  pay({ body: { result: true } });
  await settle();
  expect(screen.getByText('plays /5.mp4')).toBeTruthy();
  // A call can be neither seen nor answered below it.
  await act(async () => void store.dispatch(callSucceeded({} as Calls)));
  await waitFor(() => expect(screen.queryByText(/plays/)).toBeNull());
});

it('plays nothing when the points don’t reach', async () => {
  const { settle } = await open({ [movie]: { body: { result: false, message: 'No points' } } });
  await fireEvent.press(screen.getByRole('button', { name: 'Video, locked' }));
  await answer('Watch');
  await settle();
  expect(showAlert).toHaveBeenLastCalledWith(undefined, 'No points');
  await waitFor(() => expect(screen.queryByText(/plays/)).toBeNull());
  expect(screen.getByRole('button', { name: 'Video, locked' })).toBeTruthy();
});

it('says for whom a photo is kept', async () => {
  await open();
  await fireEvent.press(screen.getByRole('button', { name: 'Photo 3, locked' }));
  expect(showAlert).toHaveBeenCalledWith(
    'This photo is not open yet',
    'You can see it once you match.',
    expect.anything(),
    expect.anything(),
  );
});

it('keeps a raw photo covered until the service has opened it, wherever it is shown', async () => {
  const { store } = await open();
  const withRaw = (isRawMediaOpened: boolean) => ({
    ...ren,
    hasOutgoingLike: true,
    rawImages: [{ ...photo('/raw.jpg', 'show_public'), isRawMediaOpened, rawMediaId: 4 }],
  });
  await act(async () => void store.dispatch(fetchProfileSucceeded(withRaw(false) as unknown as Profile)));
  await fireEvent.press(screen.getByRole('button', { name: 'Photo 2, locked' }));
  // A photo that is kept for matches explains itself, and uncovers nothing.
  await fireEvent.press(screen.getByRole('button', { name: 'Photo 4, locked' }));
  expect(screen.getByText('See the photo')).toBeTruthy();
  const shown = () => JSON.stringify(screen.getByTestId(TestId.MainProfileImage).toJSON());
  expect(shown()).toContain('/raw.jpg');
  // Nor is it seen below the next photo while that is on its way.
  await fireEvent.press(screen.getByRole('button', { name: 'Photo 1' }));
  expect(shown()).not.toContain('/raw.jpg');
  await fireEvent.press(screen.getByRole('button', { name: 'Photo 2, locked' }));
  // The form for a super like shows her face, without any cover.
  await fireEvent.press(screen.getByLabelText('Look at me'));
  expect(store.getState().lookAtMe.lookAtMeFormProp?.profileImage).toEqual({ uri: '/1.jpg' });

  await act(async () => void store.dispatch(fetchProfileSucceeded(withRaw(true) as unknown as Profile)));
  expect(screen.queryByText('See the photo')).toBeNull();
  expect(shown()).toContain('/raw.jpg');
  // The first photo is there already, and nothing stays over it.
  await fireEvent.press(screen.getByRole('button', { name: 'Photo 1' }));
  expect(shown()).not.toContain('/raw.jpg');
});

it('opens a tag for the points that it names', async () => {
  const tag = 'POST /v1/users/tag_open_histories';
  const { settle, callsTo } = await open({ [tag]: { body: { result: true } } });
  expect(screen.queryByText('Tea')).toBeNull();
  await fireEvent.press(screen.getByText(/300pt/));
  await settle();
  expect(callsTo(tag)[0]?.body).toEqual({ target_user_id: '8', target_genre_id: '3' });
  expect(screen.getByText('Tea')).toBeTruthy();
});

it('offers to load a profile again that didn’t come', async () => {
  const { store } = await open();
  await act(() => {
    store.dispatch({ type: 'ResetProfile', userId: 8 });
    store.dispatch(fetchProfileFailed(8, { result: false, message: 'She has left', errorCode: 3 }));
  });
  expect(screen.getByText('She has left')).toBeTruthy();
  // Nothing lies over it on a small phone.
  expect(screen.queryByLabelText('Direct message')).toBeNull();
  await fireEvent.press(screen.getByText('Try again'));
  expect(store.getState().profileDetail[8]?.requesting).toBe(true);
});

it('shows the member’s own post on the own profile, whoever’s post led there, and only while there is one', async () => {
  const { store } = await open({}, { userId: 7, transitionSource: TransitionSource.MeetUp });
  const tell = (post: Partial<MeetUpRecord> | null) =>
    act(async () => void store.dispatch(fetchMeetUpYourOwnPostReceived(post as MeetUpRecord | null)));
  expect(screen.queryByText('Edit')).toBeNull();
  await tell({ description: 'Tea at mine?', areas: [] });
  expect(screen.getByText('Tea at mine?')).toBeTruthy();
  expect(screen.getByText('Edit')).toBeTruthy();
  await tell(null);
  expect(screen.queryByText('Tea at mine?')).toBeNull();
  expect(screen.queryByText('Edit')).toBeNull();
});
