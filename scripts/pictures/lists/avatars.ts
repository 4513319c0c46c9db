/*
 * Draws nine default portraits, each from one call of `avatar` with a file name, two ground
 * colours and a look. What the women or the men have in common is spread into each look, and
 * `avatar` turns it all into a `Picture` whose SVG is put together only when `draw` is called.
 */
import { person, type Person } from '../people.ts';
import type { Picture } from '../picture.ts';
import { glow, gradient } from '../svg.ts';

/**
 * The pictures of members who have none yet: nobody in particular, so without a face, and in the tones of
 * their ground, so that photos beside them stand out.
 */
const avatar = (name: string, ground: readonly [string, string], look: Person): Picture => ({
  file: `icons/default-avatar/${name}.webp`,
  width: 400,
  height: 400,
  scale: 1.5,
  // Painted from back to front: ground, glow, person. Scaling by 1.1 and shifting by -20, -16
  // leaves the point 200, 160 where it was (200 × 1.1 - 20 = 200 and 160 × 1.1 - 16 = 160), so the
  // person grows around it. `faceless` comes after `look`, so that no look can bring a face back.
  draw: () =>
    gradient(ground, (paint) => `<rect width="400" height="400" fill="${paint}"/>`, [0, 0, 0.4, 1]) +
    glow(200, 190, 210, '#FFFFFF', 0.65) +
    `<g transform="translate(-20 -16) scale(1.1)">${person({ ...look, faceless: true })}</g>`,
});

/**
 * Spread first in each look, so a value named after it there would win.
 */
const woman = { skin: '#FFE6DC' } as const;
const man = { skin: '#FBE3D6', broad: true } as const;

/**
 * The first value becomes the file's name under `icons/default-avatar/`, so changing it moves the
 * picture.
 */
export const pictures: Picture[] = [
  avatar('default_female_icon_01', ['#FDEBF3', '#F7C3D9'], {
    ...woman,
    hair: 'long',
    hairColor: '#B5688F',
    top: '#E58DB3',
    collar: 'v',
  }),
  avatar('default_female_icon_02', ['#F3EBFD', '#D5BDF5'], {
    ...woman,
    hair: 'bob',
    hairColor: '#8467B5',
    top: '#A98ADB',
    collar: 'turtle',
  }),
  avatar('default_female_icon_03', ['#FFF0E6', '#FFCFB3'], {
    ...woman,
    hair: 'bun',
    hairColor: '#B9735A',
    top: '#F0A07E',
    collar: 'round',
  }),
  avatar('default_female_icon_04', ['#E9F5F0', '#B5DCCB'], {
    ...woman,
    hair: 'wavy',
    hairColor: '#5F8F80',
    top: '#86BFA9',
    collar: 'round',
  }),
  avatar('default_female_icon_05', ['#FFF6DE', '#F6DB9B'], {
    ...woman,
    hair: 'ponytail',
    hairColor: '#AD8445',
    top: '#DDB565',
    collar: 'v',
  }),
  avatar('default_male_icon_age18', ['#E8F0FD', '#B9D0F6'], {
    ...man,
    hair: 'textured',
    hairColor: '#5B7AB8',
    top: '#86A6E0',
    collar: 'round',
  }),
  avatar('default_male_icon_age30', ['#EEEAFB', '#C9BDEE'], {
    ...man,
    hair: 'swept',
    hairColor: '#6E60A8',
    top: '#9384CC',
    collar: 'shirt',
  }),
  avatar('default_male_icon_age50', ['#E6F2F2', '#B0D3D4'], {
    ...man,
    hair: 'classic',
    hairColor: '#4F7F86',
    top: '#76A9AE',
    collar: 'jacket',
  }),
  avatar('default_male_icon_age60', ['#F1EEF4', '#CDC5D8'], {
    ...man,
    hair: 'silver',
    hairColor: '#A79DB8',
    top: '#8B819C',
    collar: 'jacket',
  }),
];
