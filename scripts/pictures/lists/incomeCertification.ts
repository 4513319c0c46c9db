/*
 * Lists the pictures for the checks of income, age and identity. The larger ones are built here
 * from shapes, with coins, title and withDocument as helpers, while plain symbols go straight to
 * icon. They hold no words, so one set serves all languages, and the button leaves its right side
 * free for the text that stands on it. Sizes are repeated inside the drawings: a new width or
 * height in a call means new numbers in the shapes as well.
 */
import { icon } from '../icon.ts';
import { badge, drawnIcon, golden, illustration, symbol } from '../parts.ts';
import { cast, person } from '../people.ts';
import type { Picture } from '../picture.ts';
import { sheet } from '../poster.ts';
import { at, box, clip, disc, glow, gradient, palette, shadow, sparkle, tone } from '../svg.ts';

const { white, quorelPurple, quorelPink } = palette;

/**
 * Has to stay a hex colour of six digits, since title appends 00 to it to get the same gold fully
 * transparent. There the line from x 60 to 148 is drawn twice, the second time mirrored by
 * scale(-1) from the right edge at 344, where it covers 284 to 196. The gradient is mirrored with
 * it, so both lines fade alike around the symbol at 172.
 */
const gold = '#E9C877';
/**
 * For the rims of the coins and the bigger sparkles, which have to stand out against the gold.
 */
const paleGold = '#FFF3CF';

/** Stands above a section's title, between two fine lines, on the page's dark ground. */
const title = (file: string, name: string) =>
  illustration(
    `backgrounds/income_certification/${file}_title.webp`,
    344,
    43,
    () =>
      [0, 1]
        .map((side) =>
          gradient(
            [`${gold}00`, gold],
            (paint) =>
              `<g transform="translate(${side ? 344 : 0} 0) scale(${side ? -1 : 1} 1)">${box(60, 21, 88, 1.4, 0, paint)}</g>`,
          ),
        )
        .join('') + symbol(172, 21.5, 26, name, { color: gold, stroke: 1.8 }),
  );

/**
 * Stacks coins upwards from y, the lowest first, so that each one covers part of the one below. A
 * step is 9 units and a coin's side is 7 high, which leaves 2 units of the lower coin's face
 * visible as a line between them. Four coins from 196 have their faces at 196, 187, 178 and 169. A
 * count of 0 gives an empty string.
 */
const coins = (x: number, y: number, count: number) =>
  Array.from({ length: count }, (_, index) =>
    gradient(
      golden,
      (paint) =>
        `<g transform="translate(${x} ${y - index * 9})"><path d="M-24 0 V7 A24 8 0 0 0 24 7 V0 Z" fill="#9A6C16"/><ellipse rx="24" ry="8" fill="${paint}" stroke="${paleGold}" stroke-width="1"/></g>`,
    ),
  ).join('');

/** A person with a document beside the face, as the check asks for it. */
const withDocument = () =>
  gradient(['#EAF1FD', '#CFDDF6'], (paint) => box(0, 0, 300, 190, 16, paint)) +
  clip(
    box(0, 0, 300, 190, 16, white),
    at(28, 2, 0.49, person(cast.yui)) +
      `<path d="M196 190 Q204 150 214 132" fill="none" stroke="#FFE0CD" stroke-width="20" stroke-linecap="round"/>` +
      at(
        212,
        92,
        1,
        shadow(box(-44, -28, 88, 56, 7, white), { dy: 3, blur: 4 }) +
          gradient(
            [quorelPurple, quorelPink],
            (paint) =>
              `<path d="M-44 -16 V-21 A7 7 0 0 1 -37 -28 H37 A7 7 0 0 1 44 -21 V-16 Z" fill="${paint}"/>`,
          ) +
          clip(
            box(-37, -10, 26, 32, 4, white),
            box(-37, -10, 26, 32, 0, '#DCE8FB') + at(-41, -12, 0.085, person(cast.yui)),
          ) +
          box(-4, -8, 40, 5, 2.5, palette.lightGray) +
          box(-4, 2, 30, 5, 2.5, palette.lightGray) +
          box(-4, 12, 36, 5, 2.5, palette.lightGray),
        -6,
      ),
  ) +
  at(262, 150, 1.1, badge('check', quorelPurple, 15));

/**
 * In the first picture the coins come before the document, so the sheet of paper lies over any
 * coin it meets; its four grey lines are 17 apart and alternate between 88 and 60 in width. The
 * picture of the identity card has to stay 300 by 190, because withDocument has these numbers in
 * its ground and its clip. That function draws the same person twice, large and again at 0.085
 * inside the card, and both have to change together for the face to match the document.
 */
export const pictures: Picture[] = [
  // A certified income, on a dark ground
  illustration('backgrounds/income_certification/main_img.webp', 390, 260, () =>
    sheet(
      390,
      260,
      ['#2B2038', '#150F1E'],
      glow(195, 120, 190, gold, 0.3) +
        coins(92, 196, 4) +
        coins(298, 196, 7) +
        coins(250, 208, 3) +
        at(
          195,
          116,
          1,
          shadow(box(-62, -78, 124, 156, 12, white), { dy: 6, blur: 10, color: '#000000', opacity: 0.5 }) +
            [0, 1, 2, 3]
              .map((row) => box(-44, -56 + row * 17, row % 2 ? 60 : 88, 7, 3.5, palette.lightGray))
              .join('') +
            gradient(golden, (paint) => disc(18, 40, 28, paint)) +
            symbol(18, 40, 31, 'banknote', { color: white, stroke: 2.4 }),
          -4,
        ) +
        sparkle(60, 62, 22, paleGold) +
        sparkle(330, 84, 28, paleGold) +
        sparkle(120, 36, 12, gold),
      { radius: 0 },
    ),
  ),
  title('guide', 'badge-check'),
  title('merit', 'gem'),
  title('document', 'file-text'),
  title('important_point', 'triangle-alert'),
  // The words stand on it.
  illustration(
    'backgrounds/income_certification/btn.webp',
    311,
    88,
    () =>
      gradient(['#F5DFA0', '#D3A846', '#B98420'], (paint) => box(8, 12, 295, 64, 32, paint), [0, 0, 0, 1]) +
      symbol(44, 44, 24, 'upload', { color: '#3A2A08', stroke: 2.4 }),
  ),

  // Checks of age and identity
  icon('backgrounds/age_certification/birthday_icon', 24, 'calendar-days', { color: quorelPurple }),
  icon('backgrounds/age_certification/arrow_bottom', 20, 'chevron-down', { color: palette.heavyGray }),
  illustration(
    'backgrounds/age_certification/privacy_mark.webp',
    80,
    93.3,
    () =>
      gradient([quorelPurple, tone.violet], (paint) =>
        symbol(40, 46.6, 96, 'shield', { color: paint, fill: tone.lavender, stroke: 2 }),
      ) + symbol(40, 44, 40, 'lock-keyhole', { color: quorelPurple, stroke: 2 }),
  ),
  icon('profile-detail/warning', 40, 'triangle-alert', { color: white }),
  illustration('backgrounds/self_certification/cert_self_idcard_checking.webp', 300, 190, withDocument),
  drawnIcon('backgrounds/self_certification/check_with_circle', 24, () => badge('check', quorelPurple, 15)),
];
