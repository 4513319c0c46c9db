import { act, fireEvent, render } from '@testing-library/react';

import { Image } from './Image';

const uri = 'https://pictures.example/1.jpg';

const shown = (view: ReturnType<typeof render>) => view.container.querySelector('img');

it.each([
  ['an address', uri, uri],
  ['a remote picture', { uri }, uri],
  ['the first of several', [{ uri }, { uri: 'other' }], uri],
  ['nothing', undefined, undefined],
  ['an empty address', { uri: '' }, undefined],
])('draws %s', (_, source, src) => {
  expect(shown(render(<Image source={source} />))?.src).toBe(src);
});

it('shows a picture once it has arrived, and tells its size', () => {
  const onLoad = jest.fn();
  const image = shown(render(<Image source={uri} transition={100} onLoad={onLoad} />))!;
  expect(image.style.opacity).toBe('0');
  fireEvent.load(image);
  expect(image.style.opacity).toBe('1');
  expect(onLoad).toHaveBeenCalledWith(
    expect.objectContaining({ source: expect.objectContaining({ width: 0, height: 0 }) }),
  );
});

it.each([
  ['comes at once', 0, 'none'],
  ['was awaited', 1000, 'opacity 100ms'],
])('a picture that %s (after %i ms) appears with the transition "%s"', (_, wait, transition) => {
  const clock = jest.spyOn(performance, 'now').mockReturnValue(5000);
  const image = shown(render(<Image source={uri} transition={100} />))!;
  clock.mockReturnValue(5000 + wait);
  fireEvent.load(image);
  expect(image.style.transition).toBe(transition);
  clock.mockRestore();
});

it.each([
  ['the place free', undefined, '0'],
  ['its name', 'A rose', ''],
])('leaves %s where a picture can’t be had', (_, alt, opacity) => {
  const image = shown(render(<Image source={uri} alt={alt} />))!;
  fireEvent.error(image);
  expect(image.style.opacity).toBe(opacity);
});

it.each([
  [false, null],
  [true, uri],
])('lets go of a picture that was scrolled away (arrived: %s)', (complete, src) => {
  const view = render(<Image source={uri} recyclingKey="1" />);
  const image = shown(view)!;
  Object.defineProperty(image, 'complete', { value: complete });
  view.rerender(<Image source={{ uri: 'https://pictures.example/2.jpg' }} recyclingKey="2" />);
  expect(shown(view)).not.toBe(image);
  expect(image.getAttribute('src')).toBe(src);
});

it('asks again for a picture that a cut line has kept back, and only for that one', () => {
  const isOnline = jest.spyOn(navigator, 'onLine', 'get');
  const turn = (online: boolean) => {
    isOnline.mockReturnValue(online);
    act(() => void window.dispatchEvent(new Event(online ? 'online' : 'offline')));
  };
  const failed = render(<Image source={uri} tintColor="red" />);
  const arrived = render(<Image source={uri} />);
  const [broken, whole] = [shown(failed)!, shown(arrived)!];
  fireEvent.load(whole);
  fireEvent.error(broken);
  turn(false);
  expect(shown(failed)).toBe(broken);
  turn(true);
  expect(shown(failed)).not.toBe(broken);
  expect(shown(arrived)).toBe(whole);
  const again = shown(failed)!;
  fireEvent.load(again);
  turn(false);
  turn(true);
  expect(shown(failed)).toBe(again);
});
