import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { changeLookAtMeFormVisible, lookAtMeSucceeded } from '@/features/lookAtMe/actions';
import { visibleSelector } from '@/features/lookAtMe/selectors';
import { updateProfile } from '@/features/profileDetail/actions';
import { TestId } from '@/features/profileDetail/testId';
import { showAlert } from '@/platform/alert/alert';
import { testStore } from '@/store/testStore';

import { LookAtMeForm } from './LookAtMeForm';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
const mockRoom = jest.fn();
jest.mock('@/realtime/useWebSocket', () => ({ useWebSocket: (...heard: unknown[]) => mockRoom(...heard) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('keeps what was typed for whom it was typed', async () => {
  const { store, actionTypes } = testStore([]);
  await render(
    <Provider store={store}>
      <LookAtMeForm />
    </Provider>,
  );
  const open = async (userId?: number) => {
    await act(async () => void store.dispatch(changeLookAtMeFormVisible(userId)));
    await act(async () => jest.advanceTimersByTime(1000));
  };
  const field = () => screen.getByTestId(TestId.LookAtMeFromInput);
  await open(7);
  await fireEvent.changeText(field(), 'Hello Ren');
  await open();
  for (const userId of [8, 8]) {
    await open(userId);
    expect(field().props.value).toBe('');
    await open();
  }
  await open(7);
  expect(field().props.value).toBe('Hello Ren');

  // The answer comes before the form has left.
  await fireEvent.changeText(field(), 'Hello again');
  await fireEvent.press(screen.getByTestId(TestId.LookAtMeFromSubmitButton));
  await act(async () => void store.dispatch(lookAtMeSucceeded(7)));
  await act(async () => jest.advanceTimersByTime(1000));
  await open(7);
  expect(field().props.value).toBe('');

  // Ren likes back, and the service tells no more than that somebody did: nobody pays for a super like any more.
  const before = actionTypes().length;
  const [, { onMessage }] = mockRoom.mock.lastCall;
  await act(() => {
    onMessage({ newVisitor: 3 });
    onMessage({ newRelation: 1 });
  });
  expect(actionTypes().slice(before)).toEqual(['FetchProfileRequest']);
  await act(async () => void store.dispatch(updateProfile(7, { roomId: 'room' })));
  expect(visibleSelector(store.getState())).toBe(false);
  expect(showAlert).toHaveBeenCalledTimes(1);
});
