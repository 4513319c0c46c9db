/*
 * Lists the pictures of the tag feature: four onboarding pages and a ribbon for each of four
 * languages, and a question mark, a lock and two shades that carry no words. The onboarding
 * builder turns page texts into pictures and takes the drawing of each page from genreScenes by
 * position, so texts and scenes have to stay in the same order. The draw functions put their SVG
 * strings together only when called. What stands later in such a string is painted over what
 * stands earlier.
 */
import { brand, drawnIcon, symbol } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { photoCard, sheet } from '../poster.ts';
import { box, cutOut, disc, glow, gradient, heart, palette, shadow, sparkle, text, tone } from '../svg.ts';

const { white, quorelPurple, quorelPink, secondaryText } = palette;

/** A genre's card, as the list of genres shows it. */
const genreCard = (
  x: number,
  y: number,
  size: number,
  icon: string,
  name: string,
  colors: readonly string[],
  turn = 0,
) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${shadow(
    gradient(colors, (paint) => box(-size / 2, -size / 2, size, size, size * 0.14, paint)),
  )}${symbol(0, -size * 0.09, size * 0.42, icon, { color: white, stroke: 1.9 })}${text(0, size * 0.36, name, { size: size * 0.145, color: white, fit: size * 0.86 })}</g>`;

/**
 * One scene for each onboarding page, found by the page's index. The names come in the fixed order
 * coffee, film, travel, music, and the '' defaults cover a shorter list, whose missing card gets
 * an empty name. The last two scenes need no names. A genreCard is drawn around its own centre: in
 * the second scene, the card of 178 at 154, 268 reaches to 243, 357 before it is turned, so the
 * plus at 236, 352 sits on its lower right corner.
 */
const genreScenes: readonly ((names: readonly string[]) => string)[] = [
  ([coffee = '', film = '', travel = '', music = '']) =>
    genreCard(92, 232, 108, 'coffee', coffee, ['#F0A07E', '#C96B4A'], -5) +
    genreCard(216, 220, 108, 'clapperboard', film, ['#8E55DC', '#5A2FA3'], 5) +
    genreCard(96, 350, 108, 'plane', travel, ['#5FA8D8', '#2F66C8'], 4) +
    genreCard(214, 340, 108, 'music', music, ['#F07BA8', '#CF3377'], -4),
  ([coffee = '']) =>
    genreCard(154, 268, 178, 'coffee', coffee, ['#F0A07E', '#C96B4A'], -4) +
    shadow(disc(236, 352, 33, quorelPurple, 'stroke="#FFFFFF" stroke-width="5"')) +
    symbol(236, 352, 36, 'plus', { color: white, stroke: 2.8 }) +
    sparkle(58, 180, 22, quorelPink) +
    sparkle(258, 182, 16, quorelPurple),
  () =>
    photoCard(42, 196, 92, 116, 'yui', ['#FFEAF2', '#F9BBD3'], -7) +
    photoCard(172, 184, 92, 116, 'jun', ['#E6F2F2', '#B0D3D4'], 7) +
    photoCard(108, 246, 96, 124, 'adi', ['#FFF6DE', '#F6DB9B']) +
    shadow(disc(154, 388, 27, white)) +
    symbol(154, 388, 30, 'coffee', { blend: brand, stroke: 2.2 }),
  () =>
    photoCard(52, 200, 92, 116, 'sho', ['#EEEAFB', '#C9BDEE'], -6) +
    photoCard(162, 200, 92, 116, 'mei', ['#FFF0E6', '#FFCFB3'], 6) +
    gradient(['#FF8DB6', '#E23F83'], (paint) =>
      heart(154, 340, 92, paint, 0, 'stroke="#FFFFFF" stroke-width="9"'),
    ) +
    heart(60, 350, 24, tone.rose, -14) +
    heart(250, 346, 20, tone.lilac, 14) +
    sparkle(154, 188, 24, quorelPurple),
];

/**
 * The folder is joined to the file name as it is, so it has to be empty or end in a slash: 'en/'
 * and index 0 give icons/genre/en/onboarding01.webp. The 0 before the number is fixed, which keeps
 * two digits up to page 9.
 */
const onboarding = (
  folder: string,
  pages: readonly (readonly [title: string, caption: string])[],
  names: readonly string[],
) =>
  pages.map(([title, caption], index): Picture => ({
    file: `icons/genre/${folder}onboarding0${index + 1}.webp`,
    width: 309,
    height: 572,
    scale: 2.6,
    // A page without a scene at its index still gets its title, caption and dots. The row of dots
    // is measured for four pages: they start at 121, 139, 157 and 175, and with the last one
    // current the row ends at 187, as far from 154 as 121 is. Another number of pages needs
    // another offset than 33. The current dot is 12 wide instead of 8 and grows to the right, so
    // no dot's start moves from page to page.
    draw: () =>
      sheet(
        309,
        572,
        ['#FFFFFF', tone.lavender, tone.blush],
        glow(154, 290, 180, white, 0.95) +
          text(154, 58, title, { size: 25, color: quorelPurple, weight: 900, fit: 275 }) +
          text(154, 98, caption, { size: 14.5, color: secondaryText, fit: 275 }) +
          (genreScenes[index]?.(names) ?? '') +
          pages
            .map((_, dot) =>
              box(
                154 - 33 + dot * 18,
                440,
                dot === index ? 12 : 8,
                8,
                4,
                dot === index ? quorelPurple : tone.lilac,
              ),
            )
            .join(''),
      ),
  }));

const joined = (folder: string, content: string): Picture => ({
  file: `icons/genre/${folder}registered.webp`,
  width: 44,
  height: 48,
  scale: 3,
  lossless: true,
  // The ribbon runs from x 3 to 41, so its middle is 22, where the tick and the word stand. The
  // notch in its lower edge reaches up to y 36.5, and the word at 29 has to stay above it. The fit
  // of 33 keeps long words within the ribbon's 38.
  draw: () =>
    gradient(
      brand,
      (paint) => `<path d="M3 0 H41 V42 Q41 46 37.5 44 L22 36.5 L6.5 44 Q3 46 3 42 Z" fill="${paint}"/>`,
      [0, 0, 0.6, 1],
    ) +
    symbol(22, 11.5, 15, 'check', { color: white, stroke: 3.4 }) +
    text(22, 29, content, { size: 10.5, color: white, weight: 900, fit: 33 }),
});

/** Lies over a genre's photo, so that the white words on it can be read. */
const shade = (file: string, width: number, height: number, radius: number): Picture => ({
  file: `icons/genre/${file}.webp`,
  width,
  height,
  scale: 2,
  // The same dark tone at all three stops, with only the opacity rising, from 0.3 through 0.42 to
  // 0.78. The photo stays visible at the light end, and words read best at the dark one.
  draw: () =>
    gradient(
      [
        { at: 0, color: tone.night, opacity: 0.3 },
        { at: 0.45, color: tone.night, opacity: 0.42 },
        { at: 1, color: tone.night, opacity: 0.78 },
      ],
      (paint) => box(0, 0, width, height, radius, paint),
      [0, 0, 0, 1],
    ),
});

/**
 * Japanese has the empty folder, and the other languages a folder of their own. Each language
 * needs its four pages in the order of genreScenes and its four names in the order coffee, film,
 * travel, music; a swapped name would stand under the wrong symbol without any error.
 */
export const pictures: Picture[] = [
  ...onboarding(
    '',
    [
      ['タグでさがそう', '好きなことや価値観から\n気の合うお相手が見つかります'],
      ['気になるタグを追加', '追加したタグは\nあなたのプロフィールに載ります'],
      ['同じ「好き」を持つ人たち', 'タグをひらくと\n同じタグのお相手が見られます'],
      ['共通の話題で仲良く', '気になるお相手に\nいいね！を送ってみましょう'],
    ],
    ['カフェ巡り', '映画', '旅行', '音楽'],
  ),
  ...onboarding(
    'en/',
    [
      ['Search by tag', 'Find people who love\nwhat you love'],
      ['Add what you like', 'The tags you add\nappear on your profile'],
      ['Same taste, new faces', 'Open a tag\nand see who has it, too'],
      ['You have a topic', 'Send a like\nto somebody you fancy'],
    ],
    ['Cafés', 'Films', 'Travel', 'Music'],
  ),
  ...onboarding(
    'id/',
    [
      ['Cari lewat tag', 'Temukan orang yang\nsuka hal yang sama'],
      ['Tambahkan yang kamu suka', 'Tag pilihanmu\nmuncul di profilmu'],
      ['Selera sama, wajah baru', 'Buka sebuah tag\ndan lihat siapa saja di sana'],
      ['Ada bahan obrolan', 'Kirim like\nke orang yang kamu suka'],
    ],
    ['Kafe', 'Film', 'Liburan', 'Musik'],
  ),
  ...onboarding(
    'pt/',
    [
      ['Busque por tag', 'Encontre quem gosta\ndo mesmo que você'],
      ['Adicione o que você curte', 'Suas tags\naparecem no seu perfil'],
      ['Mesmo gosto, gente nova', 'Abra uma tag\ne veja quem também a tem'],
      ['Já têm assunto', 'Envie uma curtida\na quem chamou sua atenção'],
    ],
    ['Cafés', 'Filmes', 'Viagens', 'Música'],
  ),
  joined('', '追加済み'),
  joined('en/', 'Added'),
  joined('id/', 'Dipilih'),
  joined('pt/', 'Sua tag'),

  // It stands on white and on the ground of paid ranks.
  drawnIcon(
    'genre/question',
    24,
    () => disc(12, 12, 11.5, white) + symbol(12, 12, 24, 'circle-question-mark', { color: quorelPurple }),
  ),
  {
    file: 'icons/genre/lock.webp',
    width: 49,
    height: 54,
    scale: 1,
    lossless: true,
    // The shackle comes first, so that the body, which starts at y 23, covers its ends at 26. The
    // keyhole at 24.5, 37.5 is the exact middle of the body. The last two numbers given to cutOut
    // repeat the picture's width and height and have to follow them.
    draw: () =>
      `<path d="M13 26 V17 A11.5 11.5 0 0 1 36 17 V26" fill="none" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round"/>` +
      cutOut(box(4, 23, 41, 29, 8, white), disc(24.5, 37.5, 4.5, '#000000'), 49, 54),
  },
  shade('genre_shadow', 178, 178, 10),
  shade('pickup_shadow', 250, 140, 8),
];
