/*
 * Checks the picker with wheels in a dialog: turning them changes nothing for the caller until the
 * confirm button is pressed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { DateTimePicker } from './DateTimePicker';

// A plain string as the default export renders as an element of that type, which the test can then
// find and send events to.
jest.mock('@react-native-community/datetimepicker', () => ({ __esModule: true, default: 'Wheels' }));

it('takes the date on which the wheels stand only when the member confirms it', async () => {
  const [onConfirm, onCancel] = [jest.fn(), jest.fn()];
  const texts = { headerTextIOS: 'Birthday', confirmTextIOS: 'Take it' };
  await render(
    <DateTimePicker
      isVisible
      date={new Date(1996, 1, 29)}
      {...texts}
      onConfirm={onConfirm}
      onCancel={onCancel}
    />,
  );
  const [wheels] = screen.container.queryAll(({ type }) => type === 'Wheels');
  await fireEvent(wheels!, 'valueChange', {}, new Date(1990, 0, 1));
  // The turned date is so far held by the picker alone.
  expect(onConfirm).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Take it'));
  expect(onConfirm).toHaveBeenCalledWith(new Date(1990, 0, 1));
  expect(onCancel).not.toHaveBeenCalled();
});
