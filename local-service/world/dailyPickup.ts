import type { Account } from './account.ts';
import { visibleTo } from './search.ts';
import type { World } from './world.ts';

export const phaseSize = 10;
export const phases = 2;

/** The day's deck of a member: cards in phases, the second of which is opened for points. */
export interface Deck {
  cards: number[];
  openPhases: number;
  liked: Set<number>;
  skipped: Set<number>;
}

/** Made at the first look, of members to whom no like was sent yet. */
export function deckOf(me: Account, world: World): Deck {
  let deck = world.decks.get(me.id);
  if (!deck) {
    const cards = visibleTo(me, world)
      .filter((account) => !world.bonds.like(me.id, account.id))
      .slice(0, phaseSize * phases)
      .map((account) => account.id);
    deck = { cards, openPhases: 1, liked: new Set(), skipped: new Set() };
    world.decks.set(me.id, deck);
  }
  return deck;
}

export const openCards = (deck: Deck): number[] => deck.cards.slice(0, deck.openPhases * phaseSize);

export const waitingCards = (deck: Deck): number[] =>
  openCards(deck).filter((id) => !deck.liked.has(id) && !deck.skipped.has(id));
