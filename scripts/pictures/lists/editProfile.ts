/*
 * Collects the pictures for editing a profile: badges for the main photo, help about movies,
 * sample photos and the launcher icons to choose from. The helpers at the top turn words or
 * colours into one Picture each, and the list spreads in groups that are generated from small
 * tables. A row in such a table decides file names as well as looks, so renaming or reordering
 * rows changes which files come out.
 */
import { icon } from '../icon.ts';
import { badge, brand, drawnIcon, illustration, symbol } from '../parts.ts';
import { photo } from '../photos.ts';
import type { Picture } from '../picture.ts';
import { coin, photoCard, points, sheet, type Point } from '../poster.ts';
import { at, box, disc, glow, gradient, palette, shadow, sparkle, text, tone } from '../svg.ts';

const { white, quorelPurple, quorelPink, blackPrimary } = palette;

/** On the main photo's lower corner. The word beside the icon is the client's. */
const photoBadge = (file: string, colors: readonly string[], name: string): Picture =>
  illustration(`icons/edit_profile/${file}.webp`, 140, 48.5, () =>
    shadow(
      gradient(colors, (paint) => box(4, 4, 132, 38, 19, paint)) +
        symbol(30, 23, 20, name, { color: white, stroke: 2.4 }),
      { dy: 2, blur: 3 },
    ),
  );

/**
 * Three rows fit: from 182 they take 3 × 54 plus two gaps of 8 and end at 360 on a sheet 380 high.
 * The photo card is centred on 150. The disc over it is about 70 percent opaque, and the play
 * triangle sits 1.5 to the right of the disc's centre because a triangle centred by its box looks
 * shifted to the left.
 */
const movieHelp = (language: string, title: string, rows: readonly Point[]): Picture =>
  illustration(`images/profile_movie/upload_appeal_movie_modal_${language}.webp`, 300, 380, () =>
    sheet(
      300,
      380,
      [tone.lavender, '#FFF3F8'],
      text(150, 42, title, { size: 20, color: quorelPurple, weight: 900, fit: 270 }) +
        glow(150, 118, 90, white, 0.9) +
        photoCard(112, 62, 76, 100, 'rin', ['#FFF6DE', '#F6DB9B']) +
        shadow(disc(150, 118, 19, '#150F1EB3')) +
        symbol(151.5, 118, 18, 'play', { color: white, fill: white }) +
        sparkle(84, 84, 15, quorelPink) +
        sparkle(222, 140, 17, quorelPurple) +
        points(16, 182, 268, rows, { height: 54, gap: 8 }),
      { radius: 0 },
    ),
  );

/**
 * The sample photos take their number from their place in the array, so 'womanSelfie' becomes
 * sample1.webp and 'manSelfie' sample3.webp. The letter icon at the end has only its small picture
 * here; its file for the app folder is in the list in brand.ts.
 */
