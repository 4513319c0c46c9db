import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RowsAreRead } from '@/components/List/steady';
import { dailyPickupSaga } from '@/features/dailyPickup/saga';
import { ErrorInterceptorSaga } from '@/features/errorInterceptor/saga';
import { foregroundValidateFailed } from '@/features/foregroundValidation/actions';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import {
  profileMovieGalleryFetchFailed,
  profileMovieGalleryFetchRequested,
} from '@/features/profileMovies/actions';
import { ProfileMovieGallerySaga } from '@/features/profileMovies/saga';
import { UnlimitedFreeLikeSaga } from '@/features/unlimitedFreeLike/saga';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';
import { DailyPickupShowButton } from '@/widgets/DailyPickup/DailyPickupShowButton';
import { ProfileMoviesView } from '@/widgets/ProfileMovies/ProfileMoviesView';

import { useFreeLikeTime } from './useFreeLikeTime';

const mockHome = { isInFront: true };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => mockHome.isInFront,
  useFocusEffect(effect: () => void) {
    const { isInFront } = mockHome;
    mockUseEffect(() => (isInFront ? effect() : undefined), [effect, isInFront]);
  },
}));
const { useEffect: mockUseEffect } = jest.requireActual<typeof import('react')>('react');
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const PickupButton = () => <DailyPickupShowButton isFrontUsersList />;
function FreeLikeTime() {
  useFreeLikeTime();
  return null;
}
const busy = { status: 503, body: '' };

it.each([
  [
    'the day’s pickup',
    PickupButton,
    'GET /v1/users/daily_pickup/show_button_status',
    { result: true, message: '', daily_pickup_show_button_type: 'green' },
  ],
  [
    'the time of free likes',
    FreeLikeTime,
    'GET /v1/users/unlimited_free_relation',
    { result: true, status: true, remaining_sec: 1800 },
  ],
  [
    'members’ movies',
    ProfileMoviesView,
    'GET /v1/profile_movies',
    { profile_movies: [], loaded_page_index: 1, loaded_page_count: 10 },
  ],
])('asks for %s at each visit until it is known, and never twice at once', async (_, Part, route, known) => {
  const replies: Replies = { [route]: busy };
  const workflows = [ErrorInterceptorSaga, dailyPickupSaga, UnlimitedFreeLikeSaga, ProfileMovieGallerySaga];
  const { store, callsTo } = testStore(workflows, replies);
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(foregroundValidateFailed());
  const home = () => (
    <Provider store={store}>
      <Part />
    </Provider>
  );
  const { rerender } = await render(home());
  const pass = () => act(() => jest.advanceTimersByTimeAsync(500));
  await pass();
  const visit = async () => {
    for (const isInFront of [false, true]) {
      mockHome.isInFront = isInFront;
      await rerender(home());
      await pass();
    }
    return callsTo(route).length;
  };
  expect(callsTo(route)).toHaveLength(1);
  let answer = (_reply: typeof busy) => {};
  replies[route] = new Promise<typeof busy>((resolve) => (answer = resolve));
  expect(await visit()).toBe(2);
  expect(await visit()).toBe(2);
  answer(busy);
  await pass();
  replies[route] = { body: known };
  expect(await visit()).toBe(3);
  expect(await visit()).toBe(3);
  expect(showAlert).not.toHaveBeenCalled();
});

it('keeps the room of movies that couldn’t be had, so that the next visit moves no members', async () => {
  const { store } = testStore([]);
  store.dispatch(profileMovieGalleryFetchRequested());
  store.dispatch(profileMovieGalleryFetchFailed());
  const home = (isInFront: boolean) => {
    mockHome.isInFront = isInFront;
    return (
      <Provider store={store}>
        <RowsAreRead value={isInFront}>
          <ProfileMoviesView />
        </RowsAreRead>
      </Provider>
    );
  };
  const { rerender } = await render(home(false));
  await rerender(home(true));
  const movies = { name: t('searchResult.SearchByMovie') };
  expect(screen.getByRole('header', movies)).toBeOnTheScreen();
});
