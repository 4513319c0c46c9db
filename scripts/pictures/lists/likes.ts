/*
 * Lists the pictures around likes and matches: two animations, views for empty lists, small icons,
 * headers for offers and the backgrounds of a match. The animations are functions of a time
 * between 0 and 1; pop gives the scale of a thing that appears, and burst scatters small drawings
 * around the middle. Both cut off times outside that range, so liked and superLiked can start each
 * part late by shifting and stretching the time they pass on. The other pictures are still and
 * built from the shared shapes.
 */
import { icon } from '../icon.ts';
import { badge, brand, drawnIcon, illustration, symbol } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { emptyView, photoCard, sheet } from '../poster.ts';
import { at, box, disc, glow, gradient, heart, palette, shadow, sparkle, text, tone } from '../svg.ts';
import { matchScene } from '../videos/match.ts';

const { white, quorelPurple, quorelPink } = palette;

/** Beyond its size and back, as something that is pleased to be there. */
const pop = (time: number) => {
  // Runs from -1 at the start to 0 at the end. The limits matter, since callers pass negative
  // times for parts that have yet to begin and times above 1 for finished ones.
  const part = Math.min(1, Math.max(0, time)) - 1;
  // Gives 0 at the start, apart from rounding, and 1 at the end. In between it goes beyond 1: at
  // time 0.5 it is 1 - 0.3375 + 0.425 = 1.0875, and the peak of about 1.1 comes near 0.58, after
  // which it settles back.
  return 1 + 2.7 * part ** 3 + 1.7 * part ** 2;
};

/** Little things that fly out of the middle and are gone at the end. */
const burst = (time: number, count: number, draw: (index: number, size: number) => string) => {
  // Fast at first and slow at the end: at half the time, 0.875 of the way is done.
  const way = 1 - (1 - Math.min(1, Math.max(0, time))) ** 3;
  // Grows to full size at about 0.31 of the time and then shrinks for longer than it grew. The
  // check for the ends is needed: a negative time to the power of 0.6 is NaN, which would spoil
  // the transform, and beyond 1 the sine turns negative and would flip the drawings.
  const size = time <= 0 || time >= 1 ? 0 : Math.sin(Math.PI * time ** 0.6);
  return Array.from({ length: count }, (_, index) => {
    // The half step keeps the first drawing off the horizontal: with a count of 10 they stand at
    // 18, 54, 90 degrees and so on.
    const angle = ((index + 0.5) / count) * Math.PI * 2;
    // Near and far ones alternate, which only closes evenly around the circle with an even count.
    // The farthest centre ends at 192 of 200, where the size has already gone to 0, so nothing is
    // cut off at the edge.
    const far = (index % 2 ? 82 : 92) * way;
    return at(100 + Math.cos(angle) * far, 100 + Math.sin(angle) * far, size, draw(index, size));
  }).join('');
};

/** A picture over a member's darkened photo, half as wide as the phone. */
const overPhoto = (file: string, milliseconds: number, draw: (time: number) => string): Picture => ({
  file: `images/likes/${file}.gif`,
  width: 200,
  height: 200,
  scale: 2,
  milliseconds,
  draw,
});

/**
 * The burst comes first and so flies out from behind the heart. It runs from time 0.18 to 0.88,
 * while the heart is fully settled at 0.4. Odd indexes are sparkles; of the even ones, 0, 4 and 8
 * are white, 2 and 6 rose.
 */
const liked = (time: number) =>
  burst((time - 0.18) / 0.7, 10, (index) =>
    index % 2 ? sparkle(0, 0, 17, tone.lamp) : heart(0, 0, 15, index % 4 ? tone.rose : white),
  ) +
  gradient(['#F0558C', quorelPink], (paint) =>
    at(100, 102, pop(time / 0.4), heart(0, 0, 108, paint, 0, `stroke="${white}" stroke-width="7"`)),
  );

/**
 * Three parts overlap in time: the envelope settles at 0.3, the heart on its upper right corner
 * appears from 0.22 to 0.52, and the burst lasts from 0.3 to 0.9. The heart is drawn last so that
 * it covers the envelope.
 */
