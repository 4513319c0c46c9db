/*
 * Draws the pictures of a member's profile: marks beside the name, buttons, the safety check and
 * the feedback of others. Single symbols go straight through `icon` or `drawnIcon`, while the
 * larger scenes are put together from local helpers that return markup and leave path and size to
 * the list. `slider` serves two of the feedback scenes, and `report` and `blurredReport` turn row
 * numbers into positions, so their content follows from counts and not from real answers. Note
 * that `line` inside `blurredReport` is a row number which hides the imported function of that
 * name.
 */
import { icon, line } from '../icon.ts';
import { badge, brand, drawnIcon, illustration, marked, richBadge, symbol } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { coin, photoCard, sheet } from '../poster.ts';
import { at, box, disc, glow, gradient, heart, palette, shadow, sparkle, tone } from '../svg.ts';

/**
 * `online` doubles as the colour of a passed check, and `badgeRed` as that of a finding. `report`
 * chooses between them by the symbol's name: `check` gets `online`, and any other name gets red,
 * so a new kind of good result would need its own case there. Its height follows the rows: four of
 * them give 4 * 22 + 16 = 104, so the sheet placed at y 34 ends at 138 in a picture 170 high. With
 * a width of 140, the bars are 88 and 70 wide in turn, which makes them look like lines of text.
 */
const { white, quorelPurple, quorelPink, heavyGray, darkGray, online, badgeRed } = palette;

/**
 * Shared by the camera, video and play symbols and by the heart with its lock, so that they keep
 * one colour and one line width over a photo; changing it here changes all of these. The smaller
 * play button does not use it, since it brings its own dark, half transparent disc and a filled
 * triangle.
 */
const onPhoto = { color: white, stroke: 1.8 };

/** The yellow card, `width` wide, its middle at `x`, `y`. */
const yellowCard = (x: number, y: number, width: number) =>
  at(
    x,
    y,
    width / 14,
    gradient(
      ['#FFE27A', '#F2B01E'],
      (paint) =>
        `<g transform="rotate(8)">${box(-7, -10, 14, 20, 2.5, paint, `stroke="${white}" stroke-width="1.2"`)}<path d="M0 -5 V1.2 M0 4.8 V4.9" stroke="#6B4A00" stroke-width="2.4" stroke-linecap="round"/></g>`,
    ),
  );

/** A scale between two ends with its thumb at `share`, as the answers of others are shown. */
const slider = (x: number, y: number, width: number, share: number) =>
  box(x, y - 2, width, 4, 2, palette.lightGray) +
  shadow(disc(x + width * share, y, 8, quorelPink), { dy: 1, blur: 2 }) +
  box(x - 34, y - 3.5, 24, 7, 3.5, share < 0.5 ? quorelPurple : tone.lilac) +
  box(x + width + 10, y - 3.5, 24, 7, 3.5, share > 0.5 ? quorelPink : tone.lilac);

/** A sheet of findings about a member, its lines ticked one by one. */
const report = (x: number, y: number, width: number, rows: readonly string[]) =>
  shadow(box(x, y, width, rows.length * 22 + 16, 12, white)) +
  rows
    .map(
      (name, index) =>
        at(x + 12, y + 12 + index * 22, 0.62, badge(name, name === 'check' ? online : badgeRed, 15)) +
        box(x + 36, y + 16 + index * 22, width - 52 - (index % 2) * 18, 7, 3.5, palette.lightGray),
    )
    .join('');

/** What others have answered, shown but not to be read: a member pays to see it. */
const blurredReport = () =>
  `<g style="filter:blur(5px)">${[0, 1, 2, 3]
    .map((row) => {
      const top = 20 + row * 132;
      return (
        box(20, top, 120 + (row % 2) * 40, 14, 7, palette.darkGray) +
        disc(48, top + 62, 26, tone.lilac) +
        disc(48, top + 62, 14, white) +
        [0, 1, 2]
          .map(
            (line) =>
              box(96, top + 36 + line * 24, 70, 9, 4.5, palette.midiumGray) +
              box(186, top + 36 + line * 24, 168, 9, 4.5, palette.paleWhite) +
              box(186, top + 36 + line * 24, 52 + ((row + line) % 3) * 44, 9, 4.5, quorelPurple),
          )
          .join('')
      );
    })
    .join('')}</g>`;

