/*
 * Checks that pictures with words in them follow the phone's language. Each case loads the picture
 * module afresh for one language tag and compares the asset paths behind a few of its exports,
 * which together cover a folder per language, a suffix per language and a list of pages.
 */
import { phoneLanguages } from '@/platform/languages/languages';

import type * as Images from './localizedImages';

// The import of the pictures is for types only, so nothing picks a picture before a case asks for
// it.
jest.mock('@/platform/languages/languages', () => ({ phoneLanguages: jest.fn(() => ['en-US']) }));

/** The file that a picture's source stands for. */
const fileOf = (source: unknown) => (source as { testUri: string }).testUri.replace(/.*\/assets\//, '');

/**
 * The module picks its pictures while it loads. Without a separate registry the second case would
 * get the module of the first, with that one's language.
 */
function imagesOn(languageTag: string) {
  jest.mocked(phoneLanguages).mockReturnValue([languageTag]);
  let images: typeof Images | undefined;
  jest.isolateModules(() => {
    images = require('./localizedImages');
  });
  // isolateModules has run its callback by now, but the compiler can't see the assignment in it.
  return images as typeof Images;
}

// Japanese pictures lie in the root folder, hence the empty folder; French has no pictures, so the
// English ones are expected.
it.each([
  ['ja-JP', '', 'ja'],
  ['id-ID', 'id/', 'id'],
  ['pt-BR', 'pt/', 'pt'],
  ['fr-FR', 'en/', 'en'],
])('on a phone in %s the words in pictures are its own, or else English', (tag, folder, suffix) => {
  const images = imagesOn(tag);
  expect(fileOf(images.genreRegisteredSource)).toBe(`icons/genre/${folder}registered.webp`);
  expect(fileOf(images.instantDateFreeSource)).toBe(`icons/meet-up-post/instant_date_free_${suffix}.webp`);
  // The order counts as well: for 'id/' the list runs from icons/genre/id/onboarding01.webp to
  // onboarding04.webp.
  expect(images.onBoardingImages.map(fileOf)).toEqual(
    [1, 2, 3, 4].map((page) => `icons/genre/${folder}onboarding0${page}.webp`),
  );
});
