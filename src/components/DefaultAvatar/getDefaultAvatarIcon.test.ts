/*
 * Checks which default picture a member gets by gender, id and age, with the ages on both sides of
 * the limits.
 */
import { Gender } from '@/api/gender';

import { getDefaultAvatarIcon } from './getDefaultAvatarIcon';

// Each picture becomes a readable name, so that a failing case says which one was chosen.
jest.mock('@assets/icons/default-avatar/default_female_icon_01.webp', () => 'woman 1');
jest.mock('@assets/icons/default-avatar/default_female_icon_03.webp', () => 'woman 3');
jest.mock('@assets/icons/default-avatar/default_female_icon_05.webp', () => 'woman 5');
jest.mock('@assets/icons/default-avatar/default_male_icon_age18.webp', () => 'man 18');
jest.mock('@assets/icons/default-avatar/default_male_icon_age30.webp', () => 'man 30');
// This file serves the ages from 40 to 59, as the cases for 40 and 59 show.
jest.mock('@assets/icons/default-avatar/default_male_icon_age50.webp', () => 'man 50');
jest.mock('@assets/icons/default-avatar/default_male_icon_age60.webp', () => 'man 60');

// Id 12 leaves 2 when divided by five, which is the third picture; without an id it is the first.
// A woman's age plays no part.
test.each([
  [{ gender: Gender.Woman, userId: 12 }, 'woman 3'],
  [{ gender: Gender.Woman, userId: 10, age: 61 }, 'woman 1'],
  [{ gender: undefined, userId: 4 }, 'woman 5'],
  [{}, 'woman 1'],
  [{ gender: Gender.Man, age: 29 }, 'man 18'],
  [{ gender: Gender.Man, age: 30 }, 'man 30'],
  [{ gender: Gender.Man, age: 40 }, 'man 50'],
  [{ gender: Gender.Man, age: 59 }, 'man 50'],
  [{ gender: Gender.Man, age: 60 }, 'man 60'],
  [{ gender: Gender.Man, age: null }, 'man 60'],
])('%j has the picture "%s"', (member, picture) => {
  expect(getDefaultAvatarIcon(member)).toBe(picture);
});
