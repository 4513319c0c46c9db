/*
 * Lists the pictures for boosts and calls: banners, icons, and round and wide buttons. Small
 * helpers return SVG as strings that are joined with `+`, and what comes later in a string covers
 * what came before. `gradient` calls the function it is given with the paint to use, which is why
 * shapes are written as functions of a paint. Buttons of the same build share a helper, and the
 * two that hang up are drawn on their own because their handset is turned.
 */
import { icon } from '../icon.ts';
import { brand, drawnIcon, illustration, symbol } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { photoCard, sheet } from '../poster.ts';
import { at, box, disc, glow, gradient, heart, palette, sparkle, text, tone } from '../svg.ts';

const { white, quorelPurple, quorelPink } = palette;

/**
 * `x` and `y` are the middle: a flame of 24 at 12, 12 fills a picture of 24 by 24. Line and
 * filling get the same paint, which runs from yellow at the top to pink at the bottom.
 */
const flame = (x: number, y: number, size: number) =>
  gradient(
    ['#FFD95E', '#FF8A3D', '#E2396A'],
    (paint) => symbol(x, y, size, 'flame', { color: paint, fill: paint, stroke: 1.4 }),
    [0, 0, 0, 1],
  );

/**
 * Drawn around 0, 0 in units of a hundredth of `size`, with the nose at -50 and the tip of the
 * fire at 54. A `size` of 84 at height 46 thus reaches from 46 - 42 = 4 to about 46 + 45 = 91
 * before it is turned, which fits a picture 100 high. The order matters: the body hides the upper
 * ends of fire and fins, the pink nose lies on the body, and the window comes last.
 */
const rocket = (x: number, y: number, size: number, turn = 0) =>
  at(
    x,
    y,
    size / 100,
    `<path d="M-9 34 Q0 74 9 34 Z" fill="#FFB13D"/><path d="M-5 34 Q0 58 5 34 Z" fill="#FFE27A"/>` +
      gradient(
        brand,
        (paint) => `<path d="M-18 6 L-36 34 L-16 30 Z M18 6 L36 34 L16 30 Z" fill="${paint}"/>`,
      ) +
      gradient(
        [white, '#E6D6FA'],
        (paint) => `<path d="M0 -50 C20 -32 24 0 16 34 H-16 C-24 0 -20 -32 0 -50 Z" fill="${paint}"/>`,
        [0, 0, 1, 0],
      ) +
      `<path d="M0 -50 C9 -42 15 -32 18 -21 H-18 C-15 -32 -9 -42 0 -50 Z" fill="${quorelPink}"/>` +
      disc(0, -4, 9, tone.plum) +
      disc(0, -4, 6, '#9FD8F6'),
    turn,
  );

/**
 * Each entry is x, y and size. Without the empty separator in `join`, commas would end up between
 * the elements of the SVG.
 */
const stars = (points: readonly (readonly [number, number, number])[]) =>
  points.map(([x, y, size]) => sparkle(x, y, size, white, 'opacity="0.85"')).join('');

/** A round button of a call, `size` wide, which looks the same on every ground. */
const callButton = (file: string, size: number, colors: readonly string[], name: string, look = {}) =>
  illustration(
    `icons/calls/${file}.webp`,
    size,
    size,
    () =>
      gradient(colors, (paint) => disc(size / 2, size / 2, size / 2, paint), [0, 0, 0, 1]) +
      symbol(size / 2, size / 2, size * 0.44, name, { color: white, stroke: 2.2, ...look }),
  );

/**
 * Shared by the button that ends a call and the one that rejects it, from light at the top to dark
 * at the bottom. Both draw the handset around 0, 0 and leave moving and turning it by 135 to `at`,
 * so that it turns around its own middle.
 */
const hangUp = ['#E8475A', '#C8283F'];

/** The wide buttons of an incoming call. */
const answer = (file: string, colors: readonly string[], name: string) =>
  illustration(
    `icons/calls/${file}.webp`,
    150,
    56,
    () =>
      gradient(colors, (paint) => box(0, 0, 150, 56, 28, paint), [0, 0, 0, 1]) +
      symbol(75, 28, 28, name, { color: white, fill: white, stroke: 1.2 }),
  );

/**
 * Some numbers depend on each other. The `NEW` badge has 24 corners, alternately 27 and 22 from
 * the middle, which makes 12 points. In `middle.webp` each small heart stands over the middle of a
 * small card and 16 above its top: the card at 26, 96 is 54 wide, so its heart is at 26 + 27 = 53
 * and 96 - 16 = 80. Moving a card means moving its heart. The discs behind a caller's picture go
 * from large to small, since a large one drawn later would cover the others. `speaker_on` names
 * its own symbol colour because white wouldn't show on its pale ground.
 */
