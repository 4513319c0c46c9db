/*
 * Shows a circle that plays whichever named animation is pressed, with one button for each entry
 * of `animations`, so that a new entry appears without a change here.
 */
import { useState } from 'react';

import type { Stories } from '@/catalogue/stories';
import { Circle } from '@/components/Circle/Circle';
import { TextButton } from '@/components/TextButton/TextButton';

import { animations, type AnimationName } from './animations';
import { createStatelessAnimatableComponent } from './createStatelessAnimatableComponent';

const AnimatedCircle = createStatelessAnimatableComponent(Circle);

function Player() {
  // Pressing the name that is already set changes no state, so that animation doesn't play again
  // until another has been chosen.
  const [animation, play] = useState<AnimationName>('bounceIn');
  return (
    <>
      <AnimatedCircle animation={animation} size={60} />
      {(Object.keys(animations) as AnimationName[]).map((name) => (
        <TextButton key={name} text={name} onPress={() => play(name)} />
      ))}
    </>
  );
}

export const stories: Stories = { 'By name': Player };
