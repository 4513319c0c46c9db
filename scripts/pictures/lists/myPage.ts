/*
 * Draws the pictures of the my page menu, of balances and ranks, of the flags laid on a member's
 * photo and of the like button. Everything sits directly in one list, without local helpers:
 * simple symbols are a single call, and shapes that are not square are objects with a `draw` of
 * their own. `blend` colours a symbol with a run of colours, `brand` for the usual tiles and
 * `golden` for the paid ones, while `color` gives it a single one.
 */
import { icon, line } from '../icon.ts';
import { badge, brand, drawnIcon, golden, richBadge, symbol } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { at, box, cutOut, disc, gradient, heart, palette, sparkle, text, tone } from '../svg.ts';

const { white, quorelPurple, quorelPink } = palette;

/**
 * Some entries depend on sizes that belong together. In the plus mark, the badge is scaled to 21
 * of 24 and moved by 1.5, which leaves an even white rim of 1.5. In the letter with a heart, a
 * heart of size 13 is cut out and one of 9.4 is drawn at the same centre, so a clear gap remains
 * between the pink heart and the letter; move or resize both together. The yellow card turns
 * around 8, 10, the middle of its own box, so the tilt does not shift it.
 */
export const pictures: Picture[] = [
  // The menu's tiles
  icon('my_page/mypage_alert', 28, 'bell', { blend: brand }),
  icon('my_page/mypage_foot_print', 28, 'footprints', { blend: brand }),
  icon('my_page/mypage_appointment', 28, 'calendar-heart', { blend: brand }),
  icon('my_page/mypage_favorite', 28, 'star', { blend: brand }),
  icon('my_page/mypage_memo', 28, 'notebook-pen', { blend: brand }),
  icon('my_page/mypage_outgoing_like', 28, 'hand-heart', { blend: brand }),
  icon('my_page/how_to_use_points', 28, 'coins', { blend: brand }),
  icon('my_page/mypage_live', 28, 'video', { blend: brand }),
  icon('my_page/cracker', 40, 'party-popper', { color: white }),
  icon('my_page/lock', 28, 'lock-keyhole-open', { color: white }),
  icon('my_page/vip', 28, 'crown', { blend: golden }),
  icon('my_page/quorelclub', 28, 'gem', { blend: golden }),

  // Balances
  icon('my_page/remain_like', 16, 'heart', { color: quorelPink, stroke: 2.4 }),
  drawnIcon(
    'my_page/remain_point',
    16,
    () =>
      disc(12, 12, 10, 'none', `stroke="${quorelPink}" stroke-width="2.4"`) +
      `<path d="M10 17 V7.5 H13 A3 3 0 0 1 13 13.5 H10" fill="none" stroke="${quorelPink}" stroke-width="2.4" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  icon('my_page/remain_coin', 16, 'coins', { color: quorelPink, stroke: 2.4 }),
  icon('live/cash', 16, 'wallet', { color: quorelPink, stroke: 2.4 }),
  {
    file: 'icons/my_page/point_pass_mode_value.webp',
    width: 40,
    height: 20,
    scale: 3,
    lossless: true,
    // Arrow sign and letter share the pill, with their middles near 11.5 and 26.5. The symbol is
    // placed by its centre, at half the height, but the text by its baseline, hence 14.2 and not
    // 10.
    draw: () =>
      gradient(brand, (paint) => box(0, 0, 40, 20, 10, paint)) +
      symbol(11.5, 10, 12, 'refresh-cw', { color: white, stroke: 2.8 }) +
      text(26.5, 14.2, 'P', { size: 12, color: white, weight: 900 }),
  },
  drawnIcon(
    'my_page/plus',
    24,
    () => disc(12, 12, 12, white) + at(1.5, 1.5, 0.875, badge('plus', quorelPurple, 16)),
  ),

  // Paid ranks and other marks of a member
  drawnIcon('my_page/gold_icon2', 24, () => richBadge('star', golden, 14, { fill: white })),
  drawnIcon('my_page/vip_icon2', 26, () =>
    richBadge('crown', [tone.plum, tone.night], 15, { color: tone.lamp, fill: tone.lamp }),
  ),
  drawnIcon('profile-detail/vip', 30, () =>
    richBadge('crown', [tone.plum, tone.night], 15, { color: tone.lamp, fill: tone.lamp }),
  ),
  drawnIcon(
    'profile-detail/income_certified_icon',
    30,
    () =>
      gradient(['#5BB894', '#2B8466'], (paint) => line('badge', { color: paint, fill: paint, stroke: 2 })) +
      symbol(12, 12, 13.5, 'banknote', { color: white, stroke: 2.6 }),
  ),

  // Mission marks
  drawnIcon('mission/mission_clear', 60, () => badge('check', `${quorelPurple}`, 15)),
  drawnIcon(
    'mission/mission_section_more',
    60,
    () =>
      disc(12, 12, 12, palette.statusButtonBackground) +
      symbol(12, 12, 12, 'arrow-right', { color: quorelPurple }),
  ),

  // Beside the name of the plan
  icon('my_page/free_plan', 14, 'user-round', { color: palette.secondaryText, stroke: 2.4 }),
  icon('my_page/purchased_plan', 14, 'crown', { color: white, stroke: 2.4 }),

  {
    file: 'images/safety_center/safety_center_icon.webp',
    width: 24,
    height: 26.6,
    scale: 2.4,
    lossless: true,
    // The picture is 2.6 higher than the symbol's grid of 24, so moving it down by 1.3 keeps it in
    // the middle.
    draw: () => at(0, 1.3, 1, line('shield-check', { color: white, stroke: 2.2 })),
  },

  // Marks on a member's photo
  {
    file: 'icons/search-result/new_user_icon.webp',
    width: 36,
    height: 48,
    scale: 3,
    lossless: true,
    // The flag starts at y 0 without a margin, so it looks as if it hung from the picture's upper
    // edge. Its lower edge rises to 35.5 in the middle between two tails, and the word with its
    // baseline at 27.5 stays clear of that notch. `fit` is 26, a little less than the flag's width
    // of 30.
    draw: () =>
      gradient(
        brand,
        (paint) => `<path d="M3 0 H33 V40 Q33 44 29.5 42 L18 35.5 L6.5 42 Q3 44 3 40 Z" fill="${paint}"/>`,
        [0, 0, 0.6, 1],
      ) +
      sparkle(18, 10, 11, white) +
      text(18, 27.5, 'NEW', { size: 11.5, color: white, weight: 900, fit: 26 }),
  },
  {
    file: 'icons/search-result/vip_flag.webp',
    width: 36,
    height: 55,
    scale: 3,
    lossless: true,
    // The thin inner line is an open path: it starts and ends at y 0 and is not closed, so no
    // stroke runs along the upper edge, where the flag should seem to go on. It keeps 2.4 from the
    // sides and follows the notch, so a change to the flag's outline needs the same change here.
    draw: () =>
      gradient(
        [tone.plum, tone.night],
        (paint) => `<path d="M3 0 H33 V47 Q33 51 29.5 49 L18 42 L6.5 49 Q3 51 3 47 Z" fill="${paint}"/>`,
        [0, 0, 0, 1],
      ) +
      `<path d="M5.4 0 V45.6 L18 38.2 L30.6 45.6 V0" fill="none" stroke="${tone.lamp}" stroke-width="1" stroke-linejoin="round"/>` +
      symbol(18, 14, 17, 'crown', { color: tone.lamp, fill: tone.lamp }) +
      text(18, 33, 'VIP', { size: 11, color: tone.lamp, weight: 900 }),
  },
  {
    file: 'icons/search-result/gold_member_medal.webp',
    width: 36,
    height: 55,
    scale: 3,
    lossless: true,
    // The ribbon is drawn first because the medal has to hide its pointed end: the ribbon reaches
    // y 30, while the disc with its outline begins at 20.5. The pale stripe lies between the two
    // for the same reason and ends at 28, behind the disc.
    draw: () =>
      gradient(brand, (paint) => `<path d="M9 0 H27 V24 L18 30 L9 24 Z" fill="${paint}"/>`) +
      `<path d="M15 0 H21 V28 H15 Z" fill="#FFFFFF" opacity="0.35"/>` +
      gradient(golden, (paint) => disc(18, 36, 14.5, paint, `stroke="${white}" stroke-width="2"`)) +
      disc(18, 36, 10.8, 'none', `stroke="#FFF3CF" stroke-width="1" opacity="0.8"`) +
      symbol(18, 35.8, 14, 'star', { color: white, fill: white }),
  },
  drawnIcon('yellow_card/yellow_card', 24, () =>
    at(
      4.5,
      1.5,
      1,
      gradient(
        ['#FFD95E', '#F2B01E'],
        (paint) =>
          `<g transform="rotate(8 8 10)">${box(1, 0, 14, 20, 2.5, paint, 'stroke="#FFFFFF" stroke-width="1.4"')}<path d="M8 5 V11.2 M8 14.8 V14.9" stroke="#6B4A00" stroke-width="2.4" stroke-linecap="round"/></g>`,
      ),
    ),
  ),

  // The like button
  {
    file: 'icons/floating-button/floating-circle.webp',
    width: 80,
    height: 80,
    scale: 3,
    // The disc sits at 38.5 and not at 40, which leaves 5.5 + 2 below it for the shadow, against
    // 4.5 above. The last two digits of the shadow's colour are its opacity, 56 of 255 or about 22
    // percent. The gray circle in the member profile list has the same measures, so the two can
    // take each other's place without a jump; keep them equal.
    draw: () => `<g style="filter:drop-shadow(0 2px 3px #3B1F6638)">${disc(40, 38.5, 34, white)}</g>`,
  },
  drawnIcon('profile-detail/heart', 32, () =>
    gradient(['#F0558C', quorelPink], (paint) => heart(12, 12.6, 21, paint)),
  ),
  drawnIcon(
    'profile-detail/like_with_message',
    36,
    () =>
      gradient(brand, (paint) =>
        cutOut(
          box(1, 5, 20, 15.5, 3.6, paint),
          `<path d="M4.6 9 L10 13 Q11 13.8 12 13 L17.4 9" fill="none" stroke="#000000" stroke-width="1.7" stroke-linecap="round"/>${heart(19, 5.8, 13, '#000000')}`,
          24,
          24,
        ),
      ) + heart(19, 5.8, 9.4, quorelPink),
  ),
  {
    file: 'icons/profile-detail/speech-balloon.webp',
    width: 36.57,
    height: 34.35,
    scale: 3,
    lossless: true,
    // The right arc asks for a radius of 12.6 although its ends are 26 apart. SVG enlarges a
    // radius that is too small to reach, here to 13, so the side becomes a half circle whose
    // outermost point is 23 + 13 = 36, within the width of 36.57. Moving the ends further apart
    // would widen the balloon as well and could push it over the edge.
    draw: () =>
      gradient(
        brand,
        (paint) =>
          `<path d="M19 1 H23 A12.6 12.6 0 0 1 23 27 H17 Q12 32.5 5.5 33 Q8.6 29.4 8.4 24.6 A12.8 12.8 0 0 1 19 1 Z" fill="${paint}"/>`,
      ),
  },
];
