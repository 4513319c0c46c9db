import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { testStore } from '@/store/testStore';

import { unlimitedFreeLikeRequestSucceeded } from './actions';
import { calcTimerText } from './calcTimerText';
import { restoredUnlimitedFreeLike } from './reducer';
import { remainingSecSelector } from './selectors';
import { useReminingCountDown } from './useReminingCountDown';

it.each([
  [5, '00:05'],
  [65, '01:05'],
  [3599, '59:59'],
  [6000, '100:00'],
])('%i seconds read %s', (seconds, text) => {
  expect(calcTimerText(seconds)).toBe(text);
});

describe('the countdown', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it('changes the store once a second, catches up after a sleep, and stops by itself', async () => {
    const { store } = testStore([]);
    const wrapper = ({ children }: { children: React.ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    );
    await renderHook(useReminingCountDown, { wrapper });
    const left = () => remainingSecSelector(store.getState());
    const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

    await act(async () => void store.dispatch(unlimitedFreeLikeRequestSucceeded(true, 60)));
    expect(left()).toBe(60);
    const seen = new Set<unknown>();
    const stop = store.subscribe(() => seen.add(store.getState().unlimitedFreeLike));
    await pass(3000);
    stop();
    expect(left()).toBe(57);
    expect(seen.size).toBe(3);

    jest.setSystemTime(Date.now() + 56_000);
    await pass(250);
    expect(left()).toBe(0);
    await pass(250);
    expect(jest.getTimerCount()).toBe(0);
  });
});

it('went on while the client was closed', () => {
  const kept = (endTime: number) =>
    restoredUnlimitedFreeLike({ status: true, endTime, remainingSec: 0, requesting: false, failed: false });
  expect(kept(Date.now() + 90_500).remainingSec).toBe(90);
  expect(kept(Date.now() - 5000).remainingSec).toBe(0);
});
