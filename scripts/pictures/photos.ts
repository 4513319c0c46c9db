/*
 * Composes sample profile pictures out of the people, the places and a few shapes of its own. Each
 * entry of `drawings` is a function that joins strings of SVG for a square of 400: first the
 * ground, then the subject, then whatever lies in front of it. Nothing is drawn until `photo` or
 * `wholePhoto` looks up a name and calls its function; `photo` also rounds the corners and scales
 * the square.
 */
import { cast, hairColors, person, type Person } from './people.ts';
import { places } from './places.ts';
import { at, box, clip, disc, glow, gradient, heart, sparkle, text } from './svg.ts';

/**
 * Scaling by 1.15 widens the square to 460, and -30 puts its middle back on 200 (200 × 1.15 - 30).
 * The lower edge lands at 446, so the shoulders run out of the picture.
 */
const closeUp = (who: Person) => at(-30, -14, 1.15, person(who));
/**
 * At 0.72 the figure's lower edge falls exactly on that of the picture: 400 × 0.72 + 112 = 400. A
 * smaller offset would show the ground beneath the shoulders.
 */
const further = (who: Person) => at(62, 112, 0.72, person(who));

/** An arm towards the camera, as on every selfie. */
const arm = (color: string) =>
  `<path d="M236 372 Q292 306 404 318 V404 H262 Z" fill="${color}"/><path d="M236 372 Q292 306 404 318 V404 H262 Z" fill="#3B1F66" opacity="0.09"/>`;

/**
 * Drawn around 0, 0, so `x` and `y` place the middle of the head and `scale` enlarges it about
 * that point.
 */
const catFace = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    `<path d="M-74 -40 L-66 -112 L-22 -78 H22 L66 -112 L74 -40 Q88 0 70 34 Q40 66 0 66 Q-40 66 -70 34 Q-88 0 -74 -40 Z" fill="#F0A868"/>
    <path d="M-60 -60 L-57 -90 L-38 -74 Z M60 -60 L57 -90 L38 -74 Z" fill="#F9CFC0"/><path d="M-12 -76 V-50 M0 -78 V-44 M12 -76 V-50" stroke="#C97C3C" stroke-width="7" stroke-linecap="round"/>
    <ellipse cx="0" cy="30" rx="34" ry="24" fill="#FFF1E3"/>${disc(-32, -4, 9, '#3A2540')}${disc(32, -4, 9, '#3A2540')}${disc(-29, -7, 3, '#FFFFFF')}${disc(35, -7, 3, '#FFFFFF')}
    <path d="M-7 16 H7 L0 24 Z" fill="#E77B8C"/><path d="M0 24 Q-4 36 -14 34 M0 24 Q4 36 14 34" stroke="#3A2540" stroke-width="3.6" fill="none" stroke-linecap="round"/>
    <path d="M-46 20 L-88 12 M-46 30 L-88 34 M46 20 L88 12 M46 30 L88 34" stroke="#FFFFFF" stroke-width="3.4" stroke-linecap="round"/>`,
  );

const dogFace = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    `<ellipse cx="0" cy="0" rx="72" ry="74" fill="#E7B684"/><path d="M-58 -50 Q-112 -56 -104 20 Q-84 44 -62 6 Z M58 -50 Q112 -56 104 20 Q84 44 62 6 Z" fill="#A96F43"/>
    <ellipse cx="0" cy="30" rx="40" ry="34" fill="#FFF1E3"/>${disc(-28, -12, 9, '#3A2540')}${disc(28, -12, 9, '#3A2540')}${disc(-25, -15, 3, '#FFFFFF')}${disc(31, -15, 3, '#FFFFFF')}
    <ellipse cx="0" cy="12" rx="14" ry="10" fill="#3A2540"/><path d="M0 22 Q-4 38 -18 36 M0 22 Q4 38 18 36" stroke="#3A2540" stroke-width="4.4" fill="none" stroke-linecap="round"/><path d="M-8 38 Q0 62 8 38 Z" fill="#EE7F92"/>`,
  );

/**
 * The coffee is painted after the white cup and the heart after the coffee, since later shapes
 * cover earlier ones. `onlyHand` draws over this whole picture, so the handle has to stay near x
 * 314, where the hand ends.
 */
