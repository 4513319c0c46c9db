/**
 * Whether the own profile, as it was just fetched, shows a change whose answer was lost. Each looks for the change itself:
 * a review may have ended meanwhile, which makes a difference, too.
 */
import { myProfileSelector as shownProfileSelector } from '@/features/mainUserProfile/selectors';
import { ImageRole } from '@/features/profileDetail/imageRole';
import type { RootState } from '@/store/rootReducer';

import { shownIn } from './items';
import type { ProfileItemChoice, SelectProfileItemType as Item } from './records';
import { myProfileSelector } from './selectors';

export type Proof = (state: RootState) => boolean;

/** Browsers send each line break as two characters, and the service keeps no blanks around a text. */
const asKept = (text: string) => text.replaceAll('\r\n', '\n').trim();

export const textIsHeld =
  (key: string, value: string): Proof =>
  (state) => {
    const profile: Record<string, unknown> = { ...myProfileSelector(state) };
    const held = profile[key];
    const text = typeof held === 'object' && held !== null && 'value' in held ? held.value : held;
    return asKept(String(text ?? '')) === asKept(value);
  };

/** Names as the profile tells them: in any order, some of them joined by commas. */
const inOrder = (names: readonly string[]) => names.join(',').split(',').sort().join(',');

export const choicesAreHeld =
  (item: Item, choices: readonly ProfileItemChoice[]): Proof =>
  (state) => {
    const held = myProfileSelector(state)?.[shownIn(item)] ?? '';
    const names = choices.map(({ name }) => name);
    // The height, whose choices have its unit in their names.
    if (typeof held === 'number') return parseInt(names[0] ?? '', 10) === held;
    return inOrder([held].flat() as string[]) === inOrder(names);
  };

export const birthdayIsHeld =
  (birthday: string): Proof =>
  (state) =>
    myProfileSelector(state)?.birthday === birthday;

/** The service numbers the roles in their order. */
export const roleIsHeld =
  (place: number, role: number): Proof =>
  (state) =>
    myProfileSelector(state)?.profileImages.find(({ sortOrder }) => sortOrder === place)?.imageRole ===
    Object.values(ImageRole)[role];

type Kind = 'images' | 'movies';

function filesOf(state: RootState, kind: Kind, isRaw = false) {
  if (kind === 'images') {
    const { profileImages, profileRawImages } = myProfileSelector(state) ?? {};
    const images = isRaw ? profileRawImages : profileImages;
    return images?.map(({ id, sortOrder, image }) => ({ id, sortOrder, ...image }));
  }
  const { movies, rawMovies } = shownProfileSelector(state) ?? {};
  return (isRaw ? rawMovies : movies)?.map(({ id, movie }) => ({ id, sortOrder: undefined, ...movie }));
}

/** A picture or movie that isn't there yet, as one more or in place of another. Nobody can tell where none are known. */
export function fileIsNew(before: RootState, kind: Kind, isRaw?: boolean): Proof | undefined {
  const known = filesOf(before, kind, isRaw);
  if (!known) return undefined;
  const ids = known.map(({ id }) => id);
  const addresses = known.flatMap(({ value, wasAccepted, wasRejected }) => [value, wasAccepted, wasRejected]);
  return (state) =>
    filesOf(state, kind, isRaw)?.some(
      ({ id, value }) => !ids.includes(id) || (value !== '' && !addresses.includes(value)),
    ) ?? false;
}

/** Those that are meant have gone: the picture at this place, the movie with this number, or all pictures. */
export function filesAreGone(
  before: RootState,
  kind: Kind,
  { isRaw, place, id }: { isRaw?: boolean; place?: number; id?: number } = {},
): Proof | undefined {
  const meant = filesOf(before, kind, isRaw)
    ?.filter((file) => (place ?? file.sortOrder) === file.sortOrder && (id ?? file.id) === file.id)
    .map((file) => file.id);
  if (!meant?.length) return undefined;
  return (state) => filesOf(state, kind, isRaw)?.every((file) => !meant.includes(file.id)) ?? false;
}
