import { phoneLanguages } from '@/platform/languages/languages';

import type * as Images from './localizedImages';

jest.mock('@/platform/languages/languages', () => ({ phoneLanguages: jest.fn(() => ['en-US']) }));

/** The file that a picture's source stands for. */
const fileOf = (source: unknown) => (source as { testUri: string }).testUri.replace(/.*\/assets\//, '');

function imagesOn(languageTag: string) {
  jest.mocked(phoneLanguages).mockReturnValue([languageTag]);
  let images: typeof Images | undefined;
  jest.isolateModules(() => {
    images = require('./localizedImages');
  });
  return images as typeof Images;
}

it.each([
  ['ja-JP', '', ''],
  ['id-ID', 'en/', 'id/'],
  ['pt-BR', 'en/', 'en/'],
  ['fr-FR', 'en/', 'en/'],
])('on a phone in %s the words in pictures are its own or English ones', (tag, version, indonesianToo) => {
  const images = imagesOn(tag);
  expect(fileOf(images.genreRegisteredSource)).toBe(`icons/genre/${version}registered.webp`);
  expect(fileOf(images.selfCertificationTopSource)).toBe(
    `backgrounds/self_certification/${indonesianToo}top.webp`,
  );
  expect(images.onBoardingImages.map(fileOf)).toEqual(
    [1, 2, 3, 4].map((page) => `icons/genre/${version}onboarding0${page}.webp`),
  );
});

it.each([
  ['ja-JP', 'ID', 'registration_step3_header_id.webp'],
  ['ja-JP', 'JP', 'registration_step3_header_ja.webp'],
  ['id-ID', 'JP', 'registration_step3_header_en.webp'],
  ['en-US', undefined, 'registration_step3_header_en.webp'],
] as const)('on a phone in %s, a member of country %s signs up under %s', (tag, country, header) => {
  const record = country && { country_code: country };
  const source = imagesOn(tag).registrationStep3HeaderSource(record);
  expect(fileOf(source)).toBe(`images/registration/${header}`);
});
