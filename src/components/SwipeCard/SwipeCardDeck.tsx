import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { FrontView } from '@/components/FrontView/FrontView';

import type { SwipeDirection } from './direction';
import { SwipeCard, type SwipeCardHandle } from './SwipeCard';

export interface SwipeCardDeckProps<Card> {
  /** Throws the top card to a side, as a hand would. */
  ref?: Ref<SwipeCardHandle>;
  /** The first one lies on top. A new list starts at its first card. */
  cards: readonly Card[];
  /** Starts over after the last card. */
  loop?: boolean;
  renderCard: (card: Card | undefined, isTop: boolean) => ReactNode;
  /** Called with the card's place in `cards`, once it has left the deck. */
  onSwipedLeft?: (index: number) => void;
  onSwipedRight?: (index: number) => void;
  onSwipeChangeDirection?: (direction: SwipeDirection) => void;
}

const styles = StyleSheet.create({
  deck: { flex: 1 },
  card: StyleSheet.absoluteFill,
});

/** Those below the top card are there before they are needed, with their photos. */
const drawnCards = 3;

/** A pile of cards to be thrown to the left or right, one after another. */
export function SwipeCardDeck<Card>({
  ref,
  cards,
  loop = false,
  renderCard,
  onSwipedLeft,
  onSwipedRight,
  onSwipeChangeDirection,
}: SwipeCardDeckProps<Card>) {
  const [top, setTop] = useState({ cards, place: 0 });
  if (top.cards !== cards) setTop({ cards, place: 0 });
  const { place } = top;
  const indexAt = (offset: number) => (loop ? (place + offset) % cards.length : place + offset);
  const drawn = Array.from({ length: Math.min(drawnCards, cards.length) }, (_, offset) => ({
    key: place + offset,
    index: indexAt(offset),
    isTop: offset === 0,
  })).filter(({ index }) => index < cards.length);
  return (
    <View pointerEvents="box-none" style={styles.deck}>
      {drawn.reverse().map(({ key, index, isTop }) => (
        <SwipeCard
          key={key}
          ref={isTop ? ref : undefined}
          isEnabled={isTop}
          onDirectionChange={onSwipeChangeDirection}
          onSwiped={(side) => {
            setTop({ cards, place: place + 1 });
            (side === 'LEFT' ? onSwipedLeft : onSwipedRight)?.(index);
          }}
          style={styles.card}
        >
          <FrontView isInFront={isTop} style={styles.card}>
            {renderCard(cards[index], isTop)}
          </FrontView>
        </SwipeCard>
      ))}
    </View>
  );
}
