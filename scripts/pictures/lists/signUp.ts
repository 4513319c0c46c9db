/*
 * Draws the pictures a person meets before and while signing up: the welcome slides, form field
 * icons, the age limit, the notification and advertising prompts, and empty lists. Small builders
 * cover the shapes that repeat, and the one-off scenes are written straight into the exported
 * list. Each scene is a chain of SVG strings painted from back to front, so moving a line changes
 * what covers what. Colours come from the shared palettes, with a few light gradients written in
 * place.
 */
import { icon, line } from '../icon.ts';
import { brand, drawnIcon, symbol } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { photoCard } from '../poster.ts';
import { box, clip, disc, glow, gradient, heart, palette, shadow, sparkle, text, tone } from '../svg.ts';
import { dusk, height, width } from '../videos/dusk.ts';

const { white, quorelPurple, quorelPink, blackPrimary } = palette;

/** Beside the name of a field of the sign-up form. */
const fieldIcon = (file: string, name: string) =>
  drawnIcon(
    `registration/${file}`,
    30,
    () =>
      disc(12, 12, 12, palette.statusButtonBackground) +
      symbol(12, 12, 14.4, name, { color: quorelPurple, stroke: 2.2 }),
  );

/** Above the phone number or e-mail address; the screen writes on its left half. */
const nearlyDone = (file: string, name: string): Picture => ({
  file: `images/registration/${file}.webp`,
  width: 327,
  height: 130,
  scale: 3,
  // The clip repeats the size and radius of the background box, so the two must change together.
  // It is needed because the glow, with radius 90 around 266, reaches 356 and would pass the right
  // edge at 327. On the other side the glow begins at 176, past the middle at 163.5, which keeps
  // the left half plain for the screen's writing.
  draw: () =>
    gradient([tone.lavender, tone.blush], (paint) => box(0, 0, 327, 130, 16, paint)) +
    clip(
      '<rect width="327" height="130" rx="16"/>',
      glow(266, 60, 90, white, 0.9) +
        photoCard(206, 26, 56, 74, 'yui', ['#FFEAF2', '#F9BBD3'], -8) +
        photoCard(264, 20, 56, 74, 'ken', ['#E6EEFD', '#B5CBF5'], 7) +
        heart(262, 26, 24, quorelPink, 0, `stroke="${white}" stroke-width="14"`) +
        shadow(disc(262, 98, 18, quorelPurple), { dy: 3, blur: 4 }) +
        symbol(262, 98, 19, name, { color: white, stroke: 2.4 }) +
        sparkle(198, 24, 9, quorelPink) +
        sparkle(318, 112, 9, quorelPurple),
    ),
});

/**
 * Takes the whole path with its ending, unlike fieldIcon, and draws in points of the given size,
 * so the middle of an 84 point picture is 42. Both the age sign and the magnifier rely on a line
 * ending within a ring's stroke. In the sign the ring covers radii 24 to 30 and the slash ends
 * about 25.5 from the centre, so no gap shows; change the ring's radius and the line's ends must
 * move too.
 */
const square = (file: string, size: number, draw: () => string): Picture => ({
  file,
  width: size,
  height: size,
  scale: 3,
  draw,
});

/**
 * White lines show only on a darker ground, so these icons rely on the screen to supply one.
 */
const lightIcon = (file: string, points: number, name: string) =>
  icon(`welcome/${file}`, points, name, { color: white, stroke: 1.8 });

/**
 * The first record takes its width and height from the same module that draws it, so the picture's
 * size follows the drawing if that changes.
 */
