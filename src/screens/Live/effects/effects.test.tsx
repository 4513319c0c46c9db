/*
 * Checks what the effects are made of, how a confetti shower runs its course, and which gifts play
 * an effect. Moving is replaced by a component that draws nothing and leaves its end handler in a
 * shared list, so a test lands a piece by calling its entry. LiveEffects is replaced by its type
 * as text, which makes a playing effect findable on the screen. The timed tests run on fake timers
 * and start with an empty list.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import type { MovingProps } from '@/components/Moving/contract';
import { addCommentRequest, fetchGiftsSucceeded, joinLiveSucceeded } from '@/features/live/actions';
import type { LiveCast, LiveCastConnection } from '@/features/live/records';
import { testStore } from '@/store/testStore';
import { Layout } from '@/theme/layout';

import { GiftShow } from '../room/GiftShow';
import { LiveConfettiView } from './LiveConfettiView';
import { particlesOf } from './particles';

/** What falls, by when it was mounted: the test says when it has landed. */
const mockFalling: (() => void)[] = [];
jest.mock('@/components/Moving/Moving', () => ({
  // An entry is added again whenever onEnd changes. Confetti pieces are memoized and keep theirs,
  // so the length of the list counts the pieces mounted.
  Moving: ({ onEnd }: MovingProps) => {
    // Jest lifts this factory above the imports, so it has to fetch React itself.
    const { useEffect } = jest.requireActual<typeof import('react')>('react');
    useEffect(() => void mockFalling.push(() => onEnd?.()), [onEnd]);
    return null;
  },
}));
const mockEffect = ({ type }: { type: string }) => <Text>{type}</Text>;
// The arrow reads mockEffect only when something is drawn. The factory runs while the imports
// load, before that constant has its value.
jest.mock('./LiveEffects', () => ({ LiveEffects: (props: { type: string }) => mockEffect(props) }));
jest.mock('@/platform/settings/settings', () => ({ settings: {} }));

const { width, height } = Layout.screen;

it('lets hearts rise by their size, and keeps stars off the faces', () => {
  const hearts = particlesOf('heart');
  expect(hearts.flatMap(({ pictures }) => pictures)).toHaveLength(100);
  // A group passes only if its ten hearts share one size: hearts of size 30 must all rise by 600.
  for (const { pictures, move } of hearts) {
    const [, [, end]] = move.way as [unknown, [number, { translateY: number }]];
    expect(pictures.map(({ size }) => -20 * size)).toEqual(pictures.map(() => end.translateY));
  }
  const stars = particlesOf('star').flatMap(({ pictures }) => pictures);
  expect(stars).toHaveLength(200);
  const besideFaces = stars.filter(({ top }) => top >= 150 && top <= height - 250);
  // Without a star in this band the loop below would check nothing and still pass.
  expect(besideFaces.length).toBeGreaterThan(0);
  for (const { left, size } of besideFaces) {
    const middle = left + size / 2;
    expect(middle < 100 || middle > width - 100).toBe(true);
  }
  expect(particlesOf('of tomorrow')).toEqual([]);
});

describe('while time is told', () => {
  beforeEach(() => {
    mockFalling.length = 0;
    jest.useFakeTimers();
  });
  afterEach(() => jest.useRealTimers());
  // Runs inside act, so that what the timers set off has been rendered before the next
  // expectation.
  const pass = (ms: number) => act(async () => void jest.advanceTimersByTime(ms));

  it('rains confetti until the first piece has landed, and ends with the last one', async () => {
    const ended = jest.fn();
    await render(<LiveConfettiView onAnimationComplete={ended} />);
    // At 20 ms a piece this makes about ten; the expectation leaves some room.
    await pass(200);
    const count = mockFalling.length;
    expect(count).toBeGreaterThan(5);
    await act(async () => mockFalling[0]?.());
    await pass(200);
    expect(mockFalling).toHaveLength(count);
    expect(ended).not.toHaveBeenCalled();
    // The first has already landed, so only the others are left to end the shower.
    await act(async () => mockFalling.slice(1).forEach((land) => land()));
    expect(ended).toHaveBeenCalledTimes(1);
  });

  it('plays a gift’s effect, but neither for the wished one nor for what came before a viewer', async () => {
    const { store } = testStore([]);
    const gift = (id: number, effect: string) => ({ id, name: '', image: '', coin: 1, effect });
    store.dispatch(fetchGiftsSucceeded([gift(1, 'heart'), gift(2, 'star'), gift(3, 'balloon')]));
    const beg = { id: 1, content: '', liveCastGiftId: 3 };
    store.dispatch(joinLiveSucceeded({ beg } as LiveCast, {} as LiveCastConnection));
    const give = (id: number, liveCastGiftId: number) =>
      act(
        async () =>
          void store.dispatch(addCommentRequest({ id, commentType: 'gift', liveCastGiftId }, false)),
      );
    // Given before the show is mounted, so it is the newest comment at the start and falls into
    // the viewer's quiet first 2000 ms.
    await give(1, 1);
    await render(
      <Provider store={store}>
        <GiftShow isCaster={false} isReady />
      </Provider>,
    );
    await pass(3000);
    expect(screen.queryByText('heart')).toBeNull();
    // Gift 3 is the wished one, which gets no effect of its own.
    await give(2, 3);
    expect(screen.queryByText('balloon')).toBeNull();
    await give(3, 1);
    await give(4, 2);
    expect(
      [screen.queryAllByText('heart'), screen.queryAllByText('star')].map(({ length }) => length),
    ).toEqual([1, 1]);
    // After 6000 ms both effects are past their 5000, but old ones are dropped only when another
    // begins. Hence the fifth gift.
    await pass(6000);
    await give(5, 2);
    expect(screen.queryByText('heart')).toBeNull();
  });
});