/**
 * For `slider`, `share` runs from 0 to 1 along the track. In the feedback preview, 0.72 puts the
 * thumb at 76 + 148 * 0.72 = 182.56 and lights the right end, 0.3 puts it at 120.4 and lights the
 * left one; exactly 0.5 would light neither. The ends reach 34 beyond the track on both sides,
 * from 42 to 258, and so fit the card from 22 to 278. Cards repeat every 64 with a height of 54.
 * The coin scene draws its own tracks without ends, because its card is narrower. In the safety
 * scene, the shield comes after photo and report because it overlaps them.
 */
export const pictures: Picture[] = [
  // Beside the name, and the lines below it
  drawnIcon(
    'profile-detail/check_blue_profile_detail',
    20,
    () =>
      line('badge', { color: palette.accentBlue, fill: palette.accentBlue }) +
      symbol(12, 12, 12, 'check', { color: white, stroke: 3.4 }),
  ),
  drawnIcon('profile-detail/heart_pink', 20, () => heart(12, 12.6, 21, quorelPink)),
  icon('profile-detail/comment_profile_detail_blue', 20, 'message-circle-more', {
    color: quorelPurple,
    stroke: 2.2,
  }),
  icon('calendar/calendar', 20, 'calendar-days', { color: heavyGray }),
  icon('location_pin/location_pin', 20, 'map-pin', { color: heavyGray }),
  icon('eye', 20, 'eye', { color: heavyGray }),

  // Over the photo
  drawnIcon(
    'profile-detail/research',
    24,
    () =>
      disc(12, 12, 12, white) + symbol(12, 12, 15, 'user-round-search', { color: quorelPurple, stroke: 2.4 }),
  ),
  icon('profile-detail/raw_camera_white', 52, 'camera', onPhoto),
  icon('profile-detail/raw_video_white', 52, 'video', onPhoto),
  icon('profile-detail/video_play_white', 40, 'circle-play', onPhoto),
  drawnIcon('profile-detail/heart_lock_white', 40, () => marked('heart', 'lock-keyhole', onPhoto)),
  drawnIcon(
    'profile-detail/play_button',
    24,
    () => disc(12, 12, 11, '#150F1E99') + symbol(12.6, 12, 11, 'play', { color: white, fill: white }),
  ),
  illustration('icons/yellow_card/userDetail_yellowcard.webp', 64, 80, () => shadow(yellowCard(32, 40, 44))),

  // The round buttons at the lower edge
  icon('profile-detail/letter', 32, 'mail', { blend: brand }),
  drawnIcon('profile-detail/arrow-letter', 32, () => marked('mail', 'arrow-up', { color: quorelPink })),
  icon('profile-detail/skip', 32, 'x', { color: heavyGray, stroke: 2.4 }),
  illustration(
    'icons/floating-button/floating-gray-circle.webp',
    80,
    80,
    () => `<g style="filter:drop-shadow(0 2px 3px #3B1F6638)">${disc(40, 38.5, 34, palette.midiumGray)}</g>`,
  ),
  icon('meet-up-post/instant-date-clock-yellow', 20, 'clock', { color: palette.meetupYellow, stroke: 2.4 }),

  // What others say about a member
  icon('profile-detail/attention_pink', 20, 'triangle-alert', { color: quorelPink, stroke: 2.2 }),
  icon('profile-detail/check_blue', 20, 'circle-check', { color: online, stroke: 2.2 }),
  icon('profile-detail/hunter', 32, 'bow-arrow', { color: palette.lightBrown }),
  icon('profile-detail/princess', 32, 'crown', { color: palette.lightBrown }),
  icon('profile-detail/sniper', 32, 'crosshair', { color: palette.lightBrown }),
  icon('profile-detail/apprentice', 32, 'sprout', { color: palette.lightBrown }),
  illustration('icons/profile-detail/picked-up-data-blur.webp', 375, 560, blurredReport, 1.5),

  // The safety check
  drawnIcon('images/violation_checker/check', 20, () => badge('check', online, 15)),
  drawnIcon('images/violation_checker/alert', 20, () => badge('exclamation-mark', badgeRed, 14.9)),
  illustration(
    'images/violation_checker/point_icon.webp',
    120,
    96,
    () =>
      coin(42, 58, 27) +
      coin(80, 42, 32) +
      sparkle(20, 22, 12, quorelPink) +
      sparkle(110, 82, 10, quorelPurple),
  ),
  illustration('images/violation_checker/violation_checker_modal_bg_ja.webp', 300, 170, () =>
    sheet(
      300,
      170,
      ['#8A45DE', quorelPurple, quorelPink],
      glow(150, 90, 130, '#FFC2DA', 0.5) +
        photoCard(34, 34, 74, 96, 'ken', ['#E6EEFD', '#B5CBF5'], -7) +
        report(122, 34, 140, ['check', 'check', 'exclamation-mark', 'check']) +
        shadow(disc(108, 126, 24, white), { dy: 3, blur: 5 }) +
        symbol(108, 126, 30, 'shield-check', { color: quorelPurple, stroke: 2.2 }) +
        sparkle(280, 26, 14, white) +
        sparkle(22, 150, 11, white),
      { radius: 0 },
    ),
  ),

  // What those say who have met them
  icon('images/feedback/help', 20, 'circle-question-mark', { color: quorelPurple }),
  illustration('images/feedback/preview.webp', 300, 220, () =>
    sheet(
      300,
      220,
      [tone.lavender, tone.blush],
      [0.72, 0.3, 0.86]
        .map(
          (share, index) =>
            shadow(box(22, 18 + index * 64, 256, 54, 14, white), { dy: 2, blur: 5, opacity: 0.1 }) +
            box(110, 27 + index * 64, 80, 7, 3.5, darkGray) +
            slider(76, 52 + index * 64, 148, share),
        )
        .join(''),
    ),
  ),
  drawnIcon('images/feedback/modal/top', 48, () => richBadge('messages-square', brand, 14)),
  illustration('images/feedback/modal/footer.webp', 300, 190, () =>
    sheet(
      300,
      190,
      [tone.lavender, tone.blush],
      glow(150, 80, 120, white, 0.9) +
        photoCard(28, 24, 58, 74, 'mei', ['#F3EBFD', '#D5BDF5'], -8) +
        photoCard(121, 14, 58, 74, 'yui', ['#FFEAF2', '#F9BBD3']) +
        photoCard(214, 24, 58, 74, 'rin', ['#FFF6DE', '#F6DB9B'], 8) +
        symbol(150, 110, 26, 'chevron-down', { color: quorelPurple, stroke: 3 }) +
        shadow(box(22, 128, 256, 46, 14, white), { dy: 2, blur: 5, opacity: 0.1 }) +
        slider(76, 151, 148, 0.74),
    ),
  ),
  illustration('images/feedback/coin_modal/top.webp', 300, 170, () =>
    sheet(
      300,
      170,
      ['#8A45DE', quorelPurple, quorelPink],
      glow(150, 90, 130, '#FFC2DA', 0.5) +
        photoCard(34, 34, 74, 96, 'sho', ['#EEEAFB', '#C9BDEE'], -7) +
        shadow(box(122, 34, 150, 104, 12, white)) +
        [0.7, 0.35, 0.8]
          .map(
            (share, index) =>
              box(138, 54 + index * 32, 118, 4, 2, palette.lightGray) +
              disc(138 + 118 * share, 56 + index * 32, 7, quorelPink),
          )
          .join('') +
        coin(110, 128, 20) +
        sparkle(282, 24, 14, white) +
        sparkle(22, 150, 11, white),
      { radius: 0 },
    ),
  ),
  illustration(
    'images/edit_profile/raw_media/camera.webp',
    40,
    40,
    () =>
      gradient(brand, (paint) => disc(20, 20, 20, paint)) +
      symbol(20, 20, 23, 'camera', { color: white, stroke: 2 }),
  ),
];