export const pictures: Picture[] = [
  { file: 'backgrounds/welcome/background.webp', width, height, scale: 1, draw: () => dusk(0) },

  // The slides of the first screen
  lightIcon('call-center', 44, 'headset'),
  lightIcon('police', 44, 'siren'),
  lightIcon('pad-lock', 44, 'lock-keyhole'),
  lightIcon('you-can-meet', 110, 'heart-handshake'),
  lightIcon('approach', 110, 'calendar-heart'),
  drawnIcon(
    'welcome/checkmark',
    24,
    () => disc(12, 12, 11, white) + symbol(12, 12, 14, 'check', { blend: brand, stroke: 3.4 }),
  ),
  {
    file: 'icons/welcome/border.webp',
    width: 180,
    height: 180,
    scale: 2.5,
    // The ring has no fill, so whatever lies beneath shows through its middle. Radius 88 plus half
    // the stroke of 2.6 reaches 89.3, just inside the 90 available; a thicker stroke needs a
    // smaller radius. The stops vary only in opacity, from full to 0.35 and back to 0.95, so the
    // white fades halfway and returns.
    draw: () =>
      gradient(
        [
          { at: 0, color: white, opacity: 1 },
          { at: 0.5, color: white, opacity: 0.35 },
          { at: 1, color: white, opacity: 0.95 },
        ],
        (paint) => disc(90, 90, 88, 'none', `stroke="${paint}" stroke-width="2.6"`),
      ),
  },

  fieldIcon('birthday', 'cake'),
  fieldIcon('address', 'map-pin'),
  fieldIcon('nickname', 'user-round'),
  fieldIcon('phone_number', 'smartphone'),
  fieldIcon('email_address', 'mail'),
  fieldIcon('password', 'lock-keyhole'),
  fieldIcon('verify_code', 'message-circle-more'),
  nearlyDone('check_phone_number', 'smartphone'),
  nearlyDone('check_email_address', 'mail'),

  square(
    'icons/under18/ban.webp',
    84,
    () =>
      gradient([palette.palePink, tone.blush], (paint) => disc(42, 42, 42, paint)) +
      disc(42, 42, 27, white, `stroke="${palette.badgeRed}" stroke-width="6"`) +
      text(42, 50.5, '18', { size: 24, color: blackPrimary, weight: 900 }) +
      `<path d="M24 24 L60 60" stroke="${palette.badgeRed}" stroke-width="6"/>`,
  ),

  // The invitation to sign up, on the brand's gradient
  square(
    'images/dummy/lock.webp',
    120,
    () =>
      glow(60, 62, 58, white, 0.45) +
      shadow(box(28, 52, 64, 50, 14, white)) +
      `<path d="M41 53 V40 A19 19 0 0 1 79 40 V53" fill="none" stroke="${white}" stroke-width="9" stroke-linecap="round"/>` +
      gradient(brand, (paint) => heart(60, 77, 27, paint)) +
      sparkle(18, 40, 14, tone.lamp) +
      sparkle(104, 34, 18, white) +
      sparkle(98, 108, 9, tone.lamp),
  ),

  {
    file: 'images/alert/notification-alert-ja.webp',
    width: 280,
    height: 160,
    scale: 3,
    // The phone is taller than the picture, from 24 down to 194 of 160, and the clip cuts it off
    // at the bottom edge. The message card is drawn after the clip, so it lies over the phone and
    // extends past both its sides, from 46 to 234 against 82 to 198. Grey bars take the place of
    // words, so the drawing holds no text to translate.
    draw: () =>
      gradient([tone.lavender, tone.blush], (paint) => box(0, 0, 280, 160, 16, paint)) +
      clip(
        '<rect width="280" height="160" rx="16"/>',
        glow(140, 90, 120, white, 0.8) +
          shadow(box(82, 24, 116, 170, 20, tone.plum)) +
          gradient(['#F9F3FF', '#FFE9F2'], (paint) => box(88, 30, 104, 170, 15, paint)) +
          box(124, 35, 32, 6, 3, tone.plum) +
          photoCard(112, 104, 56, 70, 'mei', ['#F3EBFD', '#D5BDF5']),
      ) +
      shadow(box(46, 52, 188, 44, 13, white)) +
      gradient(brand, (paint) => box(54, 59, 30, 30, 9, paint)) +
      heart(69, 74.6, 17, white) +
      box(94, 64, 70, 7, 3.5, palette.lightGray) +
      box(94, 78, 116, 7, 3.5, palette.paleGray) +
      shadow(disc(232, 52, 15, quorelPink), { dy: 3, blur: 4 }) +
      symbol(232, 52, 17, 'bell', { color: white, fill: white }) +
      heart(34, 118, 17, tone.rose, -14) +
      heart(250, 122, 12, tone.lilac, 12) +
      sparkle(30, 36, 12, quorelPurple),
  },

  // The friend's invitation code
  drawnIcon(
    'friend-invitation-modal/phone',
    40,
    () => line('smartphone', { blend: brand, stroke: 1.8 }) + heart(12, 11.4, 7, quorelPink),
  ),

  // No search results
  square(
    'icons/empty_view/search.webp',
    120,
    () =>
      gradient([tone.lavender, tone.blush], (paint) => disc(60, 60, 54, paint)) +
      photoCard(24, 34, 34, 44, 'rin', ['#FFF6DE', '#F6DB9B'], -10) +
      photoCard(64, 28, 34, 44, 'sho', ['#EEEAFB', '#C9BDEE'], 9) +
      shadow(
        disc(62, 66, 23, '#FFFFFFD9', `stroke="${quorelPurple}" stroke-width="5.5"`) +
          `<path d="M79 83 L95 99" stroke="${quorelPurple}" stroke-width="8.5" stroke-linecap="round"/>`,
        { dy: 3, blur: 4 },
      ) +
      heart(62, 67, 20, quorelPink) +
      sparkle(104, 28, 10, quorelPink) +
      sparkle(14, 84, 8, quorelPurple),
  ),

  // Nobody on a list
  square(
    'icons/empty_view/block_list.webp',
    120,
    () =>
      gradient([tone.lavender, tone.blush], (paint) => disc(60, 60, 54, paint)) +
      shadow(box(30, 26, 60, 74, 10, white)) +
      disc(60, 53, 13, tone.lilac) +
      `<path d="M38 90 Q38 70 60 70 Q82 70 82 90 Z" fill="${tone.lilac}"/>` +
      box(30, 26, 60, 74, 10, 'none', `stroke="${quorelPurple}" stroke-width="3" stroke-dasharray="7 6"`) +
      shadow(disc(90, 92, 14, quorelPurple), { dy: 2, blur: 3 }) +
      symbol(90, 92, 17, 'search', { color: white, stroke: 2.6 }) +
      sparkle(18, 40, 10, quorelPink) +
      sparkle(104, 34, 12, quorelPurple),
  ),

  // Before the phone asks whether advertising may be fitted to its owner
  {
    file: 'backgrounds/IDFA/app_track_background.webp',
    width: 300,
    height: 200,
    scale: 3,
    // The white card is centred on 150 and its contents keep to 115 to 185, nine points in from
    // each side. The two round badges are drawn later because they sit across its edges: the
    // heart's disc spans 184 to 228 over the right edge at 194, and the shield's 74 to 110 over
    // the left edge at 106.
    draw: () =>
      gradient([tone.lavender, tone.blush], (paint) => box(10, 10, 280, 180, 24, paint)) +
      glow(150, 100, 100, white, 0.9) +
      shadow(box(106, 22, 88, 156, 16, white)) +
      gradient(brand, (paint) => box(115, 36, 70, 60, 10, paint)) +
      symbol(150, 66, 34, 'megaphone', { color: white, stroke: 2 }) +
      box(115, 106, 70, 8, 4, tone.lilac) +
      box(115, 120, 48, 8, 4, tone.lilac) +
      box(115, 142, 70, 20, 10, quorelPurple) +
      shadow(disc(206, 126, 22, white), { dy: 3, blur: 4 }) +
      heart(206, 127, 22, quorelPink) +
      shadow(disc(92, 60, 18, white), { dy: 3, blur: 4 }) +
      symbol(92, 60, 21, 'shield-check', { color: quorelPurple, stroke: 2.2 }) +
      sparkle(58, 120, 12, quorelPink) +
      sparkle(244, 60, 14, quorelPurple),
  },
];
