import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { setDontDisplayNextTime } from '@/features/firstMatch/actions';
import { RelationType } from '@/features/freeLike/records';
import { likeFailed, likeSucceeded } from '@/features/like/actions';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { Button } from './Button';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

const admirer = { userId: 7, name: 'Aoi', gender: Gender.Woman, age: 28, incomingLike: true };
const matched = { ...admirer, roomId: 'room' };

async function show(profile: typeof admirer, isSkippingMatch = false) {
  const { store, actionTypes } = testStore([]);
  store.dispatch(setDontDisplayNextTime(isSkippingMatch));
  const ui = (now: typeof admirer) => (
    <Provider store={store}>
      <Button profile={now} />
    </Provider>
  );
  const { rerender } = await render(ui(profile));
  return {
    actionTypes,
    press: () => fireEvent.press(screen.getByRole('button')),
    becomes: (now: typeof admirer) => rerender(ui(now)),
    does: (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action)),
  };
}

it('shows the match at once, and sends the like once', async () => {
  const { press, actionTypes } = await show(admirer);
  await press();
  await press();
  expect(actionTypes().filter((type) => type === 'LikeRequest')).toHaveLength(1);
  expect(jest.mocked(navigateTo).mock.calls).toEqual([
    ['Match', expect.objectContaining({ userId: 7, userName: 'Aoi', myProfileGender: Gender.Man })],
  ]);
});

it.each([
  ['opens the chat of the match', matched, likeSucceeded('room', 7), ['Chat']],
  ['stays where the like was refused', admirer, likeFailed(undefined, 7), []],
  [
    'ignores the match of whoever had the row before',
    { ...matched, userId: 8 },
    likeSucceeded('room', 7),
    [],
  ],
])('without the match screen it %s', async (_, now, end, opened) => {
  const { press, becomes, does } = await show(admirer, true);
  await press();
  expect(navigateTo).not.toHaveBeenCalled();
  await becomes(now);
  await does(end);
  expect(jest.mocked(navigateTo).mock.calls.map(([name]) => name)).toEqual(opened);
  await becomes(matched);
  expect(navigateTo).toHaveBeenCalledTimes(opened.length);
});

it('likes for free in a list of free likes', async () => {
  const { store, actionTypes } = testStore([]);
  await render(
    <Provider store={store}>
      <Button profile={admirer} freeLikeRelationType={RelationType.TodayRecommend} />
    </Provider>,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Like' }));
  expect(actionTypes()).toEqual(['FreeLikeRequest']);
  expect(screen.getByRole('button')).toBeDisabled();
});
