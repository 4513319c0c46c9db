/*
 * Draws the guides that set good profile photos against bad ones, four pictures for each of four
 * languages. A table of words goes into guides, which chooses the photos of each picture and pairs
 * them with their captions; guide then spreads the parts over the height, and examples lays out
 * one row. The names of the photos are also keys of the tables, so one name leads to both the
 * photo and its words. The width of 285 is written separately into examples, label and guide, and
 * has to change in all of them together.
 */
import { badge } from '../parts.ts';
import { photo, type Photo } from '../photos.ts';
import type { Picture } from '../picture.ts';
import { at, box, disc, palette, text } from '../svg.ts';

const { white, quorelPurple, blackPrimary } = palette;

/**
 * The caption travels with its photo instead of being looked up while drawing, so the same photo
 * can carry different words in different guides.
 */
type Example = readonly [photo: Photo, caption: string];

/** Photos beside each other, each with a tick or a cross and what it shows. */
const examples = (y: number, size: number, gap: number, good: boolean, rows: readonly Example[]) => {
  // Centres the row in the width of 285. Two photos of 118 with a gap of 16 leave 33, so the row
  // starts at 16.5; three of 78 with gaps of 13 leave 25, so it starts at 12.5. Four small ones
  // would need 351, which makes this negative and pushes the row over both edges.
  const left = (285 - rows.length * size - (rows.length - 1) * gap) / 2;
  return rows
    .map(([name, caption], index) => {
      const x = left + index * (size + gap);
      // The order is the stacking: frame over photo, white disc over the frame's corner, badge
      // over the disc. The badge's origin lies 9 units left of and above the disc's centre, which
      // is half of a 24-unit drawing at scale 0.75, so both share one middle. The caption may be
      // as wide as the photo and the gap less 3: 88 for small photos that stand 91 apart, so
      // neighbouring captions don't touch.
      return (
        photo(name, x, y, size) +
        box(
          x,
          y,
          size,
          size,
          size * 0.11,
          'none',
          `stroke="${good ? quorelPurple : palette.lightGray}" stroke-width="${good ? 2.5 : 1.2}"`,
        ) +
        disc(x + size - 4, y + 4, 10.5, white) +
        at(x + size - 13, y - 5, 0.75, badge(good ? 'check' : 'x', good ? quorelPurple : palette.badgeRed)) +
        text(x + size / 2, y + size + 16, caption, { size: 10.5, color: blackPrimary, fit: size + gap - 3 })
      );
    })
    .join('');
};

/**
 * Centred at half of 285; the fit of 265 leaves 10 units free at each side for the longer
 * languages.
 */
const label = (y: number, content: string) =>
  text(142.5, y, content, { size: 14.5, color: blackPrimary, weight: 900, fit: 265 });

interface Guide {
  title: string;
  goodTitle: string;
  good: readonly Example[];
  badTitle: string;
  bad: readonly Example[];
  /**
   * Chosen for each guide. It has to be above 350, the room that the fixed parts take, or the
   * space between the rows turns negative.
   */
  height: number;
}

const guide = (file: string, { title, goodTitle, good, badTitle, bad, height }: Guide): Picture => ({
  file: `images/edit_profile/learn/${file}.webp`,
  width: 285,
  height,
  scale: 3.2,
  draw: () => {
    const small = 78;
    const big = 118;
    // What is left of the height after both rows of photos and 154 units for titles, captions and
    // margins, in four shares. A height of 394 gives 11, and 450 gives 25.
    const air = (height - big - small - 154) / 4;
    // The base line of the lower half, which its title and photos are measured from. At a height
    // of 394 it is 64 + 22 + 118 + 50 = 254; the small photos then start at 277, and their
    // captions stand at 371, 23 above the edge.
    const second = 64 + air * 2 + big + 50;
    return (
      box(0, 0, 285, height, 0, white) +
      text(142.5, 24 + air * 0.6, title, { size: 17, color: quorelPurple, weight: 900, fit: 265 }) +
      label(52 + air * 1.6, goodTitle) +
      examples(64 + air * 1.8, big, 16, true, good) +
      label(second + air * 0.8, badTitle) +
      examples(second + 12 + air, small, 13, false, bad)
    );
  },
});

/** Men's and women's guides to the first photo and to the others, once for each language. */
const guides = (
  folder: string,
  words: Record<Photo | 'main' | 'sub' | 'good' | 'bad' | 'onlyThings', string>,
) => {
  // The const assertion keeps each pair a tuple of photo and caption; without it the result would
  // be plain arrays, which don't fit Example.
  const shown = (...names: Photo[]) => names.map((name) => [name, words[name]] as const);
  const main = { title: words.main, goodTitle: words.good, badTitle: words.bad };
  // The spread comes first, so the title after it replaces the one for the main photo, while both
  // row titles stay.
  const sub = { ...main, title: words.sub };
  // The coffee photo is written out by hand in the first guide because it is a bad example there,
  // with the words of onlyThings. In the last guide it is a good one and takes its own caption.
  return [
    guide(`${folder}male_main`, {
      ...main,
      height: 394,
      good: shown('manByFriend', 'manSelfie'),
      bad: [...shown('withoutColour', 'menTogether'), ['coffee', words.onlyThings]],
    }),
    guide(`${folder}female_main`, {
      ...main,
      height: 424,
      good: shown('womanByFriend', 'womanSelfie'),
      bad: shown('fromBehind', 'hiddenFace', 'edited'),
    }),
    guide(`${folder}male_sub`, {
      ...sub,
      height: 450,
      good: shown('dog', 'landscape'),
      bad: shown('comic', 'withoutColour', 'menTogether'),
    }),
    guide(`${folder}female_sub`, {
      ...sub,
      height: 391,
      good: shown('cat', 'coffee'),
      bad: shown('comic', 'edited', 'womenTogether'),
    }),
  ];
};

