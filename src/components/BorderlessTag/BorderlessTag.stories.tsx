import { useState } from 'react';

import heart from '@assets/icons/profile-detail/heart.webp';

import type { Stories } from '@/catalogue/stories';

import { BorderlessTag, type BorderlessTagProps } from './BorderlessTag';

function Choice(props: Partial<BorderlessTagProps>) {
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
