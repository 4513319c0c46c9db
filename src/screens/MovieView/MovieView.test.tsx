/*
 * Drives the movie player, and the strip that leads to it, through a real store with the profile
 * movie saga and canned replies. The video is replaced by a text that says whether it plays or
 * holds and which file, so the tests can read the player's state from the screen. Paying is
 * followed from the alert over the chosen button to the request, and settle must run before the
 * outcome is checked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { UnknownAction } from 'redux';

import { Gender } from '@/api/gender';
import { callsReset, callSucceeded } from '@/features/calls/actions';
import type { Calls } from '@/features/calls/records';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { changeLookAtMeFormVisible } from '@/features/lookAtMe/actions';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { ProfileMovieSaga } from '@/features/profileMovie/saga';
import {
  profileMovieGalleryFetchRequested,
  profileMovieGalleryFetchSucceeded,
  updateProfileMovieGalleryParams,
} from '@/features/profileMovies/actions';
import type { ProfileMovieGalleryRecord } from '@/features/profileMovies/records';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';
import { ProfileMoviesView } from '@/widgets/ProfileMovies/ProfileMoviesView';

import { MovieView } from './MovieView';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn(), openAnother: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Always in focus, so what holds the movie in these tests is never the screen losing focus.
  useIsFocused: () => true,
  useNavigation: () => ({}),
}));
jest.mock('@/components/Video/Video', () => ({
  // Pressing the text stands for the movie reaching its end.
  Video: ({ uri, paused, onEnd }: { uri?: string; paused?: boolean; onEnd: () => void }) => (
    <MockText onPress={onEnd}>{`${paused ? 'holds' : 'plays'} ${uri}`}</MockText>
  ),
}));
jest.mock('@/components/List/List', () => ({
  // Draws all rows at once, with no layout needed, so each movie of the strip can be found.
  List: ({ data, renderItem }: { data: { id: number }[]; renderItem: (row: object) => React.ReactNode }) =>
    data.map((item) => <MockView key={item.id}>{renderItem({ item })}</MockView>),
}));
/**
 * Declared after the mocks that use it, which works because those components run only at render
 * time. The "Mock" prefix lets the lifted factories refer to it.
 */
const { Text: MockText, View: MockView } = jest.requireActual('react-native');

/** The second and third show the same woman. */
const movie = (id: number, viewable: boolean) =>
  ({
    id,
    viewable,
    canWatchMoviesForFree: false,
    profile: { userId: id === 1 ? 11 : 12, name: `Member ${id}`, gender: Gender.Woman, age: 20 + id },
    movie: { wasAccepted: `/${id}.mp4`, wasAcceptedThumbnail: `/${id}.jpg` },
  }) as unknown as ProfileMovieGalleryRecord;
/**
 * Movie 1 is open and 2 to 4 are locked. Those three share user 12, so a step between them changes
 * the movie but not the member.
 */
const gallery = [movie(1, true), movie(2, false), movie(3, false), movie(4, false)];
/**
 * A reply for each movie's own path that lets the payment succeed.
 */
const paid: Replies = Object.fromEntries(
  gallery.map(({ id }) => [`GET /v1/profile_movies/${id}`, { body: { result: true } }]),
);

/**
 * Login, profile and gallery are put in the store before rendering, so the player finds its movie
 * at once. By default the member is a man without gold, and a test overrides that through me. The
 * settle handed back is wrapped in act, so updates caused by replies reach the screen.
 */
