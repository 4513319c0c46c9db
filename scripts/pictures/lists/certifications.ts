/*
 * Draws the long explanatory pages for the age check and the identity check, in four languages. A
 * set of words goes into ageTop, agePart or selfTop, which build sections out of shared pieces
 * such as the card, the shield and the headings. The column helper stacks the sections by their
 * stated heights, and page or self wraps the result in a Picture. Heights are fixed numbers and
 * don't follow the text, so a section's height, its background and the total height of the picture
 * have to be changed together.
 */
import {
  ageEnglish,
  ageIndonesian,
  ageJapanese,
  agePortuguese,
  selfEnglish,
  selfIndonesian,
  selfJapanese,
  selfPortuguese,
  type AgeWords,
  type SelfWords,
} from '../certificationWords.ts';
import { badge, brand, symbol } from '../parts.ts';
import { cast, person } from '../people.ts';
import type { Picture } from '../picture.ts';
import { points } from '../poster.ts';
import { at, box, clip, disc, glow, gradient, palette, shadow, sparkle, text, tone } from '../svg.ts';

const { white, quorelPurple, quorelPink, blackPrimary, secondaryText } = palette;
const width = 375;

/** An identity document, 240 by 150. */
const idCard = (words: AgeWords['card'], marked = false) => {
  // Gives an empty string unless the card is marked, so the plain card and the explained one share
  // a layout. The last two hex digits of the fill, 14, are an opacity of about 8 percent, which
  // keeps the words below readable.
  const mark = (x: number, y: number, w: number, h: number, color: string = quorelPink) =>
    marked ? box(x, y, w, h, 6, '#CF337714', `stroke="${color}" stroke-width="2.4"`) : '';
  // The coloured band and the portrait are clipped, the band to the card's rounded corners and the
  // portrait to its own frame. The marks are added last to lie over the text, and their places are
  // tied to it: the birthday starts at 90 with a fit of 136, and its frame runs from 84 to 232, 6
  // units wider on either side.
  return (
    shadow(gradient(['#FFFFFF', '#F1EAFB'], (paint) => box(0, 0, 240, 150, 13, paint))) +
    gradient(
      brand,
      (paint) => clip(box(0, 0, 240, 150, 13, white), box(0, 0, 240, 30, 0, paint)),
      [0, 0, 1, 0],
    ) +
    text(14, 20.5, words.name, { size: 12.5, color: white, anchor: 'start', fit: 150 }) +
    clip(
      box(14, 44, 62, 76, 7, white),
      box(14, 44, 62, 76, 0, '#DCE8FB') + at(5, 42, 0.2, person(cast.sho)),
    ) +
    box(90, 48, 88, 7, 3.5, palette.lightGray) +
    box(90, 64, 130, 7, 3.5, palette.paleGray) +
    text(90, 94, words.birthday, { size: 11.5, color: blackPrimary, anchor: 'start', fit: 136 }) +
    text(90, 119, words.issuer, { size: 10, color: secondaryText, anchor: 'start', fit: 136 }) +
    mark(8, 6, 150, 20, tone.lamp) +
    mark(84, 80, 148, 20) +
    mark(84, 106, 148, 19)
  );
};

/**
 * The y is the baseline of the words, and the short bar hangs 13 below it. A heading at 62 has its
 * bar from 75 to 79, clear of rows that start at 108.
 */
const heading = (y: number, content: string) =>
  text(width / 2, y, content, { size: 22, color: blackPrimary, weight: 900, fit: 335 }) +
  gradient(brand, (paint) => box(width / 2 - 18, y + 13, 36, 4, 2, paint), [0, 0, 1, 0]);

/**
 * Only the background follows the height; both lines of text stay at 68 and 102. The height has to
 * equal the one given to column for the same section, or the ground ends too early or runs under
 * the next one.
 */
const hero = (words: readonly [string, string], inner: string, height: number) =>
  gradient(
    ['#8A45DE', quorelPurple, quorelPink],
    (paint) => box(0, 0, width, height, 0, paint),
    [0, 0, 0.4, 1],
  ) +
  glow(188, 300, 200, '#FFC2DA', 0.55) +
  text(width / 2, 68, words[0], { size: 30, color: white, weight: 900, fit: 335 }) +
  text(width / 2, 102, words[1], { size: 15, color: white, fit: 335 }) +
  inner;

/**
 * Both outlines are drawn around zero, the coloured one inside the white one, which leaves a white
 * rim. Scaling happens outside, so rim and check mark keep their proportions.
 */
