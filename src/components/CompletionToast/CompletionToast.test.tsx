/*
 * Counts the toast's completion calls on fake timers: one after it has faded in and out, none if
 * it was unmounted early or stays.
 */
import { act, render } from '@testing-library/react-native';

import { CompletionToast } from './CompletionToast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

it('tells once, when it has faded in and out again', async () => {
  const done = jest.fn();
  await render(<CompletionToast icon={1} message="Saved" onCompletion={done} />);
  expect(done).not.toHaveBeenCalled();
  // Well past the two fades of 1000 ms each, so that a second call would be counted too.
  await pass(10_000);
  expect(done).toHaveBeenCalledTimes(1);
});

it('tells nothing after it was taken away, or when it stays', async () => {
  const done = jest.fn();
  const { unmount } = await render(<CompletionToast icon={1} message="Saved" onCompletion={done} />);
  await unmount();
  // Shares its callback with the unmounted toast, so one check covers both.
  await render(<CompletionToast icon={1} message="Saved" withAnimation={false} onCompletion={done} />);
  await pass(10_000);
  expect(done).not.toHaveBeenCalled();
});
