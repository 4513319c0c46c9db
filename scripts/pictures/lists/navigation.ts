/*
 * Collects the small pictures that help a person move about an app and read its state: tabs,
 * header buttons, arrows, close buttons and marks. Plain line icons come from a shared helper
 * call, while a drawing made of several shapes, or one that isn't square, builds its own SVG
 * markup. In the records written out here, draw is a function, so their markup is made when it is
 * called and not while the list is built. Shapes are joined as strings, and a later string paints
 * over an earlier one.
 */
import { icon, line, ownSizeIcon } from '../icon.ts';
import { badge, brand, drawnIcon } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { at, cutOut, disc, palette } from '../svg.ts';

/**
 * Some of these colours go straight into SVG attributes between double quotes, so a palette entry
 * has to stay a colour that SVG understands and must not hold a quote.
 */
const { white, quorelPurple, quorelPink, heavyGray, blackPrimary, darkGray } = palette;
/** Screens draw these as small as 10 points wide, so no room is left around the line. */
const arrow = (file: string, side: 'left' | 'right', color: string): Picture => ({
  file: `icons/${file}.webp`,
  width: 12,
  height: 20,
  scale: 1,
  ownSize: true,
  lossless: true,
  // At a scale of 4/3 the 12 by 20 canvas shows only 9 by 15 units of the icon's 24-unit grid. The
  // inner shift of 7.5 and 4.5 picks the middle of that grid: 7.5 to 16.5 across and 4.5 to 19.5
  // down, both centred on 12. The shift sits inside the scaled group, so it counts in grid units;
  // change the width, height or scale and it has to be worked out again.
  draw: () =>
    at(0, 0, 4 / 3, `<g transform="translate(-7.5 -4.5)">${line(`chevron-${side}`, { color })}</g>`),
});

/**
 * Drawings inside drawnIcon use a 24-unit grid whatever the size in points, so check_with_circle
 * has its disc centred on 12 although it is 32 points wide. To centre a shrunken icon, move it by
 * 12 minus 12 times its scale: 12 - 12 * 0.62 = 4.56 for the tick in the grey ring. That ring has
 * radius 11 and a stroke of 1.6, so it ends at 11.8 and isn't cut off at the edge.
 */
