/*
 * Chooses a bundled picture from what is known of a member: by age for men, by id for everyone
 * else. Missing details still lead to a picture.
 */
import type { ImageSourcePropType } from 'react-native';

import woman01 from '@assets/icons/default-avatar/default_female_icon_01.webp';
import woman02 from '@assets/icons/default-avatar/default_female_icon_02.webp';
import woman03 from '@assets/icons/default-avatar/default_female_icon_03.webp';
import woman04 from '@assets/icons/default-avatar/default_female_icon_04.webp';
import woman05 from '@assets/icons/default-avatar/default_female_icon_05.webp';
import manFrom18 from '@assets/icons/default-avatar/default_male_icon_age18.webp';
import manFrom30 from '@assets/icons/default-avatar/default_male_icon_age30.webp';
import manFrom40 from '@assets/icons/default-avatar/default_male_icon_age50.webp';
import manFrom60 from '@assets/icons/default-avatar/default_male_icon_age60.webp';

import { Gender } from '@/api/gender';

/**
 * The place in this list decides who gets which picture, so another order or length would change
 * it for existing members.
 */
const women = [woman01, woman02, woman03, woman04, woman05] as const;

interface Member {
  gender?: string | null;
  age?: number | null;
  userId?: number | null;
}

/** The picture of a member who has none of their own: always the same one for the same member. */
export function getDefaultAvatarIcon({ gender, age, userId }: Member): ImageSourcePropType {
  // An unknown gender lands here too. Id 12 gives 12 % 5 = 2, the third picture; a negative id can
  // leave a negative remainder, which finds nothing and falls back to the first.
  if (gender !== Gender.Man) return women[(userId ?? 0) % women.length] ?? woman01;
  // An unknown age fails both comparisons below and so gets the picture for 60 and over.
  const years = age ?? Infinity;
  if (years < 30) return manFrom18;
  if (years < 40) return manFrom30;
  return years < 60 ? manFrom40 : manFrom60;
}
