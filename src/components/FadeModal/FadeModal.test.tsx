/*
 * Checks how modals inside OneAtATime take turns, and how useHoldingTurns keeps them back. Time is
 * faked, so the tests look at the screen both before a modal has had time to go and after.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { FadeModal } from './FadeModal';
import { OneAtATime, useHoldingTurns } from '@/components/Overlay/OneAtATime';

/**
 * The async act lets effects and the updates that the timers set off settle before the test goes
 * on.
 */
const passTime = () => act(async () => jest.advanceTimersByTime(1000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('opens one of several at a time, the next once the last has gone', async () => {
  const hidden = jest.fn();
  const modals = (wanted: string) => (
    <OneAtATime>
      {['update', 'invitation', 'present'].map((name) => (
        <FadeModal key={name} name={name} isVisible={wanted.includes(name)} onHidden={() => hidden(name)}>
          <Text>{name}</Text>
        </FadeModal>
      ))}
    </OneAtATime>
  );
  // A modal wants to be seen when its name occurs in the string, so the invitation is alone in
  // asking first and has the turn before the others come.
  const { rerender } = await render(modals('invitation'));
  const shown = () => screen.queryAllByText(/./).map((element) => element.props.children as string);
  await passTime();
  await rerender(modals('update invitation present'));
  await passTime();
  expect(shown()).toEqual(['invitation']);

  // The invitation is no longer wanted but hasn't gone yet, so it keeps its turn. Only after time
  // has passed is onHidden called, and the update follows.
  await rerender(modals('update present'));
  expect(shown()).toEqual(['invitation']);
  await passTime();
  expect(hidden.mock.calls).toEqual([['invitation']]);
  expect(shown()).toEqual(['update']);

  // Whoever no longer wants to be seen is passed over without a trace.
  await rerender(modals('update'));
  // The present gave up its place while still waiting, so nothing follows the update, and its
  // onHidden isn't called because it was never shown.
  await rerender(modals(''));
  await passTime();
  expect(shown()).toEqual([]);
  expect(hidden.mock.calls).toEqual([['invitation'], ['update']]);
});

it('what comes unasked makes way for a call, and is there again after it', async () => {
  function Screen({ isCalling }: { isCalling: boolean }) {
    useHoldingTurns(isCalling);
    return (
      <OneAtATime>
        <FadeModal name="present" isVisible>
          <Text>present</Text>
        </FadeModal>
      </OneAtATime>
    );
  }
  const { rerender } = await render(<Screen isCalling={false} />);
  // isVisible stays true throughout, so it is the hold alone that makes the modal go and its end
  // that brings it back.
  for (const isCalling of [false, true, false]) {
    await rerender(<Screen isCalling={isCalling} />);
    await passTime();
    expect(screen.queryAllByText('present')).toHaveLength(isCalling ? 0 : 1);
  }
});