const superLiked = (time: number) =>
  burst((time - 0.3) / 0.6, 12, (index) =>
    index % 2 ? sparkle(0, 0, 18, tone.lamp) : heart(0, 0, 14, index % 4 ? tone.lilac : white),
  ) +
  at(
    100,
    108,
    pop(time / 0.3),
    gradient(brand, (paint) => box(-54, -36, 108, 76, 12, paint, `stroke="${white}" stroke-width="6"`)) +
      `<path d="M-46 -26 L0 10 L46 -26" fill="none" stroke="${white}" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`,
  ) +
  gradient(['#F0558C', quorelPink], (paint) =>
    at(146, 64, pop((time - 0.22) / 0.3), heart(0, 0, 54, paint, 10, `stroke="${white}" stroke-width="12"`)),
  );

/** Over a list of members: as wide as the phone, and low, since the members are what counts. */
const listHeader = (file: string, symbolName: string, title: string, caption: string): Picture =>
  illustration(`images/likes/${file}.webp`, 375, 112, () =>
    sheet(
      375,
      112,
      ['#8A45DE', quorelPurple, quorelPink],
      glow(310, 56, 100, '#FFC2DA', 0.6) +
        photoCard(262, 22, 50, 66, 'ken', ['#E6EEFD', '#B5CBF5'], -8) +
        photoCard(310, 16, 50, 66, 'sho', ['#EEEAFB', '#C9BDEE'], 7) +
        shadow(disc(310, 88, 16, white), { dy: 2, blur: 3 }) +
        symbol(310, 88.6, 19, symbolName, { color: quorelPink, stroke: 2.4 }) +
        (title
          ? text(20, 52, title, { size: 24, color: white, weight: 900, anchor: 'start', fit: 226 }) +
            text(20, 78, caption, { size: 13, color: white, anchor: 'start', fit: 226 })
          : heart(52, 58, 44, white, -10) +
            heart(112, 46, 32, tone.rose, 8) +
            heart(164, 68, 38, white, -6) +
            heart(216, 50, 26, tone.rose, 10) +
            sparkle(84, 28, 12, tone.lamp) +
            sparkle(140, 92, 12, tone.lamp) +
            sparkle(194, 24, 10, white)),
      { radius: 0, direction: [0, 0, 1, 0.3] },
    ),
  );

/** Two members, and what is missing between them. */
const nobody = (file: string, middle: string) =>
  emptyView(
    file,
    () =>
      photoCard(20, 36, 36, 47, 'mei', ['#F3EBFD', '#D5BDF5'], -9) +
      photoCard(64, 32, 36, 47, 'ken', ['#E6EEFD', '#B5CBF5'], 9) +
      middle +
      sparkle(104, 26, 10, quorelPink) +
      sparkle(14, 88, 8, quorelPurple),
  );

/**
 * Goes in as the middle of nobody, which paints it over both photos. The disc has the same place
 * and size as the one written out for the heart below; keep them alike so that the empty views
 * match.
 */
const sheetIcon = (name: string, color: string) =>
  shadow(disc(60, 88, 19, white), { dy: 3, blur: 4 }) + symbol(60, 88, 23, name, { color, stroke: 2.2 });

/**
 * An empty title makes listHeader draw hearts in place of words, so the header for likes needs one
 * file for all languages, while the others carry the language at the end of the name. In the phone
 * scene, the badge is moved by -12 both ways before it is placed and scaled, so that it grows
 * around its middle at 250, 474, halfway up the white bar.
 */
