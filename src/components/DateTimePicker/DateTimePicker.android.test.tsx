/*
 * Checks the Android side of the date picker against a mocked system dialog: when it opens, and
 * that its callbacks reach the caller.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { render } from '@testing-library/react-native';

import { DateTimePicker } from './DateTimePicker';

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}));

const birthday = new Date(1996, 1, 29);

it('opens the system’s own dialog once, and hands on what it says', async () => {
  const [onConfirm, onCancel] = [jest.fn(), jest.fn()];
  const picker = (isVisible: boolean) => (
    <DateTimePicker
      isVisible={isVisible}
      date={birthday}
      // A new one at each drawing, as screens pass it.
      maximumDate={new Date()}
      onConfirm={onConfirm}
      onCancel={onCancel}
    />
  );
  const { rerender } = await render(picker(false));
  expect(DateTimePickerAndroid.open).not.toHaveBeenCalled();
  await rerender(picker(true));
  // Only maximumDate differs from the drawing before, so a second call of open would show that the
  // effect depends on more than isVisible.
  await rerender(picker(true));
  expect(DateTimePickerAndroid.open).toHaveBeenCalledTimes(1);

  // The options of the last call carry the callbacks; calling them plays the part of the member in
  // the dialog.
  const dialog = jest.mocked(DateTimePickerAndroid.open).mock.lastCall?.[0];
  expect(dialog?.value).toBe(birthday);
  dialog?.onValueChange?.({ nativeEvent: { timestamp: 0, utcOffset: 0 } }, new Date(1990, 0, 1));
  expect(onConfirm).toHaveBeenCalledWith(new Date(1990, 0, 1));
  dialog?.onDismiss?.();
  expect(onCancel).toHaveBeenCalledTimes(1);
});
