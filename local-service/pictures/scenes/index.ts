/*
 * Decides which scenes are on offer for a country and which suit an interest. It draws nothing
 * itself: the lists hold references to the scene objects, so one scene can appear in several of
 * them.
 */
import type { Country } from '../../masters/types.ts';
import type { InterestKey } from '../../members/types.ts';
import * as city from './city.ts';
import * as evenings from './evenings.ts';
import * as indoors from './indoors.ts';
import * as nature from './nature.ts';
import type { Scene } from './types.ts';

/**
 * The order matters, as placesOf cuts this list by position. Both countries' cuts join up without
 * gaps and use all 14 entries, giving 23 places for JP and 18 for ID. An entry added at the end
 * lands in the last cut; one put in between shifts everything after it.
 */
const everywhere: Scene[] = [
  indoors.cafe,
  nature.beach,
  indoors.bookshop,
  nature.flowerField,
  city.rooftop,
  indoors.livingRoom,
  nature.mountain,
  city.aquarium,
  indoors.cityWindow,
  nature.goldenBeach,
  indoors.kitchen,
  nature.greenhouse,
  indoors.gallery,
  city.nightStreet,
];

/** Places in an order in which neighbours differ in colour and time of day. */
export const placesOf: Record<Country, readonly Scene[]> = {
  JP: [
    nature.blossoms,
    ...everywhere.slice(0, 3),
    nature.autumnPark,
    ...everywhere.slice(3, 6),
    evenings.harbor,
    ...everywhere.slice(6, 9),
    nature.shrineRoad,
    evenings.festival,
    ...everywhere.slice(9, 12),
    nature.snow,
    indoors.izakaya,
    ...everywhere.slice(12),
    evenings.fireworks,
    city.rainyStreet,
  ],
  ID: [
    nature.riceTerrace,
    ...everywhere.slice(0, 3),
    nature.tropics,
    ...everywhere.slice(3, 6),
    evenings.nightMarket,
    ...everywhere.slice(6, 10),
    evenings.templeDawn,
    ...everywhere.slice(10),
  ],
};

/**
 * The type demands an entry for each interest, which is what lets placesFor fall back on this
 * table.
 */
const byInterest: Record<InterestKey, readonly Scene[]> = {
  cafe: [indoors.cafe],
  cooking: [indoors.kitchen],
  travel: [nature.shrineRoad, nature.mountain, evenings.harbor, nature.beach],
  movies: [evenings.cinemaLobby],
  books: [indoors.bookshop],
  music: [city.concert],
  onsen: [nature.autumnPark, nature.snow],
  camp: [evenings.campfire],
  hiking: [nature.mountain],
  sea: [nature.beach, nature.goldenBeach],
  running: [nature.flowerField, nature.greenhouse],
  gym: [city.gym],
  cats: [indoors.livingRoom],
  dogs: [nature.flowerField],
  art: [indoors.gallery],
  games: [indoors.livingRoom, city.concert],
  sports: [evenings.stadium],
  photo: [nature.greenhouse, city.rooftop],
  drinks: [indoors.izakaya],
  sweets: [indoors.cafe, indoors.kitchen],
  plants: [nature.greenhouse, nature.flowerField],
  drive: [city.rooftop, nature.goldenBeach],
};

/**
 * An entry here replaces the general one and is not merged with it: travel for ID no longer
 * includes the harbor.
 */
const islandPlaces: Partial<Record<InterestKey, readonly Scene[]>> = {
  travel: [evenings.templeDawn, nature.riceTerrace, nature.tropics],
  onsen: [nature.riceTerrace],
  drinks: [evenings.nightMarket],
  running: [nature.tropics],
  sweets: [evenings.nightMarket, indoors.cafe],
};

/** Where somebody with this interest has pictures taken. */
export function placesFor(country: Country, interest: InterestKey): readonly Scene[] {
  // For ID, sweets gives the night market and the cafe, while books has no entry of its own and
  // falls through to the bookshop. An empty list would count as an entry and be returned.
  return (country === 'ID' ? islandPlaces[interest] : undefined) ?? byInterest[interest];
}