export const pictures: Picture[] = [
  overPhoto('like_animation', 1200, liked),
  overPhoto('superlike_animation', 1600, superLiked),

  // The list of likes
  nobody('heart', shadow(disc(60, 88, 19, white), { dy: 3, blur: 4 }) + heart(60, 89.4, 22, quorelPink)),
  nobody('skip', sheetIcon('eye-off', quorelPurple)),
  {
    file: 'icons/to_you_notification/new.webp',
    width: 36,
    height: 16,
    scale: 3,
    lossless: true,
    // The radius is half the height, which makes the ends fully round.
    draw: () =>
      box(0, 0, 36, 16, 8, quorelPink) + text(18, 12, 'NEW', { size: 10.5, color: white, weight: 900 }),
  },
  icon('skip/skip_icon', 24, 'eye-off', { color: palette.skipButtonText }),
  icon('arrow_right_purple', 16, 'chevron-right', { color: quorelPurple, stroke: 2.6 }),
  icon('bottom_tab/heart_gradation', 28, 'heart', { blend: brand, fill: palette.quorelLightPink }),

  // Offers to like several members at once
  listHeader('like_promotion_modal_header', 'heart', '', ''),
  listHeader('super_like_promotion_modal_header_ja', 'mail', 'みてね！', 'メッセージで気持ちを伝えよう'),
  listHeader('super_like_promotion_modal_header_en', 'mail', 'Look at me!', 'Say hello with a message'),
  listHeader('super_like_promotion_modal_header_id', 'mail', 'Lihat aku!', 'Sapa dengan sebuah pesan'),
  listHeader('super_like_promotion_modal_header_pt', 'mail', 'Olhe para mim!', 'Diga oi com uma mensagem'),

  // A match. White words, two photos and a button lie over the scene.
  {
    file: 'backgrounds/match/first_view_background.webp',
    width: 720,
    height: 1440,
    scale: 1,
    // Takes the picture from the video's scene at time 0, so a change to that scene changes this
    // file as well.
    draw: () => matchScene(0),
  },
  {
    file: 'backgrounds/match/background.webp',
    width: 720,
    height: 1440,
    scale: 1,
    // Only the ground and two soft lights, without the scene. The lights reach over the edges, the
    // first one from x -260, so that no full circle shows.
    draw: () =>
      gradient(
        [tone.lavender, '#FFF3F8', tone.blush],
        (paint) => box(0, 0, 720, 1440, 0, paint),
        [0, 0, 0, 1],
      ) +
      glow(120, 260, 380, white, 0.9) +
      glow(640, 900, 420, white, 0.7),
  },
  illustration(
    'backgrounds/match-page2.webp',
    335,
    560,
    () =>
      shadow(box(36, 20, 263, 500, 34, tone.plum)) +
      gradient(['#F9F3FF', '#FFE9F2'], (paint) => box(45, 29, 245, 482, 26, paint)) +
      box(130, 38, 75, 10, 5, tone.plum) +
      photoCard(62, 70, 52, 62, 'yui', ['#FFEAF2', '#F9BBD3']) +
      shadow(box(126, 78, 136, 46, 18, white), { dy: 2, blur: 5, opacity: 0.12 }) +
      box(142, 91, 96, 7, 3.5, tone.lilac) +
      box(142, 105, 60, 7, 3.5, tone.lilac) +
      photoCard(222, 158, 52, 62, 'ken', ['#E6EEFD', '#B5CBF5']) +
      gradient(brand, (paint) => box(72, 166, 136, 46, 18, paint)) +
      box(88, 179, 90, 7, 3.5, white) +
      box(88, 193, 104, 7, 3.5, white) +
      photoCard(62, 246, 52, 62, 'yui', ['#FFEAF2', '#F9BBD3']) +
      shadow(box(126, 254, 74, 46, 18, white), { dy: 2, blur: 5, opacity: 0.12 }) +
      heart(163, 278, 24, quorelPink) +
      shadow(box(72, 336, 191, 92, 18, white), { dy: 3, blur: 7, opacity: 0.16 }) +
      gradient(brand, (paint) => disc(106, 382, 22, paint)) +
      symbol(106, 382, 25, 'calendar-heart', { color: white, stroke: 2.2 }) +
      box(140, 366, 104, 9, 4.5, tone.lilac) +
      box(140, 386, 76, 9, 4.5, tone.lilac) +
      box(62, 456, 211, 36, 18, white) +
      at(250, 474, 1.1, at(-12, -12, 1, badge('arrow-up', quorelPurple))) +
      heart(26, 250, 34, tone.rose, -14) +
      heart(312, 300, 28, quorelPink, 12) +
      sparkle(22, 120, 20, quorelPurple) +
      sparkle(316, 96, 24, quorelPink) +
      sparkle(308, 470, 16, quorelPurple),
    2.4,
  ),
  // "Don't show this again", on the same scene
  drawnIcon(
    'profile-registration/check_with_rect_purple',
    24,
    () => box(1, 1, 22, 22, 6, white) + symbol(12, 12, 17, 'check', { color: quorelPurple, stroke: 3.2 }),
  ),
  drawnIcon('profile-registration/check_with_rect_gray', 24, () =>
    box(2, 2, 20, 20, 5, '#FFFFFF40', `stroke="${white}" stroke-width="2"`),
  ),
];