const shield = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    shadow(
      `<path d="M0 -50 Q22 -34 44 -34 V4 Q44 38 0 54 Q-44 38 -44 4 V-34 Q-22 -34 0 -50 Z" fill="#FFFFFF"/>`,
    ) +
      gradient(
        brand,
        (paint) =>
          `<path d="M0 -38 Q18 -25 34 -24.5 V4 Q34 30 0 42.5 Q-34 30 -34 4 V-24.5 Q-18 -25 0 -38 Z" fill="${paint}"/>`,
      ) +
      symbol(0, 1, 38, 'check', { color: white, stroke: 3.2 }),
  );

/** The parts of a long page, each beginning where the one before it ended. */
const column = (parts: readonly (readonly [height: number, inner: string])[]) => {
  // Running offset of the next section. For selfTop the sections have heights 430, 320 and 360, so
  // they start at 0, 430 and 750 and end at 1110.
  let top = 0;
  return parts
    .map(([height, inner]) => {
      const part = `<g transform="translate(0 ${top})">${inner}</g>`;
      // Raised only after the part has taken its offset; otherwise the first section would start
      // below the top edge.
      top += height;
      return part;
    })
    .join('');
};

const soft = (height: number) =>
  gradient([tone.lavender, '#FFF3F8'], (paint) => box(0, 0, width, height, 0, paint), [0, 0, 0, 1]);

const ageTop = (words: AgeWords) => {
  // An example of a photo that won't do: a clipped tile with a red cross over its corner, which
  // stays outside the clip so that it isn't cut. Callers step x by 116, so tiles 104 wide stand 12
  // apart, and captions with a fit of 112 still leave 4 between them.
  const small = (x: number, caption: string, inner: string) =>
    `<g transform="translate(${x} 300)">${clip(box(0, 0, 104, 78, 10, white), box(0, 0, 104, 78, 0, '#D9D1E4') + inner)}</g>` +
    `<g transform="translate(${x + 88} 290)">${at(0, 0, 1, badge('x', palette.badgeRed))}</g>` +
    text(x + 52, 400, caption, { size: 12, color: blackPrimary, fit: 112 });
  // The heights add up to 3781, the number that each top page below passes as its own: 470 + 470 +
  // 760 + 640 + 620 + 480 + 341. A longer section needs that number raised in all four calls.
  return column([
    [
      470,
      hero(
        words.hero,
        `<g transform="translate(66 196) rotate(-5)">${idCard(words.card)}</g>` +
          shield(292, 338, 1.05) +
          sparkle(54, 168, 24, tone.lamp) +
          sparkle(322, 206, 30, white),
        470,
      ),
    ],
    [470, heading(62, words.why[0]) + points(22, 108, 331, words.why[1], { height: 92, gap: 14 })],
    [
      760,
      soft(760) +
        heading(62, words.documents[0]) +
        points(
          22,
          108,
          331,
          words.documents[1].map((title) => ({ icon: 'id-card', title })),
          { height: 74, gap: 13 },
        ),
    ],
    [
      640,
      heading(62, words.steps[0]) +
        points(22, 108, 331, words.steps[1], { height: 108, gap: 15, numbered: true }),
    ],
    [
      620,
      soft(620) +
        heading(62, words.photo[0]) +
        `<g transform="translate(0 46)">${
          `<g transform="translate(68 84)">${idCard(words.card)}</g>` +
          at(292, 72, 1.25, badge('check', quorelPurple)) +
          text(width / 2, 266, words.photo[1], { size: 14, color: blackPrimary, fit: 320 })
        }</g><g transform="translate(0 84)">${
          small(20, words.photo[2], `<g transform="translate(34 26) scale(0.5)">${idCard(words.card)}</g>`) +
          small(
            136,
            words.photo[3],
            `<g transform="translate(10 14) scale(0.35)" style="filter:blur(5px)">${idCard(words.card)}</g>`,
          ) +
          small(
            252,
            words.photo[4],
            `<g transform="translate(10 14) scale(0.35)">${idCard(words.card)}</g>${glow(58, 38, 42, white, 1)}${disc(58, 38, 15, white)}`,
          )
        }</g>`,
    ],
    [
      480,
      heading(62, words.parts[0]) +
        `<g transform="translate(32 114) scale(1.3)">${idCard(words.card, true)}</g>` +
        text(width / 2, 356, words.parts[1], { size: 14, color: secondaryText, fit: 330 }),
    ],
    [
      341,
      soft(341) +
        shield(width / 2, 98, 1) +
        text(width / 2, 204, words.end[0], { size: 20, color: quorelPurple, weight: 900, fit: 335 }) +
        text(width / 2, 238, words.end[1], { size: 13.5, color: secondaryText, fit: 335 }) +
        symbol(width / 2, 300, 26, 'chevrons-down', { blend: brand, stroke: 2.4 }),
    ],
  ]);
};

