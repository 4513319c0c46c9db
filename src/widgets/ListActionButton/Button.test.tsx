import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { sendDirectMessageRequested, sendDirectMessageSucceeded } from '@/features/directMessage/actions';
import { setDontDisplayNextTime } from '@/features/firstMatch/actions';
import { RelationType } from '@/features/freeLike/records';
import { likeSucceeded } from '@/features/like/actions';
import { LikeSaga } from '@/features/like/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { navigateTo } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import { testStore } from '@/store/testStore';

import { Button } from './Button';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/routes/navigationRef', () => ({ navigationRef: { getCurrentRoute: jest.fn() } }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const admirer = {
  userId: 7,
  uniqueKey: 'key of 7',
  name: 'Aoi',
  gender: Gender.Woman,
  age: 28,
  incomingLike: true,
};
const done = { result: true, message: '' };

/** Likes back in a list, on the screen "likes". The service answers when it is told to. */
async function likeBack(isSkippingMatch = false) {
  let answer = (_: { status?: number; body: object }) => {};
  const { store, callsTo, settle } = testStore([LikeSaga], {
    'POST /v2/users/outcomming/relations/create': () => new Promise((resolve) => (answer = resolve)),
  });
  store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  store.dispatch(setDontDisplayNextTime(isSkippingMatch));
  // To somebody else, whose profile was left before the answer.
  store.dispatch(sendDirectMessageRequested(8));
  store.dispatch(sendDirectMessageSucceeded('other room', 8));
  await render(
    <Provider store={store}>
      <Button profile={admirer} />
    </Provider>,
  );
  const press = () => fireEvent.press(screen.getByRole('button'));
  await press();
  await press();
  await act(settle);
  expect(callsTo('POST /v2/users/outcomming/relations/create')).toHaveLength(1);
  expect(navigateTo).not.toHaveBeenCalled();
  return (reply: Parameters<typeof answer>[0]) => act(async () => (answer(reply), settle()));
}

beforeEach(() => jest.mocked(navigationRef.getCurrentRoute).mockReturnValue({ key: 'likes', name: '' }));

it.each([
  ['celebrates the match once the service says so', false, { ...done, room_id: 'room' }, ['Match']],
  ['opens the chat for those who want to see no more of that', true, { ...done, room_id: 'room' }, ['Chat']],
  ['stays where the like was refused', false, { result: false, message: 'No', error_code: 1 }, []],
  ['stays where it made no match', false, done, []],
])('liking back %s', async (_, isSkippingMatch, body, opened) => {
  const answer = await likeBack(isSkippingMatch);
  await answer({ body });
  const screens = jest.mocked(navigateTo).mock.calls;
  expect(screens.map(([name]) => name)).toEqual(opened);
  if (opened.length > 0)
    expect(screens[0]?.[1]).toMatchObject({
      userId: 7,
      uniqueKey: 'key of 7',
      userName: 'Aoi',
      roomId: 'room',
      ...(opened[0] === 'Match' && { isDirectMatched: false }),
    });
});

it('calls nobody away who has gone on before the answer', async () => {
  const answer = await likeBack();
  jest.mocked(navigationRef.getCurrentRoute).mockReturnValue({ key: 'profile', name: '' });
  await answer({ body: { ...done, room_id: 'room' } });
  expect(navigateTo).not.toHaveBeenCalled();
});

it('opens no form of a paid like at the second press of a double one', async () => {
  jest.useFakeTimers();
  const { store, actionTypes } = testStore([]);
  const row = (outgoingLike: boolean) => (
    <Provider store={store}>
      <Button profile={{ ...admirer, incomingLike: false, outgoingLike }} />
    </Provider>
  );
  await render(row(false));
  const press = () => fireEvent.press(screen.getByRole('button'));
  await press();
  await act(async () => void store.dispatch(likeSucceeded()));
  await screen.rerender(row(true));
  await press();
  const before = actionTypes();
  jest.advanceTimersByTime(500);
  await press();
  expect(before).toEqual(['LikeRequest', 'LikeSuccess']);
  expect(actionTypes().slice(before.length)).toContain('ChangeLookAtMeFormVisible');
  jest.useRealTimers();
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
