/*
 * Shows the chip as a live choice and in fixed states.
 */
import { useState } from 'react';

import heart from '@assets/icons/profile-detail/heart.webp';

import type { Stories } from '@/catalogue/stories';
import type { TagProps } from '@/components/Tag/Tag';

import { BorderlessTag } from './BorderlessTag';

/**
 * The props are spread last and win over the state: with `selected` given, a tap still changes the
 * state, but the chip goes on looking chosen.
 */
function Choice(props: Partial<TagProps>) {
  const [selected, setSelected] = useState(false);
  return (
    <BorderlessTag
      text="スリム・Slim"
      selected={selected}
      onPress={() => setSelected(!selected)}
      {...props}
    />
  );
}

export const stories: Stories = {
  'to choose': () => <Choice />,
  selected: () => <Choice selected />,
  'with a picture': () => <Choice image={heart} />,
  disabled: () => <Choice disabled />,
};
