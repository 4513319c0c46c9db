/*
 * Joins the deck calls and the recommendation calls into one list.
 */
import { deckCalls } from './deck.ts';
import { recommendationCalls } from './recommendations.ts';

export const pickupCalls = [...deckCalls, ...recommendationCalls];
