import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { GenreListSaga } from '@/features/genreList/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore } from '@/store/testStore';

import { GenreList } from './GenreList';

let mockIsFocused = false;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const genre = {
  id: 1,
  name: 'Coffee',
  description: '',
  image: '/1.webp',
  pickup: true,
  registered: false,
  sort_order: 1,
  male_member_count: 0,
  female_member_count: 1,
  need_points: 3,
};

it('asks again when it is opened after a failure, and not once it has its genres', async () => {
  const replies = [{ status: 500, body: {} }, { body: { pick_up_genre: [{ genre }], genre: [{ genre }] } }];
  const { store, callsTo, settle } = testStore([GenreListSaga], {
    'GET /v1/users/genres': () => replies.shift()!,
  });
  store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  const tab = () => (
    <Provider store={store}>
      <GenreList />
    </Provider>
  );
  await render(tab());
  await act(settle);
  for (mockIsFocused of [true, false, true]) {
    await screen.rerender(tab());
    await act(settle);
  }
  expect(callsTo('GET /v1/users/genres')).toHaveLength(2);
  expect(screen.getAllByLabelText('Coffee, 3pt to open a member').length).toBeGreaterThan(0);
});
