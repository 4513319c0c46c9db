import { act, render, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';

import type { SwipeCardHandle } from './SwipeCard';
import { SwipeCardDeck } from './SwipeCardDeck';

const onSwipedLeft = jest.fn();
const onSwipedRight = jest.fn();
const onSwipeChangeDirection = jest.fn();
const deck = createRef<SwipeCardHandle>();
const withCards = (cards: string[], loop = false) => (
  <SwipeCardDeck
    ref={deck}
    cards={cards}
    loop={loop}
    renderCard={(card) => <Text>{card}</Text>}
    onSwipedLeft={onSwipedLeft}
    onSwipedRight={onSwipedRight}
    onSwipeChangeDirection={onSwipeChangeDirection}
  />
);
/** The last one drawn lies on top. */
const pile = () => screen.queryAllByText(/./).map(({ textContent }) => textContent);
/** Where the Tab key and reading voices get to. */
const inReach = () =>
  screen
    .queryAllByText(/./)
    .filter((card) => {
      let part: HTMLElement | null = card;
      while (part && !part.inert) part = part.parentElement;
      return !part;
    })
    .map(({ textContent }) => textContent);

it('counts the cards that leave, each once, and starts anew with a new list', async () => {
  const { rerender } = render(withCards(['Aoi', 'Yui', 'Rin', 'Mei']));
  expect(pile()).toEqual(['Rin', 'Yui', 'Aoi']);
  act(() => {
    deck.current?.swipeRight();
    deck.current?.swipeLeft();
  });
  await waitFor(() => expect(onSwipedRight.mock.calls).toEqual([[0]]));
  expect(onSwipedLeft).not.toHaveBeenCalled();
  expect(onSwipeChangeDirection.mock.calls).toEqual([['RIGHT'], ['DEFAULT']]);
  expect(pile()).toEqual(['Mei', 'Rin', 'Yui']);
  expect(inReach()).toEqual(['Yui']);

  rerender(withCards(['Sora']));
  act(() => deck.current?.swipeLeft());
  await waitFor(() => expect(onSwipedLeft.mock.calls).toEqual([[0]]));
  expect(pile()).toEqual([]);
  expect(deck.current).toBeNull();
});

it('starts over only where it is asked to', async () => {
  render(withCards(['Aoi', 'Yui'], true));
  for (const top of ['Yui', 'Aoi']) {
    act(() => deck.current?.swipeLeft());
    await waitFor(() => expect(pile().at(-1)).toBe(top));
  }
  expect(onSwipedLeft.mock.calls).toEqual([[0], [1]]);
});
