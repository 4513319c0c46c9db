/*
 * Checks what the button hands to the action sheet, and when it opens none. The sheet is mocked,
 * so the tests read its arguments and call its two callbacks themselves, as a member's choice
 * would.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { showActionSheet } from '@/platform/actionSheet/actionSheet';

import { ButtonColorType } from './buttonColorType';
import { MenuButton } from './MenuButton';

jest.mock('@/platform/actionSheet/actionSheet', () => ({ showActionSheet: jest.fn() }));

const press = () => fireEvent.press(screen.getByRole('button'));

// The sheet knows actions by their index alone, so 1 must lead back to Report.
it('opens its actions in a sheet; leaving the sheet without a choice cancels', async () => {
  const [report, cancel] = [jest.fn(), jest.fn()];
  const actions = [
    { name: 'Memo', onPress: jest.fn() },
    { name: 'Report', onPress: report, buttonColorType: ButtonColorType.Red },
    { name: 'Block', onPress: jest.fn(), buttonColorType: ButtonColorType.Red },
    { name: 'Cancel', onPress: cancel },
  ];
  await render(<MenuButton actions={actions} />);
  await press();
  const [sheet, onSelect, onDismiss] = jest.mocked(showActionSheet).mock.lastCall ?? [];
  // Two actions are red, at 1 and 2, but the sheet is given one index: that of the first. The
  // cancel index is 3, the last.
  expect(sheet).toEqual({
    options: ['Memo', 'Report', 'Block', 'Cancel'],
    cancelButtonIndex: 3,
    destructiveButtonIndex: 1,
  });
  onSelect?.(1);
  expect(report).toHaveBeenCalledTimes(1);
  // Leaving the sheet passes no index, yet it runs the cancel action.
  onDismiss?.();
  expect(cancel).toHaveBeenCalledTimes(1);
});

// The last value is how often openMainMenu is told: a menu open already still hears of the press,
// a disabled button passes nothing on.
it.each([
  ['open already', { isMainMenuOpened: true }, 1],
  ['disabled', { disabled: true }, 0],
])('opens no sheet while it is %s', async (_, props, told) => {
  const openMainMenu = jest.fn();
  await render(
    <MenuButton actions={[{ name: 'Cancel', onPress: jest.fn() }]} openMainMenu={openMainMenu} {...props} />,
  );
  await press();
  expect(openMainMenu).toHaveBeenCalledTimes(told);
  // The mock is shared with the test above, which does open a sheet, so this relies on its calls
  // being cleared between tests.
  expect(showActionSheet).not.toHaveBeenCalled();
});
