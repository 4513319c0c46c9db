/*
 * Draws an animatable `View` and moves fake time forward to see its style before, during and after
 * a run. The cases cover named animations, frames with a delay, and style numbers that glide.
 */
import { act, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { createStatelessAnimatableComponent } from './createStatelessAnimatableComponent';

const AnimatableView = createStatelessAnimatableComponent(View);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The asynchronous `act` lets effects and state changes settle after the timers have fired, so
 * that the next line sees the finished style.
 */
const pass = (milliseconds: number) => act(async () => void jest.advanceTimersByTime(milliseconds));

it('plays an animation once, and anew when its name changes', async () => {
  const ended = jest.fn();
  const view = (animation: 'fadeIn' | 'fadeOut') => (
    <AnimatableView testID="box" animation={animation} duration={400} onAnimationEnd={ended} />
  );
  const { rerender } = await render(view('fadeIn'));
  expect(screen.getByTestId('box')).toHaveStyle({ opacity: 0 });
  await pass(500);
  expect(screen.getByTestId('box')).toHaveStyle({ opacity: 1 });
  // The same name gives the same frames, so this drawing must not start a second run: `ended`
  // stays at one call although another 500 ms pass.
  await rerender(view('fadeIn'));
  await pass(500);
  expect(ended).toHaveBeenCalledTimes(1);

  await rerender(view('fadeOut'));
  // A new animation gets a new progress value at 0, and the first frame of `fadeOut` is fully
  // opaque.
  expect(screen.getByTestId('box')).toHaveStyle({ opacity: 1 });
  await pass(500);
  expect(screen.getByTestId('box')).toHaveStyle({ opacity: 0 });
  expect(ended).toHaveBeenCalledTimes(2);
});

it('follows frames, after its delay', async () => {
  const frames = { 0: { translateX: 0 }, 0.5: { translateX: 80 }, 1: { translateX: 100 } };
  await render(
    <AnimatableView testID="box" animation={frames} delay={300} duration={1000} easing="linear" />,
  );
  // 10 ms short of the delay: the first frame already applies, but nothing moves yet.
  await pass(290);
  expect(screen.getByTestId('box')).toHaveStyle({ transform: [{ translateX: 0 }] });
  await pass(2000);
  expect(screen.getByTestId('box')).toHaveStyle({ transform: [{ translateX: 100 }] });
});

it('lets a number of its style glide to the new value', async () => {
  const view = (opacity: number) => (
    <AnimatableView testID="box" transition={['opacity']} style={{ opacity }} />
  );
  const { rerender } = await render(view(0));
  await rerender(view(1));
  // The new target starts a glide from the old value rather than a jump; it takes 200 ms, well
  // within the 500 that follow.
  expect(screen.getByTestId('box')).toHaveStyle({ opacity: 0 });
  await pass(500);
  expect(screen.getByTestId('box')).toHaveStyle({ opacity: 1 });
});
