import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';

import { TopBanner } from './TopBanner';

/**
 * The name has to begin with `mock`: Jest hoists the factory below and lets it refer only to outer
 * variables named so.
 */
const mockSlide: { name?: string; end: () => void } = { end: () => undefined };
jest.mock('@/components/createStatelessAnimatableComponent/createStatelessAnimatableComponent', () => ({
  createStatelessAnimatableComponent:
    (View: ComponentType) =>
    ({ animation, onAnimationEnd, ...view }: { animation: string; onAnimationEnd: () => void }) => {
      // Overwritten on each render, because the end callback closes over whether the banner is
      // leaving.
      Object.assign(mockSlide, { name: animation, end: onAnimationEnd });
      return <View {...view} />;
    },
}));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0 }) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(async () => void jest.advanceTimersByTime(ms));
const endSlide = () => act(async () => mockSlide.end());
/**
 * The guard blocks presses by being there.
 */
const takesPresses = () => screen.queryByTestId('PressGuard') === null;

async function open() {
  const banner = (news?: string) => <TopBanner news={news}>{(name) => <Text>{name}</Text>}</TopBanner>;
  const { rerender } = await render(banner('Aoi'));
  return (news?: string) => rerender(banner(news));
}

it('takes no press while it slides, but at once when other news replaces what it tells', async () => {
  const tell = await open();
  await pass(900);
  expect(takesPresses()).toBe(false);
  await endSlide();
  expect(takesPresses()).toBe(true);
  await tell('Mio');
  expect(takesPresses()).toBe(true);

  await tell();
  await pass(500);
  expect([mockSlide.name, takesPresses()]).toEqual(['slideOutUp', false]);
  // It turns round before it is out of sight.
  await tell('Rin');
  await pass(900);
  // The slide up never ended, so the banner was still mounted and just changed direction.
  expect([mockSlide.name, takesPresses()]).toEqual(['slideInDown', false]);
  await endSlide();
  expect(takesPresses()).toBe(true);
});

it('lets a moment pass where nothing moves', async () => {
  await open();
  await endSlide();
  // The slide ended with no time gone by, and the guard still holds.
  expect(takesPresses()).toBe(false);
  await pass(500);
  expect(takesPresses()).toBe(true);
});