export const pictures: Picture[] = [
  // The bottom tabs: the tab bar tints them.
  icon('bottom_tab/home', 28, 'house', { color: heavyGray }),
  icon('bottom_tab/list', 28, 'layout-grid', { color: heavyGray }),
  icon('bottom_tab/calender', 28, 'calendar-heart', { color: heavyGray }),
  icon('bottom_tab/heart', 28, 'heart', { color: heavyGray }),
  icon('bottom_tab/message', 28, 'message-circle', { color: heavyGray }),
  icon('bottom_tab/friend_invite', 28, 'user-round-plus', { color: heavyGray }),
  icon('bottom_tab/mypage', 28, 'circle-user-round', { color: heavyGray }),

  // Headers
  icon('navigation_header/mypage_help', 24, 'circle-question-mark', { color: blackPrimary }),
  icon('navigation_header/setting', 24, 'settings', { color: blackPrimary }),
  icon('navigation_header/header_boost_off', 24, 'rocket', { color: blackPrimary }),
  icon('navigation_header/header_boost_on', 24, 'rocket', { blend: brand, fill: palette.quorelLightPink }),
  icon('navigation_header/header_ranking', 24, 'trophy', { color: blackPrimary }),
  icon('navigation_header/header_notification', 24, 'bell', { color: blackPrimary }),
  icon('navigation_header/header_search_off', 20, 'search', { color: heavyGray }),
  icon('navigation_header/header_search_on', 20, 'search', { color: quorelPurple, stroke: 2.6 }),
  icon('navigation_header/header_search_premium_on', 20, 'search', { color: palette.gold, stroke: 2.6 }),
  icon('search/search', 24, 'search', { color: blackPrimary }),
  drawnIcon(
    'search/search_active',
    24,
    () => line('search', { color: quorelPurple }) + disc(19.5, 4.5, 3.5, quorelPink),
  ),
  icon('skip/skip_nav_icon', 24, 'eye-off', { color: blackPrimary }),
  icon('boost/black-fire', 24, 'flame', { color: blackPrimary }),

  // Arrows
  arrow('arrow-left', 'left', blackPrimary),
  arrow('arrow-right', 'right', heavyGray),
  ownSizeIcon('arrow/arrow-angle-down-icon', 24, 'chevron-down', { color: heavyGray }),
  // These two carry green in their names; what can be pressed is purple everywhere.
  arrow('arrow/arrow-green-left', 'left', quorelPurple),
  arrow('arrow/arrow-green-right', 'right', quorelPurple),

  // Closing
  ownSizeIcon('close_btn', 24, 'x', { color: blackPrimary }),
  ownSizeIcon('close_btn_white', 24, 'x', { color: white }),
  ownSizeIcon('modal/close_white', 24, 'x', { color: white }),
  icon('applovinmax/deletion', 20, 'circle-x', { color: white, fill: heavyGray }),
  icon('boost/close', 28, 'circle-x', { color: white, stroke: 1.6 }),
  {
    file: 'icons/closer/closer.webp',
    width: 20,
    height: 20,
    scale: 1,
    ownSize: true,
    lossless: true,
    // This record is drawn in its own 20 points, not in the grid of 24, so the badge is shrunk by
    // 20 / 24. Its centre moves from 12 to 10, the middle of the picture.
    draw: () => at(0, 0, 20 / 24, badge('x', palette.midiumGray, 13.9)),
  },

  // Marks
  icon('tick/tick', 20, 'check', { color: quorelPurple, stroke: 2.6 }),
  icon('check/check', 40, 'check', { color: white, stroke: 2.4 }),
  icon('profile-detail/check', 40, 'check', { color: white, stroke: 2.4 }),
  drawnIcon('alert/alert', 24, () => badge('exclamation-mark', palette.badgeRed, 14.9)),
  drawnIcon('bad/bad', 40, () => badge('x', palette.badgeRed, 14.4)),
  // The screen tints this one as a whole, so the tick is a hole in the disc.
  drawnIcon('profile-registration/check_with_circle', 32, () =>
    cutOut(
      disc(12, 12, 12, quorelPurple),
      at(4.5, 4.5, 0.62, line('check', { color: '#000000', stroke: 3 })),
      24,
      24,
    ),
  ),
  drawnIcon(
    'profile-registration/check_with_circle_gray',
    32,
    () =>
      disc(12, 12, 11, white, `stroke="${palette.textBorder}" stroke-width="1.6"`) +
      at(12 - 12 * 0.62, 12 - 12 * 0.62, 0.62, line('check', { color: palette.midiumGray, stroke: 2.4 })),
  ),
  icon('setting_email/success_icon', 30, 'mail-check', { color: white }),
  icon('setting_email/error_icon', 30, 'mail-x', { color: white }),
  icon('meet-up-post/question', 20, 'circle-question-mark', { color: quorelPurple }),
  icon('column_2', 20, 'grid-2x2', { color: quorelPurple }),
  icon('column_3', 20, 'grid-3x3', { color: quorelPurple }),
  icon('meet-up-post/instant-date-clock-gradient', 20, 'clock', { blend: brand, stroke: 2.4 }),

  // Buttons with a white label
  icon('mail/mail', 24, 'mail', { color: white }),
  drawnIcon(
    'hearts/double_heart',
    24,
    () =>
      at(1, 1, 0.72, line('heart', { color: white, fill: white })) +
      at(10.5, 9.5, 0.55, line('heart', { color: white, fill: white })),
  ),
  icon('eye/private_mode_icon', 14, 'eye-off', { color: white, stroke: 2.4 }),
  {
    file: 'icons/eye/private_mode_circle_icon.webp',
    width: 32,
    height: 24,
    scale: 2,
    lossless: true,
    // The corner radius of 12 is half the height, which makes the rectangle a pill. The eye
    // shrinks to 24 * 0.75 = 18 points, and starting at 7 and 3 puts its centre at 16 and 12, the
    // middle of the pill.
    draw: () =>
      `<rect width="32" height="24" rx="12" fill="${darkGray}"/>` +
      at(7, 3, 0.75, line('eye-off', { color: white, stroke: 2.2 })),
  },
];