const cup = () =>
  box(0, 0, 400, 400, 0, '#E5C3A1') +
  box(0, 190, 400, 210, 0, '#C99A73') +
  `<ellipse cx="200" cy="300" rx="128" ry="34" fill="#FFFFFF"/><ellipse cx="200" cy="298" rx="86" ry="20" fill="#EDE7F1"/>` +
  `<path d="M120 168 H280 V232 Q280 292 200 292 Q120 292 120 232 Z" fill="#FFFFFF"/><path d="M280 190 Q326 190 318 226 Q310 256 274 252" fill="none" stroke="#FFFFFF" stroke-width="16"/>` +
  `<ellipse cx="200" cy="168" rx="80" ry="21" fill="#7A4A33"/>` +
  heart(200, 168, 38, '#F3D9BF') +
  ['M170 124 Q158 104 172 86', 'M204 118 Q190 96 206 74', 'M236 124 Q224 104 238 86']
    .map(
      (steam) =>
        `<path d="${steam}" fill="none" stroke="#FFFFFF" stroke-width="7" stroke-linecap="round" opacity="0.8"/>`,
    )
    .join('');

/**
 * Painted from far to near: sky, sun, the two mountains, each followed by its snow, and then the
 * hills, which cover the feet of the mountains.
 */
const mountains = () =>
  gradient(['#BFE0F7', '#F1F8FF'], (paint) => box(0, 0, 400, 400, 0, paint), [0, 0, 0, 1]) +
  disc(92, 84, 30, '#FFE7A6') +
  `<path d="M-20 330 L130 120 L246 300 Z" fill="#8CA4CF"/><path d="M130 120 L98 166 L118 176 L134 160 L152 178 L162 169 Z" fill="#FFFFFF"/>` +
  `<path d="M130 340 L276 90 L430 340 Z" fill="#6F8ABF"/><path d="M276 90 L240 152 L262 166 L280 146 L300 168 L316 155 Z" fill="#FFFFFF"/>` +
  `<path d="M0 300 Q110 260 220 296 T400 286 V400 H0 Z" fill="#8CC7A0"/><path d="M0 350 Q160 306 400 356 V400 H0 Z" fill="#74B48C"/>`;

/** A drawn hero in place of a photo. */
const comicHero = (ground = ['#FFE27A', '#FFB84D'], mask = '#3F6FC4', suit = '#E2483D') =>
  gradient(ground, (paint) => box(0, 0, 400, 400, 0, paint)) +
  Array.from(
    { length: 12 },
    (_, index) =>
      `<path transform="rotate(${index * 30} 200 200)" d="M200 200 L176 -120 H224 Z" fill="#FFFFFF" opacity="0.35"/>`,
  ).join('') +
  `<path d="M86 400 Q96 300 200 292 Q304 300 314 400 Z" fill="${suit}"/>` +
  `<path d="M104 176 Q92 70 200 66 Q308 70 296 176 Q292 286 200 290 Q108 286 104 176 Z" fill="${mask}"/>` +
  `<path d="M128 178 Q200 146 272 178 Q268 260 200 264 Q132 260 128 178 Z" fill="#FBD0B2"/>` +
  `<ellipse cx="166" cy="200" rx="17" ry="24" fill="#FFFFFF"/><ellipse cx="234" cy="200" rx="17" ry="24" fill="#FFFFFF"/>${disc(170, 204, 9, '#3A2540')}${disc(230, 204, 9, '#3A2540')}` +
  `<path d="M176 240 Q200 254 224 240" stroke="#3A2540" stroke-width="5" fill="none" stroke-linecap="round"/>` +
  sparkle(200, 108, 46, '#FFE27A') +
  disc(334, 334, 38, '#FFFFFF') +
  text(334, 352, 'C', { size: 48, color: '#3A2540', weight: 900 }) +
  disc(334, 334, 30, 'none', 'stroke="#3A2540" stroke-width="5"');

const grey = (inner: string) => `<g style="filter:grayscale(1) contrast(0.92)">${inner}</g>`;
const { yui, mei, ayu, rin, sari, ken, sho, adi, jun } = cast;

