import { fireEvent, render } from '@testing-library/react';

import { theme } from '@/theme/theme';

import { ProfileImage } from './ProfileImage';

const ground = ({ container }: ReturnType<typeof render>) =>
  getComputedStyle(container.querySelector('img')!.parentElement!).backgroundColor;

it('leaves an empty frame where a picture never comes, and awaits the next one again', () => {
  const view = render(<ProfileImage imageUrl={{ uri: 'https://pictures.example/1.jpg' }} />);
  const awaited = ground(view);
  expect(awaited).toBe(theme.colors.lightGray.rgba(1).replace('rgba', 'rgb').replace(', 1)', ')'));
  fireEvent.error(view.container.querySelector('img')!);
  expect(ground(view)).toBe('rgba(0, 0, 0, 0)');
  view.rerender(<ProfileImage imageUrl={{ uri: 'https://pictures.example/2.jpg' }} />);
  expect(ground(view)).toBe(awaited);
});
