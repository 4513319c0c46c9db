/*
 * Runs the outcome hook against a test store, with fake timers, and counts how often it leaves the
 * profile or turns to the next member. Each case dispatches the actions of a like, lets three
 * seconds pass and then checks the calls. What differs is whom the like was for, whether it came
 * before or after the hook was mounted, and whether something called `stayHere` in between.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { freeLikeSucceeded } from '@/features/freeLike/actions';
import { likeRequested, likeSucceeded } from '@/features/like/actions';
import { lookAtMeRequested, lookAtMeSucceeded } from '@/features/lookAtMe/actions';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { goBackFrom } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';
import { stayHere } from '@/widgets/ProfileFooter/stayHere';

import { useOutcome } from './useOutcome';

jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn(), goBackFrom: jest.fn() }));

const kinds = {
  like: [likeRequested(8), likeSucceeded(undefined, 8)],
  'super like': [lookAtMeRequested(8, 'Hi'), lookAtMeSucceeded(8)],
} as const;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['stays open after a like to somebody else', 9, 0],
  ['closes after the like to its member', 8, 1],
])('a profile among the first free likes %s', async (_, liked, times) => {
  const { store } = testStore([]);
  const params = { userId: 8, transitionSource: TransitionSource.ForceRecommend };
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  await renderHook(() => useOutcome({ params, isActive: true, onNext: jest.fn(), onLikeBegins: jest.fn() }), {
    wrapper,
  });
  // The mock is shared by the cases, so calls from an earlier one would be counted here too.
  jest.mocked(goBackFrom).mockClear();
  await act(async () => void store.dispatch(freeLikeSucceeded([liked])));
  // Longer than the 1200 ms that the hook waits before it goes back.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(goBackFrom).toHaveBeenCalledTimes(times);
});

const elsewhere = 'before the visit, in a list';
const here = 'on the profile';

it.each([
  ['like', elsewhere, 0],
  ['super like', elsewhere, 0],
  ['like', here, 1],
  ['super like', here, 1],
  ['like', 'on the profile, whose menu was opened before the answer', 0],
  ['super like', 'on the profile, whose menu was opened before the answer', 0],
] as const)('after a %s sent %s, the next member comes %i times', async (kind, where, times) => {
  const { store } = testStore([]);
  const [request, success] = kinds[kind];
  // Request and success go out in separate acts, so that a mounted hook renders the running like
  // first and notes the count of beginnings. `stayHere` between them makes that note outdated, and
  // the hook then stays.
  const send = async () => {
    await act(async () => void store.dispatch(request));
    if (where !== here) stayHere();
    await act(async () => void store.dispatch(success));
  };
  // Sent before the mount, the success is already in the store at the first render and must not
  // count as news.
  if (where === elsewhere) await send();
  const onNext = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  await renderHook(
    () => useOutcome({ params: { userId: 8 }, isActive: true, onNext, onLikeBegins: jest.fn() }),
    { wrapper },
  );
  if (where !== elsewhere) await send();
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(onNext).toHaveBeenCalledTimes(times);
});