/** Good and bad profile photos, each filling a square of 400: what a member's own photo could look like. */
const drawings = {
  // Later keys win over the spread ones: the figure keeps its hair and broad build, but swaps the
  // jacket from `cast` for a light blue shirt and laughs.
  manByFriend: () => places.park() + closeUp({ ...sho, mood: 'laugh', collar: 'shirt', top: '#BFD3F7' }),
  // The arm gets the same colour as the top, here white; with two different colours it would look
  // like somebody else's.
  manSelfie: () => places.sea() + further({ ...ken, top: '#FFFFFF' }) + arm('#FFFFFF'),
  womanByFriend: () => places.cafe() + closeUp({ ...rin, mood: 'laugh' }),
  womanSelfie: () => places.park() + further(sari) + arm(sari.top),
  withoutColour: () => grey(places.cafe() + closeUp(jun)),
  // The middles fall on 82, 318 and 198 (200 times the scale, plus the offset). The third figure
  // is a little larger and comes last, so it stands in front of the other two.
  menTogether: () =>
    places.park() +
    at(-62, 72, 0.72, person(adi)) +
    at(174, 68, 0.72, person(sho)) +
    at(42, 116, 0.78, person(ken)),
  comic: () => comicHero(),
  comicHeroine: () => comicHero(['#FFD3E4', '#F79DC2'], '#C23F86', '#7A3BD0'),
  phoneNumber: () =>
    places.cafe() +
    closeUp(rin) +
    box(40, 284, 320, 92, 16, '#FFFFFF') +
    text(200, 328, '090-1234-5678', { size: 38, color: '#3A2540', weight: 900, fit: 290 }) +
    text(200, 360, 'ID: rin_1234', { size: 26, color: '#6F677C', fit: 290 }),
  landscape: mountains,
  coffee: cup,
  dog: () => places.park() + dogFace(200, 238, 1.5),
  onlyHand: () =>
    cup() +
    `<path d="M420 236 Q352 214 314 236" fill="none" stroke="#FFE0CD" stroke-width="54" stroke-linecap="round"/><path d="M400 232 L440 240" stroke="#F29ABD" stroke-width="78"/>`,
  fromBehind: () => places.sea() + at(-30, -14, 1.15, person({ ...sari, top: '#F7F1FB', turned: true })),
  // Glasses and mask are drawn in the coordinates of the face. Their transform repeats `closeUp`,
  // except that `person` moves the head down by 16, which at 1.15 is 18.4, so -14 becomes about 4.
  // If the scale or offset changes there, this one has to follow.
  hiddenFace: () =>
    places.evening() +
    closeUp(mei) +
    `<g transform="translate(-30 4) scale(1.15)"><path d="M150 160 H196 V184 Q173 206 152 184 Z M204 160 H250 L248 184 Q227 206 204 184 Z M190 163 H210 V170 H190 Z" fill="#1C1028"/><path d="M146 204 Q200 190 254 204 Q250 246 200 256 Q150 246 146 204 Z" fill="#FFFFFF"/><path d="M160 222 H240 M168 236 H232" stroke="#DDD6E6" stroke-width="3"/></g>`,
  womenTogether: () =>
    places.cafe() +
    at(-62, 72, 0.72, person(ayu)) +
    at(174, 68, 0.72, person(mei)) +
    at(42, 116, 0.78, person(rin)),
  // The overlay is placed as in `hiddenFace`. Its large eyes at 174 and 226 cover the drawn ones,
  // and the `#8A5140` of the ears is the value of `hairColors.chestnut`, so the two have to change
  // together.
  edited: () =>
    gradient(['#FFD9EC', '#E7D3FF'], (paint) => box(0, 0, 400, 400, 0, paint)) +
    closeUp({ ...yui, skin: '#FFF6F1', hairColor: hairColors.chestnut }) +
    `<g transform="translate(-30 4) scale(1.15)"><path d="M132 96 L120 24 L176 66 Z M268 96 L280 24 L224 66 Z" fill="#8A5140"/><path d="M138 82 L132 46 L160 68 Z M262 82 L268 46 L240 68 Z" fill="#FFC2D6"/>${disc(174, 176, 15, '#3A2540')}${disc(226, 176, 15, '#3A2540')}${disc(179, 170, 5.5, '#FFFFFF')}${disc(231, 170, 5.5, '#FFFFFF')}${heart(150, 206, 22, '#FF9DBF')}${heart(250, 206, 22, '#FF9DBF')}</g>` +
    sparkle(60, 90, 44, '#FFFFFF') +
    sparkle(346, 130, 56, '#FFFFFF') +
    sparkle(330, 40, 26, '#FFFFFF') +
    glow(200, 200, 230, '#FFFFFF', 0.25),
  cat: () => places.room() + catFace(200, 244, 1.6),
  womanAtCafe: () => places.cafe() + closeUp({ ...yui, top: '#F5B5CC' }) + glow(80, 40, 240, '#FFFFFF', 0.35),
} satisfies Record<string, () => string>;

/**
 * Follows the keys above, so a new entry is at once a valid name, and a removed one shows up as a
 * type error where it is still used.
 */
export type Photo = keyof typeof drawings;

/** One of them with round corners, `size` wide, its top left corner at `x`, `y`. */
export const photo = (name: Photo, x = 0, y = 0, size = 400) =>
  at(x, y, size / 400, clip('<rect width="400" height="400" rx="44"/>', drawings[name]()));

/** The same without the corners cut, for screens that cut their own. */
export const wholePhoto = (name: Photo) => drawings[name]();