/**
 * The marked card at scale 1.3 measures 312 by 195, so it reaches from 32 to 344 across and from
 * 82 to 277 down, above the caption at 316.
 */
const agePart = (words: AgeWords) =>
  soft(375) +
  text(width / 2, 52, words.parts[0], { size: 20, color: quorelPurple, weight: 900, fit: 335 }) +
  `<g transform="translate(32 82) scale(1.3)">${idCard(words.card, true)}</g>` +
  text(width / 2, 316, words.parts[1], { size: 14, color: blackPrimary, fit: 335 });

/**
 * The sum of the three section heights in selfTop: 430 + 320 + 360.
 */
const selfHeight = 1110;
const selfTop = (words: SelfWords, who: 'ken' | 'yui') =>
  column([
    [
      430,
      hero(
        words.hero,
        shadow(disc(188, 272, 108, white)) +
          clip(
            disc(188, 272, 100, white),
            box(80, 160, 220, 220, 0, tone.blush) + at(70, 166, 0.59, person(cast[who])),
          ) +
          shield(278, 342, 0.85) +
          sparkle(72, 190, 24, tone.lamp) +
          sparkle(310, 194, 28, white),
        430,
      ),
    ],
    [320, points(22, 30, 331, words.rows, { height: 80, gap: 12 })],
    [
      360,
      soft(360) +
        heading(54, words.how[0]) +
        points(22, 92, 331, words.how[1], { height: 72, gap: 12, numbered: true }),
    ],
  ]);

/**
 * Makes two pictures for each language, which differ in words and portrait. The const assertion
 * keeps 'ken' and 'yui' as literal types, which selfTop asks for. The folder is empty for Japanese
 * and otherwise ends in a slash, as in 'en/'.
 */
const self = (folder: string, general: SelfWords, women: SelfWords): Picture[] =>
  (
    [
      ['top', general, 'ken'],
      ['female_top', women, 'yui'],
    ] as const
  ).map(([file, words, who]) => ({
    file: `backgrounds/self_certification/${folder}${file}.webp`,
    width,
    height: selfHeight,
    scale: 2.4,
    draw: () => selfTop(words, who),
  }));

const page = (file: string, height: number, draw: () => string): Picture => ({
  file: `backgrounds/age_certification/${file}`,
  width,
  height,
  scale: 2,
  // The white goes down first, since several sections of the age page bring no ground of their own
  // and a JPEG can't hold transparency.
  draw: () => box(0, 0, width, height, 0, white) + draw(),
});

/**
 * In the second set of words the spread comes before hero, so the new hero wins while rows and
 * steps stay those of the general set.
 */
export const pictures: Picture[] = [
  page('top.webp', 3781, () => ageTop(ageJapanese)),
  page('en/top.webp', 3781, () => ageTop(ageEnglish)),
  page('id/top.webp', 3781, () => ageTop(ageIndonesian)),
  page('pt/top.webp', 3781, () => ageTop(agePortuguese)),
  page('age_part.jpg', 375, () => agePart(ageJapanese)),
  page('en/age_part.webp', 375, () => agePart(ageEnglish)),
  page('id/age_part.webp', 375, () => agePart(ageIndonesian)),
  page('pt/age_part.webp', 375, () => agePart(agePortuguese)),
  ...self('', selfJapanese, { ...selfJapanese, hero: ['本人確認', '報酬を安全にお渡しするために'] }),
  ...self('en/', selfEnglish, {
    ...selfEnglish,
    hero: ['Identity check', 'So that your earnings reach you safely'],
  }),
  ...self('id/', selfIndonesian, {
    ...selfIndonesian,
    hero: ['Verifikasi identitas', 'Agar penghasilanmu sampai dengan aman'],
  }),
  ...self('pt/', selfPortuguese, {
    ...selfPortuguese,
    hero: ['Verificação de identidade', 'Para que seus ganhos cheguem com segurança'],
  }),
];
