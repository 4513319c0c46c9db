/*
 * Follows both answers on the icon offer through to leaving the screen, for a woman and for a man.
 * The store runs without sagas, so an icon change shows only as a recorded action type. Fake
 * timers make the delay before that action visible, and the mocked navigation records how many
 * screens are popped.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Gender } from '@/api/gender';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { testStore } from '@/store/testStore';

import { CustomIconPresent } from './CustomIconPresent';

/**
 * Jest lifts mock factories above the imports and lets them refer to outer variables only if their
 * names begin with "mock".
 */
const mockLeave = jest.fn();
jest.mock('@react-navigation/native', () => ({
  StackActions: { pop: (count: number) => count },
  // Focus is lost with the first dispatch, as on a real screen that has begun to leave. The second
  // tap in the last test depends on it.
  useNavigation: () => ({ dispatch: mockLeave, isFocused: () => mockLeave.mock.calls.length === 0 }),
}));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/platform/push/push', () => ({ push: { requestPermission: jest.fn(async () => undefined) } }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function open(gender: Gender) {
  const { store, actionTypes } = testStore([]);
  store.dispatch(fetchMyProfileSuccess({ gender } as MyProfile));
  await render(
    <Provider store={store}>
      <CustomIconPresent />
    </Provider>,
  );
  return {
    press: (name: string) => fireEvent.press(screen.getByRole('button', { name })),
    // 400 ms is well past the 100 ms that the screen waits before it asks for the icon.
    passTime: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)),
    changes: () => actionTypes().filter((type) => type === 'ChangeIconRequested').length,
  };
}

// Each row holds the answer, the prompt button to press and the number of icon changes expected.
// The prompt's two buttons are spread over the rows because both must lead on in the same way.
it.each([
  ['Change my icon', 'LaterButton', 1],
  ['Keep the current icon', 'OkButton', 0],
])('asks a woman about notifications after "%s"', async (answer, prompted, changed) => {
  const { press, passTime, changes } = await open('female');
  await press(answer);
  // Still none right after the tap: the request waits for its timer, which the fake clock hasn't
  // moved yet.
  expect(changes()).toBe(0);
  await passTime(400);
  expect(changes()).toBe(changed);
  expect(mockLeave).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId(prompted));
  // The registration beneath goes as well.
  expect(mockLeave.mock.calls).toEqual([[2]]);
});

it('lets a man go on at once, and once only', async () => {
  const { press, passTime, changes } = await open('male');
  await press('Change my icon');
  await press('Change my icon');
  expect(mockLeave.mock.calls).toEqual([[2]]);
  await passTime(400);
  // Even with the time passed nothing was requested, since a man's tap leaves before any timer is
  // set.
  expect(changes()).toBe(0);
  expect(screen.queryByTestId('OkButton')).toBeNull();
});
