/*
 * Draws the pictures around dates: the board, the agreement on a day, and the reminders. Small
 * builders take a language or file name with its words and return one Picture each, and the list
 * at the end calls them once for every variant. The calendar leaf and the clock are shared motifs
 * that return SVG text at a given place and size, and the builders layer them between grounds,
 * glows and sparkles. Drawing happens inside callbacks, so building the list only collects
 * descriptions.
 */
import { icon } from '../icon.ts';
import { badge, brand, drawnIcon, illustration } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { emptyView, photoCard, points, sheet, type Point } from '../poster.ts';
import { at, box, disc, glow, gradient, heart, palette, shadow, sparkle, text, tone } from '../svg.ts';

const { white, quorelPurple, quorelPink, heavyGray, darkGray } = palette;

/** A leaf of a calendar, `size` wide, with something on it. */
const leaf = (x: number, y: number, size: number, inner: string) =>
  at(
    x,
    y,
    size / 100,
    shadow(box(-50, -46, 100, 96, 16, white), { dy: 4, blur: 7 }) +
      gradient(
        brand,
        (paint) =>
          `<path d="M-50 -18 V-30 A16 16 0 0 1 -34 -46 H34 A16 16 0 0 1 50 -30 V-18 Z" fill="${paint}"/>`,
      ) +
      [-24, 24].map((ring) => box(ring - 4, -56, 8, 22, 4, tone.plum)).join('') +
      inner,
  );

/**
 * Every measure is a share of the radius, so the same clock serves at 18, 36 and 42. With 36 the
 * ring is centred 30.24 from the middle and 5.04 thick, which leaves a white edge outside it. Both
 * hands are one path that turns at the centre, 16.56 up and then 11.52 right and 7.2 down, so the
 * round join closes the corner between them.
 */
