/*
 * Checks the pop-up sheet's buttons, its dismissal and the life of its content. The tests play the
 * part of the screen: they render the sheet with one visibility, then rerender it with another and
 * look at what is still mounted or still answers a press.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { pressBeside } from '@/testing/pressBeside';

import { BottomPopUpModule, TestId } from './BottomPopUpModule';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('closes by a tap beside it once it has risen, also without buttons', async () => {
  const cancel = jest.fn();
  await render(<BottomPopUpModule isModalVisible onCancelModalHandler={cancel} />);
  expect(screen.queryByTestId(TestId.CancelButton)).toBeNull();
  expect(screen.queryByTestId(TestId.DoneButton)).toBeNull();
  // It takes the second tap of the double one that opened the sheet.
  expect(screen.getByTestId('PressGuard')).toBeTruthy();
  await pressBeside();
  expect(cancel).toHaveBeenCalledTimes(1);
});

it('Done works only while it is enabled', async () => {
  const done = jest.fn();
  const sheet = (isEnabled: boolean) => (
    <BottomPopUpModule
      isModalVisible
      isDoneButtonVisible
      isDoneButtonEnabled={isEnabled}
      onDoneModalHandler={done}
    />
  );
  // The same sheet is rerendered, so the enabled flag is all that differs between the press that
  // is ignored and the one that counts.
  const { rerender } = await render(sheet(false));
  await fireEvent.press(screen.getByTestId(TestId.DoneButton));
  expect(done).not.toHaveBeenCalled();
  await rerender(sheet(true));
  await fireEvent.press(screen.getByTestId(TestId.DoneButton));
  expect(done).toHaveBeenCalledTimes(1);
});

it('takes no choice while it leaves', async () => {
  const choose = jest.fn();
  const sheet = (isVisible: boolean) => (
    <BottomPopUpModule isModalVisible={isVisible}>
      <Text onPress={choose}>Tokyo</Text>
    </BottomPopUpModule>
  );
  const { rerender } = await render(sheet(true));
  await fireEvent.press(screen.getByText('Tokyo'));
  await rerender(sheet(false));
  // The text is still found here, since a leaving sheet stays mounted for a while, but its press
  // must no longer arrive: the count stays at 1.
  await fireEvent.press(screen.getByText('Tokyo'));
  expect(choose).toHaveBeenCalledTimes(1);
});

it('builds its content afresh at each opening, and keeps it while it leaves', async () => {
  let openings = 0;
  const Content = ({ name }: { name: string }) => {
    // The initialiser runs once for each mount, so the number tells a new mount from a mere
    // rerender.
    const [opening] = useState(() => (openings += 1));
    return <Text>{`${name} ${opening}`}</Text>;
  };
  const sheet = (isVisible: boolean, name: string) => (
    <BottomPopUpModule isModalVisible={isVisible}>
      <Content name={name} />
    </BottomPopUpModule>
  );
  const { rerender } = await render(sheet(false, 'none'));
  // A closed sheet doesn't mount its children at all.
  expect(openings).toBe(0);
  await rerender(sheet(true, 'first'));
  expect(screen.getByText('first 1')).toBeTruthy();
  // The closing render already passes 'none', yet the sheet goes on showing what it held while it
  // was open.
  await rerender(sheet(false, 'none'));
  expect(screen.getByText('first 1')).toBeTruthy();
  await waitFor(() => expect(screen.queryByText('first 1')).toBeNull());
  // Reopened only after the old content has gone, so 'second 2' proves a new mount.
  await rerender(sheet(true, 'second'));
  expect(screen.getByText('second 2')).toBeTruthy();
});
