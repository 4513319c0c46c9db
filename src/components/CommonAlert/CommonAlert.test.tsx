/*
 * Checks when the alert is asked for and which buttons it gets, against a mocked showAlert that
 * records its calls but shows nothing. The tests read the buttons from the third argument of the
 * latest call and answer by calling a button's onPress themselves.
 */
import { act, render } from '@testing-library/react-native';

import { showAlert } from '@/platform/alert/alert';

import { CommonAlert } from './CommonAlert';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const texts = { alertHeader: 'Header', alertBody: 'Body', dismissText: 'No', confirmText: 'Yes' };
const alert = (isOpen: boolean, confirmText2?: string) => (
  <CommonAlert
    {...texts}
    isOpen={isOpen}
    onDismiss={jest.fn()}
    onConfirm={jest.fn()}
    confirmText2={confirmText2}
  />
);
const buttons = () => jest.mocked(showAlert).mock.lastCall?.[2] ?? [];

it('asks once while its flag is up, and again when the flag stays up after an answer', async () => {
  const { rerender } = await render(alert(false));
  expect(showAlert).not.toHaveBeenCalled();

  await rerender(alert(true));
  await rerender(alert(false));
  await rerender(alert(true));
  // The flag fell and rose without an answer, so the first alert still counts as open and no
  // second one is asked for.
  expect(showAlert).toHaveBeenCalledTimes(1);

  // Index 1 is "Yes"; its handler is a mock that leaves the flag up, so the alert comes back.
  await act(async () => buttons()[1]?.onPress?.());
  expect(showAlert).toHaveBeenCalledTimes(2);
});

it.each([
  [undefined, ['No', 'Yes']],
  ['', ['No', 'Yes']],
  ['Later', ['No', 'Yes', 'Later']],
])('with the second confirmation "%s" it has the buttons %j', async (confirmText2, expected) => {
  await render(alert(true, confirmText2));
  expect(buttons().map(({ text }) => text)).toEqual(expected);
});
