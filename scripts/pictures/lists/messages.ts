/*
 * Draws the pictures of the talk tab and of a single chat: checkboxes, filters, input buttons,
 * marks on messages, empty views and the scenes shown around sending. `pill`, `tick` and
 * `attachment` return finished entries, whereas `bubble` and `textLines` return markup that the
 * scenes combine. Most square marks go through `drawnIcon` and are laid out on a grid of 24 units
 * whatever their final size; pictures with other proportions are written as plain objects with
 * their own width and height. A few buttons use `cutOut`, so that their symbol is an opening and
 * not a white shape.
 */
import { mark } from '../brand.ts';
import { icon, line } from '../icon.ts';
import { brand, drawnIcon, golden, illustration, richBadge, symbol } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { emptyView, photoCard, sheet } from '../poster.ts';
import {
  at,
  box,
  cutOut,
  disc,
  glow,
  gradient,
  heart,
  palette,
  shadow,
  sparkle,
  text,
  tone,
} from '../svg.ts';

const { white, quorelPurple, quorelPink, heavyGray } = palette;

/** A word in a rounded field, for a line of text. */
const pill = (
  file: string,
  width: number,
  height: number,
  label: string,
  colors: readonly string[],
): Picture => ({
  file: `icons/${file}.webp`,
  width,
  height,
  scale: 3,
  lossless: true,
  // All measures follow from the size, so one formula serves pills of different heights. For NOW
  // at 46 by 18 the corner radius is 9, the letters are 11.16 high in size, their baseline lies at
  // 12.96 and `fit` is 36, which leaves 5 at either end for the round corners. Two equal colours,
  // as NEWS passes, give a flat fill through the same path.
  draw: () =>
    gradient(colors, (paint) => box(0, 0, width, height, height / 2, paint)) +
    text(width / 2, height * 0.72, label, {
      size: height * 0.62,
      color: white,
      weight: 900,
      fit: width - 10,
    }),
});

/** A box to tick: filled or empty. */
const tick = (file: string, points: number, isOn: boolean) =>
  drawnIcon(file, points, () =>
    isOn
      ? box(1, 1, 22, 22, 6, quorelPurple) + symbol(12, 12, 17, 'check', { color: white, stroke: 3.2 })
      : box(2, 2, 20, 20, 5, white, `stroke="${palette.midiumGray}" stroke-width="2"`),
  );

/** What can be sent besides text: its own disc under the input. */
const attachment = (file: string, name: string) =>
  drawnIcon(
    `chat/${file}`,
    60,
    () =>
      disc(12, 12, 10.5, palette.statusButtonBackground) + symbol(12, 12, 11, name, { color: quorelPurple }),
  );

/**
 * Only the width varies; the body is 38 high and the tail hangs down to 45. The shape is drawn
 * with its tail at the left, and for `right` it is mirrored and moved back by its width, so it
 * still covers `x` to `x + width`: at x 42 and width 58 the tail's tip lands at 98 instead of 44.
 * Keep the width at 30 or more, since the lower edge runs from `width - 14` back to 16 and would
 * otherwise fold over itself. Words must be drawn outside, or they would be mirrored too.
 */
const bubble = (x: number, y: number, width: number, paint: string, side: 'left' | 'right') =>
  shadow(
    `<g transform="translate(${x} ${y})${side === 'right' ? ` translate(${width} 0) scale(-1 1)` : ''}"><path d="M14 0 H${width - 14} A14 14 0 0 1 ${width} 14 V24 A14 14 0 0 1 ${width - 14} 38 H16 Q10 44 2 45 Q5 40 4 34 Q0 30 0 24 V14 A14 14 0 0 1 14 0 Z" fill="${paint}"/></g>`,
    { dy: 3, blur: 5 },
  );

/**
 * Bars stand in for words, one for each width, 6 high and 12 apart. `y` is the top of the first
 * bar, not a baseline: four widths from y 40 have their tops at 40, 52, 64 and 76 and end at 82.
 */
const textLines = (x: number, y: number, widths: readonly number[], color: string) =>
  widths.map((width, index) => box(x, y + index * 12, width, 6, 3, color)).join('');

/**
 * Both states of `tick` cover the same area, so a box does not jump when it changes: the filled
 * one runs from 1 to 23, and the empty one from 2 to 22 with an outline adding 1 on each side. In
 * the blurred message, the background stays outside the blurred group, which keeps its edges sharp
 * and leaves no pale rim. Sizes with fractions, such as 161.8, are given to both the picture and
 * its `sheet` and must stay equal.
 */
