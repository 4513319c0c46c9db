/*
 * Checks that the button ignores a tap made just after the screen regains focus and works again a
 * little later. Focus is a mocked return value, switched between two renders of the same tree, and
 * fake timers carry the test past the pause.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { ConfirmPhoneNumber } from './ConfirmPhoneNumber';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
// The stubbed useFocusEffect never runs its callback, so the reset on focus plays no part here.
jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn(), useFocusEffect: jest.fn() }));

it('isn’t opened again by the second tap of the one that ended the change', async () => {
  jest.useFakeTimers();
  const { store } = testStore([]);
  const client = () => (
    <Provider store={store}>
      <ConfirmPhoneNumber />
    </Provider>
  );
  const tap = () => fireEvent.press(screen.getByRole('button'));
  jest.mocked(useIsFocused).mockReturnValue(false);
  await render(client());
  // The change from false to true has to happen within one mounted screen, hence a rerender and
  // not a second render.
  jest.mocked(useIsFocused).mockReturnValue(true);
  await screen.rerender(client());
  await tap();
  expect(navigateTo).not.toHaveBeenCalled();
  // Advancing inside act lets the state change made by the timer reach the button's handler before
  // the next tap.
  await act(() => jest.advanceTimersByTimeAsync(300));
  await tap();
  expect(navigateTo).toHaveBeenCalledWith('InputPhoneNumber');
  jest.useRealTimers();
});
