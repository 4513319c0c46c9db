/*
 * Lists the sample photographs that show which pictures suit a profile or a post and which do not,
 * with a few icons from the same screens. Most entries tie a file name to a named photograph
 * through one small helper, so the photographs live elsewhere and can serve several files.
 */
import { icon } from '../icon.ts';
import { brand, symbol } from '../parts.ts';
import { photo, wholePhoto, type Photo } from '../photos.ts';
import type { Picture } from '../picture.ts';
import { box, palette, tone } from '../svg.ts';

/**
 * The folder defaults to the profile screens; posts pass their own. The same photograph may appear
 * under several names, as "edited" does in both folders.
 */
const example = (file: string, name: Photo, folder = 'profile-registration'): Picture => ({
  file: `icons/${folder}/${file}.webp`,
  width: 400,
  height: 400,
  scale: 0.9,
  draw: () => photo(name),
});

/**
 * The name "black-or-white" occurs twice and stays unique only through its folder.
 */
export const pictures: Picture[] = [
  icon('profile-registration/plus', 40, 'image-plus', { blend: brand, stroke: 1.8 }),
  {
    file: 'images/woman/main4471.webp',
    width: 400,
    height: 400,
    scale: 1.35,
    // Written out because its path and scale differ from those the helper sets.
    draw: () => wholePhoto('womanAtCafe'),
  },
  example('good-picture-left-man', 'manByFriend'),
  example('good-picture-right-man', 'manSelfie'),
  example('good-picture-left-woman', 'womanByFriend'),
  example('good-picture-right-woman', 'womanSelfie'),
  example('black-or-white', 'withoutColour'),
  example('multiple-people-male', 'menTogether'),
  example('copyrighted-illustration', 'comic'),
  example('landscape', 'landscape'),
  example('not-related-to-you', 'coffee'),
  example('other-than-human-man', 'dog'),
  example('bad-picture-one-woman', 'onlyHand'),
  example('bad-picture-two-woman', 'fromBehind'),
  example('bad-picture-three-woman', 'hiddenFace'),
  example('bad-picture-four-woman', 'womenTogether'),
  example('bad-picture-five-woman', 'edited'),
  example('bad-picture-six-woman', 'cat'),

  // Not to be sent with a post on the board of dates
  example('black-or-white', 'withoutColour', 'meet-up-post'),
  example('copyrighted-illustration-man', 'comic', 'meet-up-post'),
  example('copyrighted-illustration-woman', 'comicHeroine', 'meet-up-post'),
  example('personal-information', 'phoneNumber', 'meet-up-post'),
  example('other-than-you-man', 'dog', 'meet-up-post'),
  example('other-than-you-woman', 'cat', 'meet-up-post'),
  example('excessive-processing', 'edited', 'meet-up-post'),

  // The other launcher icon, offered after signing up
  icon('custom_icon/green_arrow', 40, 'arrow-right', { color: palette.quorelPurple }),
  {
    file: 'icons/custom_icon/red_checkbox.webp',
    width: 24,
    height: 24,
    scale: 3,
    lossless: true,
    // The box runs from 1.5 to 22.5, so its centre is 12, where the tick is placed.
    draw: () =>
      box(1.5, 1.5, 21, 21, 6, palette.badgeRed) +
      symbol(12, 12, 15, 'check', { color: tone.cream, stroke: 3 }),
  },
];