export const pictures: Picture[] = [
  // The rows of the talk tab
  tick('check/check_on', 24, true),
  tick('check/check_off', 24, false),
  drawnIcon(
    'pin/pin-icon',
    24,
    () =>
      disc(12, 12, 11, quorelPurple, `stroke="${white}" stroke-width="2"`) +
      symbol(12, 12.4, 13, 'pin', { color: white, fill: white, stroke: 2.4 }),
  ),
  // Tinted as a whole, so the tick is a hole.
  drawnIcon('official_user/official_user_icon', 20, () =>
    cutOut(
      line('badge', { color: quorelPurple, fill: quorelPurple }),
      symbol(12, 12, 12, 'check', { color: '#000000', stroke: 3.4 }),
      24,
      24,
    ),
  ),
  {
    file: 'icons/paper-plane/paper-plane-with-hart-icon.webp',
    width: 24,
    height: 26,
    scale: 2,
    lossless: true,
    // The plane is scaled to 0.9 and moved down by 4, so its grid of 24 becomes 21.6 and ends at
    // 25.6, just within the height of 26. That frees the upper left corner for the heart, which is
    // drawn last and lies over the plane.
    draw: () =>
      at(0, 4, 0.9, line('send', { color: palette.messageListRedText, stroke: 2.4 })) +
      heart(5, 5, 9, palette.messageListRedText),
  },
  pill('chat/instant_date_icon', 46, 18, 'NOW', brand),
  pill('message_list/news', 48, 20, 'NEWS', [quorelPurple, quorelPurple]),
  icon('message_list/fixed_send_button', 18, 'send', { blend: brand, stroke: 2.2 }),
  icon('delete/delete-icon', 24, 'trash-2', { color: white }),
  icon('memo/memo_icon', 16, 'notebook-pen', { color: heavyGray, stroke: 2.2 }),
  icon('chat/message_template/question', 20, 'circle-question-mark', { color: quorelPurple }),

  // The filters of the talk tab
  drawnIcon(
    'images/matched_user_filter/filter_on',
    32,
    () =>
      disc(12, 12, 12, quorelPurple) +
      symbol(12, 12, 13, 'sliders-horizontal', { color: white, stroke: 2.4 }),
  ),
  drawnIcon(
    'images/matched_user_filter/filter_off',
    32,
    () =>
      disc(12, 12, 11.4, white, `stroke="${quorelPurple}" stroke-width="1.2"`) +
      symbol(12, 12, 13, 'sliders-horizontal', { color: quorelPurple, stroke: 2.4 }),
  ),
  {
    file: 'images/matched_user_filter/gold_vip.webp',
    width: 62,
    height: 28,
    scale: 3,
    lossless: true,
    // Both badges grow from the grid of 24 to the full height of 28. The first covers 0 to 28 and
    // the second 34 to 62, which leaves a gap of 6 and ends exactly at the picture's width; a
    // change of scale or gap has to be matched there.
    draw: () =>
      at(0, 0, 28 / 24, richBadge('star', golden, 14, { fill: white })) +
      at(
        34,
        0,
        28 / 24,
        richBadge('crown', [tone.plum, tone.night], 15, { color: tone.lamp, fill: tone.lamp }),
      ),
  },

  emptyView(
    'message',
    () =>
      bubble(20, 32, 62, white, 'left') +
      heart(51, 51, 20, quorelPink) +
      gradient(brand, (paint) => bubble(42, 66, 58, paint, 'right')) +
      [58, 71, 84].map((x) => disc(x, 85, 3.6, white)).join('') +
      sparkle(98, 36, 12, quorelPurple) +
      sparkle(22, 96, 9, quorelPink),
  ),
  emptyView(
    'note',
    () =>
      shadow(box(34, 24, 54, 70, 9, white)) +
      [34, 46, 58, 70, 82].map((y) => box(29, y - 2, 11, 4, 2, quorelPurple)).join('') +
      textLines(48, 40, [30, 24, 30, 16], tone.lilac) +
      shadow(disc(88, 88, 17, white), { dy: 3, blur: 4 }) +
      symbol(88, 88, 20, 'pencil', { color: quorelPink, stroke: 2.4 }) +
      sparkle(98, 36, 12, quorelPurple) +
      sparkle(18, 60, 9, quorelPink),
  ),

  // The head of a chat
  icon('chat/calls_phone_icon', 24, 'phone', { color: quorelPurple }),
  icon('chat/calls_video_icon', 24, 'video', { color: quorelPurple }),
  icon('chat/empty/warning_icon', 24, 'triangle-alert', { color: white }),
  icon('chat/empty/pulldown_open', 24, 'chevron-down', { color: white }),
  icon('chat/empty/pulldown_close', 24, 'chevron-up', { color: white }),

  // Its input
  icon('chat/chat-attach-button', 28, 'circle-plus', { color: quorelPurple }),
  icon('chat/gift', 28, 'gift', { color: quorelPurple }),
  icon('calendar/calendar_with_clock', 28, 'calendar-clock', { color: quorelPurple }),
  // Tinted as a whole, so the arrow is a hole.
  drawnIcon('chat/send-button', 32, () =>
    cutOut(
      disc(12, 12, 11.5, quorelPurple),
      symbol(12, 12, 14, 'arrow-up', { color: '#000000', stroke: 2.8 }),
      24,
      24,
    ),
  ),
  attachment('chat-photo-icon', 'image'),
  attachment('chat-camera-icon', 'camera'),
  attachment('chat-message-template', 'message-square-text'),
  attachment('calendar', 'calendar-heart'),

  // Its messages
  drawnIcon('chat/chat-quorel-icon', 24, () => gradient(brand, (paint) => at(12, 12, 0.27, mark(paint)))),
  {
    file: 'icons/chat/chat-read-check-icon.webp',
    width: 14,
    height: 10,
    scale: 4,
    lossless: true,
    // The tick is drawn by hand to fill a canvas wider than it is high. Round caps add half the
    // stroke, 1.1, around the points, so it spans 0.9 to 13.1 across and about 0.7 to 9.5 down; a
    // thicker stroke would soon be cut.
    draw: () =>
      `<path d="M2 5.4 L5.4 8.4 L12 1.8" fill="none" stroke="${quorelPurple}" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"/>`,
  },
  drawnIcon('chat/chat_recommend_gold_member', 32, () =>
    richBadge('check-check', golden, 15, { stroke: 2.8 }),
  ),
  drawnIcon('chat/calls_phone_fill_icon', 24, () =>
    line('phone', { color: quorelPurple, fill: quorelPurple, stroke: 1.4 }),
  ),
  illustration(
    'icons/chat/chat-message-blur.webp',
    265,
    65,
    () =>
      box(0, 0, 265, 65, 0, palette.backgroundColor) +
      `<g style="filter:blur(4px)">${[200, 232, 128].map((width, index) => box(14, 13 + index * 16, width, 8, 4, palette.midiumGray)).join('')}</g>`,
    2,
  ),

  // What a chat asks before a message goes out
  illustration(
    'icons/chat/point.webp',
    64,
    64,
    () =>
      shadow(
        gradient(golden, (paint) => disc(32, 31, 26, paint)) +
          disc(32, 31, 20, 'none', 'stroke="#FFF3CF" stroke-width="1.8"') +
          text(32, 41, 'P', { size: 28, color: white, weight: 900 }),
        { dy: 2, blur: 3 },
      ) +
      sparkle(56, 10, 11, quorelPink) +
      sparkle(7, 54, 9, quorelPurple),
  ),
  tick('chat/ask-every-time-checkbox-on', 20, true),
  tick('chat/ask-every-time-checkbox-off', 20, false),
  illustration('backgrounds/paid_member_promotion_bg.webp', 300, 161.8, () =>
    sheet(
      300,
      161.8,
      ['#8A45DE', quorelPurple, quorelPink],
      glow(150, 80, 130, '#FFC2DA', 0.55) +
        photoCard(22, 36, 66, 84, 'ken', ['#E6EEFD', '#B5CBF5'], -6) +
        photoCard(212, 36, 66, 84, 'yui', ['#FFEAF2', '#F9BBD3'], 6) +
        bubble(100, 30, 84, white, 'left') +
        textLines(114, 41, [54, 38], tone.lilac) +
        bubble(116, 86, 84, '#FFE1EC', 'right') +
        heart(158, 106, 20, quorelPink) +
        sparkle(196, 28, 13, tone.lamp) +
        sparkle(98, 138, 11, white),
      { radius: 0 },
    ),
  ),
  illustration(
    'backgrounds/age_certification/age_certification_heading.webp',
    140,
    70.9,
    () =>
      shadow(box(22, 8, 84, 54, 9, white), { dy: 3, blur: 5 }) +
      disc(44, 29, 9, tone.lilac) +
      `<path d="M30 51 Q30 41 44 41 Q58 41 58 51 Z" fill="${tone.lilac}"/>` +
      textLines(66, 22, [30, 22, 30], palette.lightGray) +
      shadow(disc(106, 47, 19, quorelPink, `stroke="${white}" stroke-width="3"`), { dy: 2, blur: 3 }) +
      text(106, 52.5, '18+', { size: 15, color: white, weight: 900 }) +
      sparkle(128, 16, 11, white) +
      sparkle(12, 56, 9, white),
  ),
];