export const pictures: Picture[] = [
  photoBadge('edit', brand, 'pencil'),
  photoBadge('reviewing', [palette.darkGray, blackPrimary], 'hourglass'),
  icon('edit_profile/plus', 40, 'plus', { color: quorelPurple }),
  drawnIcon('edit_profile/check_with_circle', 24, () => badge('check', quorelPurple, 15)),
  drawnIcon(
    'edit_profile/check_with_circle_gray',
    24,
    () =>
      disc(12, 12, 11, white, `stroke="${palette.textBorder}" stroke-width="1.6"`) +
      symbol(12, 12, 14.4, 'check', { color: palette.midiumGray, stroke: 2.6 }),
  ),
  icon('edit_profile/question', 20, 'circle-question-mark', { color: quorelPurple }),
  icon('birthday/birthday_icon', 24, 'cake', { color: quorelPurple }),
  icon('genre/memo', 20, 'notebook-pen', { color: quorelPurple }),

  // Movies that show a member, and photos without any editing
  movieHelp('ja', '動画で魅力を伝えよう', [
    { icon: 'sun', title: '明るい場所で撮る', caption: '表情がはっきり伝わります' },
    { icon: 'smile', title: '顔が見える笑顔で', caption: '自然な雰囲気がいちばん' },
    { icon: 'user-round-check', title: 'ひとりで映る', caption: 'スタッフが確認してから公開します' },
  ]),
  movieHelp('en', 'Show who you are', [
    { icon: 'sun', title: 'Find good light', caption: 'So that people see your face' },
    { icon: 'smile', title: 'Smile as you do', caption: 'Being yourself works best' },
    { icon: 'user-round-check', title: 'Be alone in it', caption: 'Our staff check it before others see it' },
  ]),
  movieHelp('id', 'Tunjukkan siapa kamu', [
    { icon: 'sun', title: 'Cari cahaya terang', caption: 'Supaya wajahmu terlihat jelas' },
    { icon: 'smile', title: 'Tersenyumlah', caption: 'Jadi diri sendiri paling menarik' },
    { icon: 'user-round-check', title: 'Tampil sendirian', caption: 'Staf kami memeriksanya dulu' },
  ]),
  movieHelp('pt', 'Mostre quem você é', [
    { icon: 'sun', title: 'Procure boa luz', caption: 'Para que vejam bem o seu rosto' },
    { icon: 'smile', title: 'Sorria à vontade', caption: 'Ser você é o que mais atrai' },
    { icon: 'user-round-check', title: 'Apareça só você', caption: 'Nossa equipe confere antes de publicar' },
  ]),
  drawnIcon('images/edit_profile/raw_media/check', 24, () => badge('check', quorelPurple, 15)),
  illustration('images/edit_profile/raw_media/cash.webp', 24, 24, () => coin(12, 11.4, 10.4, 'japanese-yen')),
  ...(['womanSelfie', 'womanByFriend', 'manSelfie'] as const).map((name, index) =>
    illustration(
      `images/edit_profile/raw_media/sample${index + 1}.webp`,
      400,
      400,
      () => photo(name) + at(300, 300, 3.6, badge('check', quorelPurple, 15)),
      0.9,
    ),
  ),

  // Launcher icons that a member may choose, beside the client's own and the letter
  ...(
    [
      ['openedletter', 'mail-open', ['#F7A04B', '#E2574C']],
      ['mail3', 'mails', ['#4C8DF0', '#2F66C8']],
      ['memo', 'notebook-pen', ['#F6C945', '#EFA52C']],
      ['box', 'package', ['#C99A6B', '#8E6239']],
      ['camera', 'camera', ['#6F677C', '#3E364A']],
      ['tarot', 'moon-star', ['#5B3FA8', '#2B1B5E']],
      ['music', 'music', ['#F0689A', '#C8367E']],
    ] as const
  ).flatMap(([name, drawing, colors]) => {
    // Two steps on purpose: the first call fixes the corner radius, and the function it returns is
    // what a Picture stores as draw. Without the second arrow the entry would hold finished text
    // in place of a function.
    const draw = (radius: number) => () =>
      gradient(colors, (paint) => box(0, 0, 24, 24, radius, paint)) +
      symbol(12, 12, 12.4, drawing, { color: white, stroke: 1.8 });
    const square = { width: 24, height: 24, lossless: true };
    // Every row gives two files, which is why flatMap is used. For 'camera' these are
    // icons/quorel-logo/camera.webp, 24 × 7.5 = 180 pixels wide with rounded corners, and
    // app/camera_icon.png, 1024 pixels wide and filled to its square corners.
    return [
      { ...square, file: `icons/quorel-logo/${name}.webp`, scale: 7.5, draw: draw(5.4) },
      { ...square, file: `app/${name}_icon.png`, scale: 1024 / 24, draw: draw(0) },
    ];
  }),
  drawnIcon(
    'quorel-logo/letter',
    60,
    () =>
      gradient(['#8A45DE', quorelPurple, quorelPink], (paint) => box(0, 0, 24, 24, 5.4, paint)) +
      symbol(12, 12, 12.4, 'mail', { color: white, stroke: 1.8 }),
  ),
];
