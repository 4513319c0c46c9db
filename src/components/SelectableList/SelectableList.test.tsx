/*
 * Renders the whole list and taps its rows, to check what is reported at the limit and in which
 * form a search filter gets a single choice.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { announce } from '@/platform/announce/announce';

import { SelectableListDataType } from './options';
import { SelectableList } from './SelectableList';

// Jest lifts this above the imports, so the notice gets the mock as well.
jest.mock('@/platform/announce/announce', () => ({ announce: jest.fn() }));

/**
 * Ids 1 to 3 are ticked and 4 is not: just at a limit of 3.
 */
const options = [1, 2, 3, 4].map((id) => ({ id, name: `Option ${id}`, isSelected: id < 4 }));

it('at its limit a further row says so for three seconds; ticked rows can still be unticked', async () => {
  // Must come before the tap, or the notice would start a real timer that cannot be advanced
  // below.
  jest.useFakeTimers();
  const report = jest.fn();
  await render(
    <SelectableList
      selectableListDataType={SelectableListDataType.MeetUpPost}
      data={options}
      onValueChange={report}
      selectableMaxCount={3}
    />,
  );
  await fireEvent.press(screen.getByText('Option 4'));
  expect(report).not.toHaveBeenCalled();
  expect(screen.getByText('You can select up to 3')).toBeTruthy();
  expect(announce).toHaveBeenCalledWith('You can select up to 3');
  // The timer changes state, hence `act`.
  await act(() => jest.advanceTimersByTime(3000));
  expect(screen.queryByText('You can select up to 3')).toBeNull();

  await fireEvent.press(screen.getByText('Option 2'));
  expect(report).toHaveBeenCalledWith(options[1]);
  jest.useRealTimers();
});

it('reports a single choice in the form of search filters, then closes', async () => {
  // Both callbacks write to one array, so the comparison at the end also proves their order: the
  // report first, then the closing.
  const calls: unknown[][] = [];
  await render(
    <SelectableList
      selectableListDataType={SelectableListDataType.SearchFilter}
      componentId="prefecture"
      data={options}
      isSingleOption
      onValueChange={(...report) => calls.push(report)}
      onDoneModalHandler={() => calls.push(['closed'])}
    />,
  );
  await fireEvent.press(screen.getByText('Option 4'));
  expect(calls).toEqual([['prefecture', 4, 'Option 4', true], ['closed']]);
});
