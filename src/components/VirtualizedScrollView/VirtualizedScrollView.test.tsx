/*
 * Checks that one pull reaches the listeners of the mounted parts, that a part can show the
 * spinner, and that a control from outside replaces the built-in one. No gesture is played: the
 * tests call the handlers found in the props of the refresh control.
 */
import { act, render, screen } from '@testing-library/react-native';
import { use, useEffect } from 'react';
import { RefreshControl, Text } from 'react-native';

import { VirtualizedScrollView, VirtualizedScrollViewContext } from './VirtualizedScrollView';

const mounted = jest.fn();

function Part({ name, onRefresh }: { name: string; onRefresh: () => void }) {
  const { addOnRefreshListener, setRefreshing } = use(VirtualizedScrollViewContext);
  // The empty dependencies make this count mounts, not renders.
  useEffect(() => mounted(), []);
  useEffect(() => addOnRefreshListener?.(onRefresh), [addOnRefreshListener, onRefresh]);
  // Gives the test a way to call `setRefreshing` from inside a part.
  return <Text onPress={() => setRefreshing?.(true)}>{name}</Text>;
}

const control = () => screen.getByTestId('list').props.refreshControl.props;

it('refreshes all its parts with one pull, and shows when one of them is at it', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const view = (name: string, parts: (typeof first)[]) => (
    <VirtualizedScrollView testID="list">
      {parts.map((onRefresh, index) => (
        <Part key={index} name={name + index} onRefresh={onRefresh} />
      ))}
    </VirtualizedScrollView>
  );
  const { rerender } = await render(view('old', [first, second]));
  await act(async () => control().onRefresh());
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  // The pull itself doesn't turn the spinner on; that is left to the parts.
  expect(control().refreshing).toBe(false);

  await rerender(view('new', [first]));
  await act(async () => control().onRefresh());
  // The first part heard both pulls, the second only the one before it was unmounted and its
  // listener removed.
  expect([first, second].map(({ mock }) => mock.calls.length)).toEqual([2, 1]);
  await act(async () => screen.getByText('new0').props.onPress());
  // Two mounts came from the first render; the part that stayed kept its key and only got a new
  // name.
  expect(control().refreshing).toBe(true);
  // New children take their place without being made anew.
  expect(mounted).toHaveBeenCalledTimes(2);
});

it('leaves the pull to a control that the screen brings', async () => {
  const onRefresh = jest.fn();
  await render(
    <VirtualizedScrollView testID="list" refreshControl={<RefreshControl refreshing onRefresh={onRefresh} />}>
      <Part name="part" onRefresh={jest.fn()} />
    </VirtualizedScrollView>,
  );
  // The built-in control would start with `refreshing` false, so true proves that the given one is
  // in use.
  expect(control()).toMatchObject({ refreshing: true, onRefresh });
});
