/*
 * Presses a gift twice within one opening, then closes and reopens the sheet, to show that the
 * limit of one gift belongs to the opening and not to the sheet's whole life.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { testStore } from '@/store/testStore';

import { GiftSheet } from './GiftSheet';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('takes one gift at each opening, however often it is pressed before it closes', async () => {
  const { store } = testStore([]);
  const choose = jest.fn();
  const sheet = (isVisible: boolean) => (
    <Provider store={store}>
      <GiftSheet
        isVisible={isVisible}
        name="Gifts"
        gifts={[{ id: 3, name: 'Rose', image: '', coin: 100 }]}
        onChoose={choose}
      />
    </Provider>
  );
  const { rerender } = await render(sheet(true));
  // The second of faked time lets the sheet finish opening or closing, so that its content is
  // built anew.
  const show = async (isVisible: boolean) => {
    await rerender(sheet(isVisible));
    await act(() => jest.advanceTimersByTimeAsync(1000));
  };
  const press = () => fireEvent.press(screen.getByLabelText('Rose, 100'));
  // The sheet may end in the midst of a gift, and nobody pays a price out of sight.
  expect(screen.getByLabelText('Rose, 100').children.at(0)).toHaveTextContent('100');
  // No time passes between these two presses, just as in a double tap.
  await press();
  await press();
  expect(choose).toHaveBeenCalledTimes(1);
  await show(false);
  await show(true);
  await press();
  expect(choose).toHaveBeenCalledTimes(2);
});
