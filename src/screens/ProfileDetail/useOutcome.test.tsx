import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { likeRequested, likeSucceeded } from '@/features/like/actions';
import { lookAtMeRequested, lookAtMeSucceeded } from '@/features/lookAtMe/actions';
import { testStore } from '@/store/testStore';

import { useOutcome } from './useOutcome';

jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));

const kinds = {
  like: [likeRequested(8), likeSucceeded(undefined, 8)],
  'super like': [lookAtMeRequested(8, 'Hi'), lookAtMeSucceeded(8)],
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['like', 'before the visit, in a list', false],
  ['super like', 'before the visit, in a list', false],
  ['like', 'on the profile', true],
  ['super like', 'on the profile', true],
] as const)('a %s sent %s leads on to the next member: %s', async (kind, _, leadsOn) => {
  const { store } = testStore([]);
  const send = () => kinds[kind].forEach((action) => store.dispatch(action));
  if (!leadsOn) send();
  const onNext = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  await renderHook(
    () => useOutcome({ params: { userId: 8 }, isActive: true, onNext, onLikeBegins: jest.fn() }),
    { wrapper },
  );
  if (leadsOn) await act(async () => send());
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(onNext).toHaveBeenCalledTimes(Number(leadsOn));
});