const clock = (x: number, y: number, radius: number) =>
  shadow(disc(x, y, radius, white), { dy: 3, blur: 5 }) +
  gradient(brand, (paint) =>
    disc(x, y, radius * 0.84, 'none', `stroke="${paint}" stroke-width="${radius * 0.14}"`),
  ) +
  `<path d="M${x} ${y - radius * 0.46} V${y} L${x + radius * 0.32} ${y + radius * 0.2}" fill="none" stroke="${tone.plum}" stroke-width="${radius * 0.13}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** After a request has been posted. */
const posted = (file: string, draw: () => string) =>
  illustration(
    `images/meetup/${file}.webp`,
    240,
    150,
    () =>
      gradient([tone.lavender, tone.blush], (paint) => box(0, 0, 240, 150, 18, paint)) +
      glow(120, 75, 90, white, 0.9) +
      draw() +
      at(146, 92, 1.25, badge('check', quorelPurple, 15)) +
      sparkle(48, 40, 16, quorelPink) +
      sparkle(196, 52, 18, quorelPurple) +
      heart(54, 108, 18, tone.rose, -12),
  );

/**
 * The words start at 20 with a fit of 192 and so end by 212, while the clock's left edge is at 262
 * - 36 = 226. A wider fit would run the title into the clock. The language becomes the end of the
 * file name, as in start-instant-date-modal-header-ja.webp, so a new language needs a call of its
 * own in the list.
 */
const rightNow = (language: string, title: string, caption: string) =>
  illustration(`images/meetup/start-instant-date-modal-header-${language}.webp`, 320, 124, () =>
    sheet(
      320,
      124,
      ['#8A45DE', quorelPurple, quorelPink],
      glow(262, 62, 96, '#FFC2DA', 0.6) +
        clock(262, 62, 36) +
        heart(296, 34, 20, white, 12) +
        heart(226, 96, 15, tone.rose, -12) +
        text(20, 58, title, { size: 22, color: white, weight: 900, anchor: 'start', fit: 192 }) +
        text(20, 84, caption, { size: 12.5, color: white, anchor: 'start', fit: 192 }),
      { radius: 0, direction: [0, 0, 1, 0.3] },
    ),
  );

/** Over the tickets for such dates. */
const ticketTitle = (language: string, title: string) =>
  illustration(`images/meetup/instant-date-title-${language}.webp`, 300, 84, () =>
    sheet(
      300,
      84,
      ['#8A45DE', quorelPurple, quorelPink],
      glow(150, 42, 110, '#FFC2DA', 0.35) +
        heart(38, 30, 16, white, -12) +
        heart(262, 56, 18, tone.rose, 12) +
        sparkle(250, 22, 13, white) +
        sparkle(52, 62, 12, white) +
        text(150, 51, title, { size: 26, color: white, weight: 900, fit: 180 }),
      { radius: 0, direction: [0, 0, 1, 0.3] },
    ),
  );

/**
 * Built as a plain Picture to ask for lossless output at three times the size, 132 by 60 pixels,
 * because the label is tiny.
 */
const free = (language: string, label: string): Picture => ({
  file: `icons/meet-up-post/instant_date_free_${language}.webp`,
  width: 44,
  height: 20,
  scale: 3,
  lossless: true,
  // A corner radius of 10 is half the height, which turns the box into a pill. The fit of 34 keeps
  // 5 units free on either side of the label, so a word of six letters such as 'Grátis' stays
  // inside the round ends just as the two characters of '無料' do.
  draw: () =>
    box(0, 0, 44, 20, 10, quorelPink) +
    text(22, 14.6, label, { size: 12, color: white, weight: 900, fit: 34 }),
});

/**
 * The layout is made for three rows. They start at 186, and 3 × 60 plus two gaps of 8 take 196, so
 * they end at 382 on a sheet 400 high. A fourth would end at 450, past the lower edge. The
 * calendar leaf, at a scale of 0.84 around 118, ends at 160 and stays clear of the first row. Rows
 * are numbered because they are steps in order, so their sequence in each language matters.
 */
const scheduleHelp = (language: string, title: string, rows: readonly Point[]) =>
  illustration(`images/appointment/appointment_modal_${language}.webp`, 312, 400, () =>
    sheet(
      312,
      400,
      [tone.lavender, '#FFF3F8'],
      text(156, 42, title, { size: 20, color: quorelPurple, weight: 900, fit: 280 }) +
        glow(156, 116, 90, white, 0.9) +
        leaf(156, 118, 84, heart(0, 16, 38, quorelPink)) +
        sparkle(88, 88, 15, quorelPink) +
        sparkle(226, 138, 17, quorelPurple) +
        points(16, 186, 280, rows, { height: 60, gap: 8, numbered: true }),
    ),
  );

/** One of the lines that remind of dates. */
const reminder = (file: string, name: string, color: string) =>
  icon(`appointment-reminds-modal/appointment-reminds-modal-${file}`, 24, name, { color, stroke: 2.2 });

/**
 * What is drawn on a leaf is measured in the leaf's own 100 units, with zero near its middle: a
 * heart of 38 on a leaf of 84 comes out about 32 wide. The posted pictures get their motif under
 * the check badge, which covers its lower right part. Hearts in outline pass 'none' as their fill
 * and take the gradient as a stroke, which is how the open calendar differs from the filled one.
 * Icons in white are meant for a coloured or dark ground and can't be seen on a white one. Each
 * help sheet and header has to exist in all four languages, so a change of wording usually touches
 * four calls.
 */
export const pictures: Picture[] = [
  // The board of dates
  icon('meet-up-post/calendar-purple', 24, 'calendar-heart', { color: quorelPurple }),
  icon('meet-up-post/instant_date_lock', 20, 'lock-keyhole', { color: white, stroke: 2.2 }),
  free('ja', '無料'),
  free('pt', 'Grátis'),
  free('id', 'Gratis'),
  free('en', 'FREE'),
  icon('meet-up-post/meetup-info-icon', 20, 'info', { color: heavyGray }),
  icon('meet-up-post/man', 20, 'mars', { color: palette.accentBlue, stroke: 2.4 }),
  icon('meet-up-post/woman', 20, 'venus', { color: quorelPink, stroke: 2.4 }),
  icon('meet-up-post/down-arrow', 20, 'chevron-down', { color: heavyGray }),
  icon('meet-up-post/morning', 20, 'sunrise', { color: quorelPurple }),
  icon('meet-up-post/afternoon', 20, 'sun', { color: quorelPurple }),
  icon('meet-up-post/evening', 20, 'sunset', { color: quorelPurple }),
  icon('meet-up-post/night', 20, 'moon-star', { color: quorelPurple }),
  icon('meet-up-post/whenever', 20, 'infinity', { color: quorelPurple }),
  drawnIcon('meet-up-post/gray-close', 24, () => badge('x', darkGray, 14.4)),
  drawnIcon('circle_close_button', 28, () => badge('x', darkGray, 14.4)),
  emptyView(
    'post',
    () =>
      leaf(56, 62, 62, heart(0, 16, 40, quorelPink)) +
      clock(88, 84, 18) +
      sparkle(100, 34, 12, quorelPurple) +
      sparkle(16, 84, 9, quorelPink),
  ),
  posted('meetup-post-completed-modal', () => leaf(120, 76, 84, heart(0, 16, 38, quorelPink))),
  posted('instant-date-post-completed-modal', () => clock(120, 74, 42)),
  rightNow('ja', '今すぐ会いたい！', 'あなたの近くで募集が届きました'),
  rightNow('en', 'Meet right now!', 'Somebody near you is free'),
  rightNow('id', 'Ketemu sekarang!', 'Ada yang luang di dekatmu'),
  rightNow('pt', 'Um encontro agora!', 'Alguém perto de você está livre'),
  ticketTitle('ja', '今すぐデート'),
  ticketTitle('en', 'Instant date'),
  ticketTitle('id', 'Kencan Instan'),
  ticketTitle('pt', 'Encontro agora'),

  // Agreeing on a day
  icon('schedule/question', 24, 'circle-question-mark', { color: quorelPurple }),
  icon('schedule/date', 20, 'calendar-days', { color: quorelPurple }),
  icon('schedule/time', 20, 'clock', { color: quorelPurple }),
  icon('schedule/minus', 36, 'circle-minus', { color: quorelPurple, stroke: 1.8 }),
  icon('schedule/plus', 36, 'circle-plus', { color: quorelPurple, stroke: 1.8 }),
  icon('schedule/close', 32, 'circle-x', { color: white, stroke: 1.8 }),
  icon('schedule/caption_icon', 24, 'triangle-alert', { color: white }),
  illustration('icons/schedule/heart_calendar.webp', 140, 140, () =>
    leaf(
      70,
      74,
      112,
      gradient(brand, (paint) => heart(0, 17, 42, 'none', 0, `stroke="${paint}" stroke-width="9"`)),
    ),
  ),
  illustration(
    'icons/schedule/heart_calendar_fill.webp',
    140,
    140,
    () =>
      leaf(
        70,
        74,
        112,
        gradient(['#F0558C', quorelPink], (paint) => heart(0, 17, 46, paint)),
      ) +
      sparkle(16, 34, 16, quorelPink) +
      sparkle(126, 122, 14, quorelPurple),
  ),
  scheduleHelp('ja', 'デートの日を決めよう', [
    { icon: 'calendar', title: '候補日を送る', caption: '都合のよい日時を1つから' },
    { icon: 'check', title: 'お相手が選ぶ', caption: '1つ選ぶと日程が決まります' },
    { icon: 'bell', title: '前日にお知らせ', caption: '大切な日を忘れません' },
  ]),
  scheduleHelp('en', 'Find a day for your date', [
    { icon: 'calendar', title: 'Send some days', caption: 'One or more that suit you' },
    { icon: 'check', title: 'They choose one', caption: 'And your date is set' },
    { icon: 'bell', title: 'We remind you both', caption: 'So that nobody forgets' },
  ]),
  scheduleHelp('id', 'Tentukan hari kencan', [
    { icon: 'calendar', title: 'Kirim beberapa tanggal', caption: 'Satu atau lebih yang cocok untukmu' },
    { icon: 'check', title: 'Pasanganmu memilih', caption: 'Dan kencan kalian jadi' },
    { icon: 'bell', title: 'Kami ingatkan kalian', caption: 'Supaya tidak ada yang lupa' },
  ]),
  scheduleHelp('pt', 'Marquem o encontro', [
    { icon: 'calendar', title: 'Envie algumas datas', caption: 'Uma ou mais que sirvam para você' },
    { icon: 'check', title: 'A outra pessoa escolhe', caption: 'E o encontro está marcado' },
    { icon: 'bell', title: 'Nós lembramos os dois', caption: 'Para ninguém esquecer' },
  ]),
  emptyView(
    'appointment',
    () =>
      leaf(
        60,
        64,
        70,
        gradient(brand, (paint) => heart(0, 16, 36, 'none', 0, `stroke="${paint}" stroke-width="9"`)),
      ) +
      sparkle(100, 34, 12, quorelPurple) +
      sparkle(16, 84, 9, quorelPink),
  ),

  // Reminders of the day's dates
  illustration(
    'icons/appointment-reminds-modal/appointment-reminds-modal-title.webp',
    200,
    110,
    () =>
      glow(100, 56, 74, white, 0.45) +
      photoCard(34, 24, 52, 68, 'yui', ['#FFEAF2', '#F9BBD3'], -8) +
      photoCard(114, 24, 52, 68, 'ken', ['#E6EEFD', '#B5CBF5'], 8) +
      leaf(100, 66, 50, heart(0, 16, 42, quorelPink)) +
      sparkle(22, 26, 13, tone.lamp) +
      sparkle(180, 90, 13, tone.lamp),
  ),
  reminder('appointment-title', 'calendar-heart', quorelPurple),
  reminder('appointment-bell', 'bell-ring', white),
  reminder('appointment-cancel', 'calendar-x', palette.badgeRed),
  reminder('withdrawn', 'user-round-x', heavyGray),
  reminder('appointment-requesting', 'calendar-clock', quorelPurple),
  reminder('appointment-succeeded', 'calendar-check', '#1F8F60'),
  reminder('appointment-failed', 'heart-crack', palette.badgeRed),
  reminder('close', 'circle-x', white),
  icon('review/check', 40, 'check', { color: white, stroke: 2.4 }),
];