export const pictures: Picture[] = [
  // Boost: shown to more members for a while
  illustration('icons/boost/boost.webp', 340, 163.3, () =>
    sheet(
      340,
      163.3,
      ['#3B1F8C', quorelPurple, quorelPink],
      glow(266, 80, 110, '#FFC2DA', 0.5) +
        rocket(266, 84, 112, 24) +
        stars([
          [196, 36, 14],
          [318, 40, 18],
          [222, 134, 12],
          [24, 26, 12],
        ]),
      { radius: 0, direction: [0, 0, 1, 0.4] },
    ),
  ),
  drawnIcon('boost/button_list_fire', 24, () => flame(12, 12, 24)),
  icon('boost/white-fire-mypage', 28, 'flame', { color: white, fill: white, stroke: 1.6 }),
  illustration('icons/boost/lp/header.webp', 390, 150, () =>
    sheet(
      390,
      150,
      ['#3B1F8C', quorelPurple, quorelPink],
      glow(330, 130, 130, '#FFC2DA', 0.5) +
        stars([
          [120, 22, 12],
          [356, 30, 18],
          [300, 120, 13],
          [30, 130, 14],
          [210, 132, 10],
        ]),
      { radius: 0, direction: [0, 0, 1, 0.4] },
    ),
  ),
  illustration('icons/boost/rocket.webp', 80, 100, () => rocket(40, 46, 84, 12)),
  illustration(
    'icons/boost/newicon.webp',
    56,
    56,
    () =>
      `<path transform="translate(28 28)" d="${Array.from({ length: 24 }, (_, index) => {
        const angle = (index / 24) * Math.PI * 2;
        const far = index % 2 ? 22 : 27;
        return `${index ? 'L' : 'M'}${(Math.cos(angle) * far).toFixed(1)} ${(Math.sin(angle) * far).toFixed(1)}`;
      }).join(' ')} Z" fill="#F7B32B" stroke="${white}" stroke-width="1.6" stroke-linejoin="round"/>` +
      at(28, 28, 1, text(0, 5.4, 'NEW', { size: 15, color: white, weight: 900 }), -12),
  ),
  illustration('icons/boost/middle.webp', 358, 210, () =>
    sheet(
      358,
      210,
      [tone.lavender, tone.blush],
      glow(179, 110, 140, white, 0.9) +
        photoCard(26, 96, 54, 70, 'mei', ['#F3EBFD', '#D5BDF5']) +
        photoCard(92, 82, 54, 70, 'rin', ['#FFF6DE', '#F6DB9B']) +
        photoCard(152, 44, 74, 98, 'ken', ['#E6EEFD', '#B5CBF5']) +
        photoCard(240, 82, 54, 70, 'ayu', ['#FFF0E6', '#FFCFB3']) +
        photoCard(300, 96, 54, 70, 'sari', ['#E9F5F0', '#B5DCCB']) +
        gradient(['#F0558C', quorelPink], (paint) => heart(189, 34, 30, paint)) +
        flame(226, 132, 36) +
        [53, 119, 267, 327].map((x, index) => heart(x, index % 3 ? 66 : 80, 15, tone.rose)).join('') +
        `<path d="M40 190 Q179 166 318 190" fill="none" stroke="${quorelPurple}" stroke-width="4" stroke-linecap="round" stroke-dasharray="1 11"/>`,
      { radius: 16 },
    ),
  ),

  // Whom members can call
  illustration('icons/calls/callable_user_ring.webp', 64, 64, () =>
    gradient(
      brand,
      (paint) => `<circle cx="32" cy="32" r="30.5" fill="none" stroke="${paint}" stroke-width="2.6"/>`,
      [0, 0, 1, 1],
    ),
  ),
  icon('calls/callable_users_help', 48, 'phone-call', { blend: brand, stroke: 1.6 }),

  // Calls, on a dark ground
  illustration('icons/calls/calls_profile_image_bg.webp', 226, 226, () =>
    [112, 98, 86]
      .map((radius, index) =>
        gradient(brand, (paint) => disc(113, 113, radius, paint, `opacity="${[0.16, 0.3, 0.75][index]}"`)),
      )
      .join(''),
  ),
  callButton('speaker_on', 56, [white, '#EDE3FB'], 'volume-2', { color: quorelPurple }),
  callButton('speaker_off', 56, ['#5A5267', '#3E364A'], 'volume-x'),
  illustration(
    'icons/calls/end_of_call_button.webp',
    76,
    76,
    () =>
      gradient(hangUp, (paint) => disc(38, 38, 38, paint), [0, 0, 0, 1]) +
      at(38, 40, 1, symbol(0, 0, 34, 'phone', { color: white, fill: white, stroke: 1.2 }), 135),
  ),
  callButton('switch_camera_button', 48, ['#5A5267', '#3E364A'], 'switch-camera'),
  answer('call_start_button', ['#2DB47A', '#1F8F60'], 'phone'),
  illustration(
    'icons/calls/reject_incoming_calls_button.webp',
    150,
    56,
    () =>
      gradient(hangUp, (paint) => box(0, 0, 150, 56, 28, paint), [0, 0, 0, 1]) +
      at(75, 29, 1, symbol(0, 0, 28, 'phone', { color: white, fill: white, stroke: 1.2 }), 135),
  ),
];