/**
 * The other tables take their type from this one, so a key added here has to be added to each of
 * them before the code compiles. The parameter of guides also demands a caption for each Photo,
 * whichever guides show it.
 */
const japanese = {
  main: 'メイン写真のえらび方',
  sub: 'サブ写真のえらび方',
  good: '好印象な写真',
  bad: 'さけたい写真',
  onlyThings: '物や食べ物だけ',
  manByFriend: '自然な笑顔',
  manSelfie: '少し引きの自撮り',
  womanByFriend: '自然な笑顔',
  womanSelfie: '少し引きの自撮り',
  womanAtCafe: '明るい場所で',
  withoutColour: '白黒',
  menTogether: '複数人',
  womenTogether: '複数人',
  comic: 'イラスト',
  comicHeroine: 'イラスト',
  phoneNumber: '個人情報',
  landscape: '旅先の風景',
  coffee: '好きな食べ物',
  dog: 'ペットや趣味',
  cat: 'ペットや趣味',
  onlyHand: '体の一部のみ',
  fromBehind: '後ろ姿',
  hiddenFace: '顔が見えない',
  edited: '加工しすぎ',
};
const english: typeof japanese = {
  main: 'Choosing your main photo',
  sub: 'Choosing more photos',
  good: 'These make a good impression',
  bad: 'Better not these',
  onlyThings: 'Only things',
  manByFriend: 'A natural smile',
  manSelfie: 'From a distance',
  womanByFriend: 'A natural smile',
  womanSelfie: 'From a distance',
  womanAtCafe: 'In good light',
  withoutColour: 'Black and white',
  menTogether: 'Several people',
  womenTogether: 'Several people',
  comic: 'Drawings',
  comicHeroine: 'Drawings',
  phoneNumber: 'Personal data',
  landscape: 'Your travels',
  coffee: 'Food you like',
  dog: 'Pets and hobbies',
  cat: 'Pets and hobbies',
  onlyHand: 'Parts of you',
  fromBehind: 'From behind',
  hiddenFace: 'Hidden face',
  edited: 'Too much editing',
};
const indonesian: typeof japanese = {
  main: 'Memilih foto utama',
  sub: 'Memilih foto lainnya',
  good: 'Foto yang memikat',
  bad: 'Sebaiknya jangan',
  onlyThings: 'Hanya benda',
  manByFriend: 'Senyum alami',
  manSelfie: 'Dari agak jauh',
  womanByFriend: 'Senyum alami',
  womanSelfie: 'Dari agak jauh',
  womanAtCafe: 'Cahaya terang',
  withoutColour: 'Hitam putih',
  menTogether: 'Foto ramai-ramai',
  womenTogether: 'Foto ramai-ramai',
  comic: 'Ilustrasi',
  comicHeroine: 'Ilustrasi',
  phoneNumber: 'Data pribadi',
  landscape: 'Tempat liburan',
  coffee: 'Makanan favorit',
  dog: 'Hewan dan hobi',
  cat: 'Hewan dan hobi',
  onlyHand: 'Sebagian tubuh',
  fromBehind: 'Dari belakang',
  hiddenFace: 'Wajah tertutup',
  edited: 'Terlalu diedit',
};
const portuguese: typeof japanese = {
  main: 'Como escolher a foto principal',
  sub: 'Como escolher as outras fotos',
  good: 'Causam boa impressão',
  bad: 'Melhor evitar',
  onlyThings: 'Só objetos',
  manByFriend: 'Sorriso natural',
  manSelfie: 'Um pouco de longe',
  womanByFriend: 'Sorriso natural',
  womanSelfie: 'Um pouco de longe',
  womanAtCafe: 'Com boa luz',
  withoutColour: 'Preto e branco',
  menTogether: 'Várias pessoas',
  womenTogether: 'Várias pessoas',
  comic: 'Desenhos',
  comicHeroine: 'Desenhos',
  phoneNumber: 'Dados pessoais',
  landscape: 'Suas viagens',
  coffee: 'Comida favorita',
  dog: 'Pets e hobbies',
  cat: 'Pets e hobbies',
  onlyHand: 'Só uma parte',
  fromBehind: 'De costas',
  hiddenFace: 'Rosto escondido',
  edited: 'Edição demais',
};

/**
 * The folder goes in front of the file name unchanged, hence the slash at its end; Japanese has
 * none.
 */
export const pictures: Picture[] = [
  ...guides('', japanese),
  ...guides('en/', english),
  ...guides('id/', indonesian),
  ...guides('pt/', portuguese),
];
