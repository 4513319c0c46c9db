import { act, fireEvent, render } from '@testing-library/react';

import { ProfileImage } from './ProfileImage';

jest.mock('@/components/DefaultAvatar/getDefaultAvatarIcon', () => ({
  getDefaultAvatarIcon: () => 'https://client.example/avatar.webp',
}));

const uri = 'https://pictures.example/1.jpg';
const online = (isOnline: boolean) => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  act(() => void window.dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
};

it('shows the avatar for a picture that never comes, and tries again once the connection is back', () => {
  const { container } = render(<ProfileImage imageUrl={{ uri }} />);
  const src = () => container.querySelector('img')?.src;
  expect(src()).toBe(uri);
  fireEvent.error(container.querySelector('img')!);
  expect(src()).not.toBe(uri);
  // Nor does the avatar come: each would have the other one tried again without end.
  fireEvent.error(container.querySelector('img')!);
  expect(src()).not.toBe(uri);
  online(true);
  expect(src()).not.toBe(uri);
  online(false);
  online(true);
  expect(src()).toBe(uri);
});

it('tries the next picture of a row that is used again', () => {
  const view = render(<ProfileImage imageUrl={{ uri }} />);
  fireEvent.error(view.container.querySelector('img')!);
  view.rerender(<ProfileImage imageUrl={{ uri: `${uri}?2` }} />);
  expect(view.container.querySelector('img')!.src).toBe(`${uri}?2`);
});