async function open(replies: Replies, me: Partial<MyProfile>, content: React.ReactElement) {
  const service = testStore([ProfileMovieSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(fetchMyProfileSuccess({ userId: 7, gender: Gender.Man, ...me } as MyProfile));
  service.store.dispatch(profileMovieGalleryFetchRequested());
  service.store.dispatch(profileMovieGalleryFetchSucceeded(gallery, 1, 20, 4));
  await render(
    <Provider store={service.store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        {content}
      </SafeAreaInsetsContext>
    </Provider>,
  );
  return { ...service, settle: () => act(service.settle) };
}
const player = (id: number) => <MovieView route={{ params: { id } } as never} />;

/**
 * Presses a button of the latest alert by its text. If no alert or no such button exists, nothing
 * happens, and the expectations that follow have to notice.
 */
const answer = (text: string) =>
  act(() => {
    const [, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
    buttons?.find((button) => button.text === text)?.onPress?.();
  });
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

// Call counts start from zero in each test, which the exact numbers below rely on.
beforeEach(() => jest.clearAllMocks());

it('asks before each locked movie, and goes past two of the same member', async () => {
  const { settle, calls } = await open(paid, {}, player(1));
  expect(screen.queryByRole('button', { name: 'Previous video' })).toBeNull();
  // A movie that has ended leads on by itself.
  await fireEvent.press(screen.getByText('plays /1.mp4'));
  // The ended movie now holds. Ending again while the question is open must not ask a second time.
  await fireEvent.press(screen.getByText('holds /1.mp4'));
  expect(showAlert).toHaveBeenCalledTimes(1);
  // Nothing is requested before the member has answered.
  expect(calls).toEqual([]);
  await answer('Watch');
  await settle();
  await press('Next video');
  await answer('Watch');
  await settle();
  await press('Next video');
  await answer('Watch');
  await settle();
  expect(screen.getByText('plays /4.mp4')).toBeTruthy();
  // The fourth is the last movie, so no arrow leads further, just as the first had none leading
  // back.
  expect(screen.queryByRole('button', { name: 'Next video' })).toBeNull();
  // What is paid for stays open.
  await press('Previous video');
  expect(screen.getByText('plays /3.mp4')).toBeTruthy();
  // One question each for movies 2, 3 and 4, and none for going back to 3.
  expect(showAlert).toHaveBeenCalledTimes(3);
});

it('stays where it is when the points don’t reach', async () => {
  const refusal = { body: { result: false, message: 'No points' } };
  const { settle } = await open({ 'GET /v1/profile_movies/2': refusal }, {}, player(1));
  await press('Next video');
  await answer('Watch');
  await settle();
  // The refusal comes as a second alert, without a title and with the service's own message.
  expect(showAlert).toHaveBeenLastCalledWith(undefined, 'No points');
  expect(screen.getByText('plays /1.mp4')).toBeTruthy();
});

it('holds the movie under a form and a call, and takes no step while one is being paid for', async () => {
  // Replaced by the promise's resolver once the request is made, so the test decides when the
  // reply comes.
  let refuse = (_: { body: object }) => {};
  const { store, settle } = await open(
    { 'GET /v1/profile_movies/2': () => new Promise((done) => (refuse = done)) },
    {},
    player(1),
  );
  const tell = (action: UnknownAction) => act(async () => void store.dispatch(action));
  // The form is opened for member 11, whom movie 1 shows. Calling the action without an ID closes
  // it again.
  await tell(changeLookAtMeFormVisible(11));
  expect(screen.getByText('holds /1.mp4')).toBeTruthy();
  await tell(changeLookAtMeFormVisible());
  expect(screen.getByText('plays /1.mp4')).toBeTruthy();
  await tell(callSucceeded({} as Calls));
  expect(screen.getByText('holds /1.mp4')).toBeTruthy();
  // The call has to end first, or the movie would still be held in the steps that follow.
  await tell(callsReset());

  await press('Next video');
  await answer('Watch');
  // The reply is still pending after this, so the movie goes on playing while the payment is open.
  await settle();
  await fireEvent.press(screen.getByText('plays /1.mp4'));
  // The end of the movie would normally ask about the next one. The count stays at one because a
  // payment is under way.
  expect(showAlert).toHaveBeenCalledTimes(1);
  refuse({ body: { result: false, message: 'No points' } });
  await settle();
  // Whoever buys it on a profile instead comes back to the movie that they left.
  await tell(updateProfileMovieGalleryParams(2, { viewable: true }));
  expect(screen.getByText('plays /1.mp4')).toBeTruthy();
});

it('lets gold members watch without a question', async () => {
  const { calls } = await open(paid, { goldChargingMember: true }, player(1));
  await press('Next video');
  expect(screen.getByText('plays /2.mp4')).toBeTruthy();
  expect(showAlert).not.toHaveBeenCalled();
  // The request for the movie is still made. Gold skips the question only.
  expect(calls).toHaveLength(1);
});

it('opens from the strip only the movie that was paid for', async () => {
  const { settle } = await open(paid, {}, <ProfileMoviesView />);
  // The strip names movies by age, which is 20 plus the ID, so 22 is movie 2 and 23 is movie 3.
  await press(/Video, 22/);
  await answer('Close');
  await press(/Video, 23/);
  expect(navigateTo).not.toHaveBeenCalled();
  await answer('Watch');
  await settle();
  // Comparing the whole call list proves that movie 3 was opened once and that the declined movie
  // 2 never was.
  expect(jest.mocked(navigateTo).mock.calls).toEqual([['MovieView', { id: 3 }]]);
});
