/*
 * Checks that general alerts go off and on with the focus of the screen. Each step sets the mocked
 * focus, renders again and reads the result from a test store through the selector.
 */
import { useIsFocused } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { areAlertsTurnedOnSelector } from '@/features/errorInterceptor/selectors';
import { testStore } from '@/store/testStore';

import { useDisableHTTPErrorAlerts } from './useDisableHTTPErrorAlerts';

// In front by default, so the very first render already turns the alerts off.
jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn(() => true) }));

it('keeps general error alerts away only while the screen is in front', async () => {
  const { store } = testStore([]);
  const areOn = () => areAlertsTurnedOnSelector(store.getState());
  const { rerender, unmount } = await renderHook(() => useDisableHTTPErrorAlerts(), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(areOn()).toBe(false);
  jest.mocked(useIsFocused).mockReturnValue(false);
  // The mock tells nobody of its new value; the hook reads it only when it renders again.
  await rerender(undefined);
  expect(areOn()).toBe(true);
  jest.mocked(useIsFocused).mockReturnValue(true);
  await rerender(undefined);
  expect(areOn()).toBe(false);
  // In a browser a screen may go without losing the focus first.
  await unmount();
  expect(areOn()).toBe(true);
});
