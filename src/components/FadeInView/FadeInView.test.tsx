/*
 * Counts the calls of Animated.timing to tell how often the fade has started.
 */
import { render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';

import { FadeInView } from './FadeInView';

it('plays at first and whenever it is told to, and rests in between', async () => {
  const play = jest.spyOn(Animated, 'timing');
  const plays = async (playsAgain: boolean) => {
    await screen.rerender(<FadeInView playsAgain={playsAgain} />);
    return play.mock.calls.length;
  };
  await render(<FadeInView playsAgain />);
  // Mounting plays once, false only rests, and turning true again plays a second time. Another
  // true adds nothing, as the effect depends on playsAgain alone.
  expect([play.mock.calls.length, await plays(false), await plays(true), await plays(true)]).toEqual([
    1, 1, 2, 2,
  ]);
});
