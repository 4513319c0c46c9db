/*
 * Draws the pictures that go with an app's offers: gift points, gold membership, free likes, free
 * movies, automatic top-up, no advertisements and a live banner. Most come from builder functions
 * that hold one layout and take the words, so the languages of an offer share the same geometry
 * and differ in text and file name. Each builder returns Picture records whose draw function joins
 * SVG strings from back to front, often on a coloured sheet. The exported list then calls the
 * builders once for each language or rank. Coordinates are in the points of the picture's own
 * width and height.
 */
import { icon } from '../icon.ts';
import { brand, drawnIcon, golden, richBadge, symbol } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { photoCard, points, sheet, type Point } from '../poster.ts';
import { at, box, disc, glow, gradient, heart, palette, shadow, sparkle, text, tone } from '../svg.ts';

const { white, quorelPurple, quorelPink } = palette;

/**
 * Makes a fan of thin triangles with their tips at x and y, turned by equal steps round the full
 * circle. With 14 rays the step is about 25.7 degrees and each base is about 48.6 wide at a
 * distance of 600, so a ray spans about 4.6 degrees. The base shrinks as the count grows, which
 * keeps the painted share near 18 percent. The length of 600 must outreach the farthest corner: in
 * the gold prompt that is about 574 points away. A count of zero gives no rays and never reaches
 * the division.
 */
const rays = (x: number, y: number, count: number, color: string, opacity: number) =>
  Array.from(
    { length: count },
    (_, index) =>
      `<path transform="translate(${x} ${y}) rotate(${(index * 360) / count})" d="M0 0 L-${340 / count} -600 H${340 / count} Z" fill="${color}" opacity="${opacity}"/>`,
  ).join('');

/**
 * Drawn around its own origin, so x and y place a point just below the lid's top half and scale
 * grows the box from there. The order matters: the lid reaches from -40 to -10 and covers the top
 * of the body, which starts at -16, and with it the upper end of the ribbon. That is why the
 * ribbon is painted again over the lid before the bow goes on top. The lid is 132 wide against 112
 * for the body, an overhang of 10 on each side.
 */
const giftBox = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    shadow(gradient([white, '#F3E9FF'], (paint) => box(-56, -16, 112, 84, 10, paint))) +
      gradient(
        brand,
        (paint) =>
          box(-11, -16, 22, 84, 0, paint) +
          box(-66, -40, 132, 30, 9, '#FFFFFF') +
          box(-11, -40, 22, 30, 0, paint),
      ) +
      gradient(
        brand,
        (paint) =>
          `<path d="M0 -42 C-14 -84 -66 -80 -50 -52 C-44 -42 -20 -40 0 -42 C14 -84 66 -80 50 -52 C44 -42 20 -40 0 -42 Z" fill="${paint}" stroke="#FFFFFF" stroke-width="4"/>`,
      ),
  );

/** Points for a new member; the screen lays its button over the lower edge. */
const present = (amount: number, language: string, lines: readonly [string, string, string]): Picture => ({
  file: `images/point_present/point_present_${amount}pt_${language}.webp`,
  width: 280,
  height: 495,
  scale: 3,
  // The amount is used for both the file name and the large figure, so 50 gives "50pt" in each.
  // The language only reaches the file name; the words come from lines, in the order heading,
  // words under the amount, closing advice. The advice starts at 384 and leaves the rest of the
  // 495 points for the screen's button, so longer advice eats into that room. The zeros in the
  // destructuring are only fallbacks for the type checker: each row has all three numbers, and a
  // size of 18 becomes a sparkle of 25.2.
  draw: () =>
    sheet(
      280,
      495,
      ['#8A45DE', quorelPurple, quorelPink],
      rays(140, 248, 14, white, 0.07) +
        glow(140, 250, 170, '#FFC2DA', 0.55) +
        text(140, 62, lines[0], { size: 18, color: white, fit: 240 }) +
        text(140, 118, `${amount}pt`, { size: 56, color: tone.lamp, weight: 900 }) +
        text(140, 152, lines[1], { size: 23, color: white, weight: 900, fit: 240 }) +
        giftBox(140, 268, 1.25) +
        [
          [42, 210, 14],
          [238, 196, 18],
          [228, 322, 12],
          [50, 318, 10],
        ]
          .map(([x = 0, y = 0, size = 0]) => sparkle(x, y, size * 1.4, tone.lamp))
          .join('') +
        heart(56, 258, 17, tone.rose, -14) +
        heart(232, 262, 15, '#FFFFFF', 14) +
        text(140, 384, lines[2], { size: 13.5, color: white, fit: 244 }),
    ),
});

/**
 * Each language lists the same four benefits with the same icons in the same order, so a change to
 * one belongs in all four. The Record type makes a missing language a compile error, and
 * goldPrompt takes its language from these keys. The number of rows is tied to the layout there:
 * four rows of 66 with three gaps of 9 take 291 points, from 296 down to 587 of 699.
 */
const goldBenefits: Record<'ja' | 'en' | 'id' | 'pt', readonly Point[]> = {
  ja: [
    { icon: 'sparkles', title: '新着ユーザーを見つける', caption: '登録から3日以内のお相手を検索' },
    { icon: 'clock', title: 'ログイン順でさがす', caption: '今やりとりできるお相手が分かる' },
    { icon: 'search', title: 'フリーワード検索', caption: '趣味や価値観のことばでさがせる' },
    { icon: 'shield-check', title: '外部の広告なし', caption: 'お相手さがしに集中できる' },
  ],
  en: [
    { icon: 'sparkles', title: 'Meet new members first', caption: 'Search those who joined within 3 days' },
    { icon: 'clock', title: 'Sort by last login', caption: 'See who is around right now' },
    { icon: 'search', title: 'Free word search', caption: 'Find people by what they write' },
    { icon: 'shield-check', title: 'No outside advertisements', caption: 'Nothing between you and them' },
  ],
  id: [
    { icon: 'sparkles', title: 'Temui anggota baru duluan', caption: 'Cari yang bergabung 3 hari terakhir' },
    { icon: 'clock', title: 'Urutkan dari yang baru aktif', caption: 'Lihat siapa yang sedang online' },
    { icon: 'search', title: 'Pencarian kata bebas', caption: 'Cari lewat isi profil mereka' },
    { icon: 'shield-check', title: 'Tanpa iklan luar', caption: 'Fokus mencari pasangan' },
  ],
  pt: [
    {
      icon: 'sparkles',
      title: 'Novidades em primeiro lugar',
      caption: 'Veja quem chegou nos últimos 3 dias',
    },
    { icon: 'clock', title: 'Quem esteve online há pouco', caption: 'Saiba quem está por perto agora' },
    { icon: 'search', title: 'Busca por palavras', caption: 'Encontre pessoas pelo que escrevem' },
    { icon: 'shield-check', title: 'Sem anúncios externos', caption: 'Nada entre você e elas' },
  ],
};

/**
 * Returns the background and its button together, as two files in one folder, so callers spread
 * the result into their list. The folder is put directly before the file name and must bring its
 * own slash: "en/" leads to "en/background.webp". It is separate from the language, which only
 * chooses the benefits, so the caller has to keep the two in step.
 */
const goldPrompt = (
  folder: string,
  language: keyof typeof goldBenefits,
  title: string,
  caption: string,
  button: string,
): Picture[] => [
  {
    file: `images/my_page/gold_member_pr_modal/${folder}background.webp`,
    width: 331,
    height: 699,
    scale: 2.5,
    // The medal has to come after the ribbon. The ribbon's point ends at 112, while the medal,
    // with radius 58 around 144, begins at 86 and hides that end, so the ribbon seems to hold it.
    // The pale stripe lies between the two for the same reason. The title at 246 clears the medal,
    // whose white edge ends at 205.
    draw: () =>
      sheet(
        331,
        699,
        ['#FFF6DC', '#F7DFA2', '#E6BE62'],
        rays(165, 150, 18, white, 0.3) +
          glow(165, 150, 150, white, 0.9) +
          gradient(brand, (paint) => `<path d="M132 0 H199 V92 L165 112 L132 92 Z" fill="${paint}"/>`) +
          `<path d="M153 0 H178 V110 H153 Z" fill="#FFFFFF" opacity="0.3"/>` +
          shadow(
            gradient(golden, (paint) => disc(165, 144, 58, paint, 'stroke="#FFFFFF" stroke-width="6"')),
          ) +
          disc(165, 144, 44, 'none', 'stroke="#FFF3CF" stroke-width="2.5"') +
          symbol(165, 143, 56, 'star', { color: white, fill: white }) +
          sparkle(58, 92, 24, white) +
          sparkle(276, 118, 30, white) +
          sparkle(262, 216, 16, white) +
          text(165, 246, title, { size: 27, color: '#5E430A', weight: 900, fit: 290 }) +
          text(165, 274, caption, { size: 14, color: '#5E430A', fit: 290 }) +
          points(20, 296, 291, goldBenefits[language], {
            height: 66,
            gap: 9,
            colors: ['#B98420', '#7D5913'],
          }),
      ),
  },
  {
    file: `images/my_page/gold_member_pr_modal/${folder}button.webp`,
    width: 315,
    height: 65,
    scale: 2.5,
    // There is no sheet behind this one, so the corners outside the radius of 12 stay unpainted.
    // The arrow is placed by its centre, at half the height of 65, while the label needs a larger
    // y of 41 to look level with it.
    draw: () =>
      gradient(['#A87A1E', '#7D5913'], (paint) => box(0, 0, 315, 65, 12, paint)) +
      text(157, 41, button, { size: 20, color: white, weight: 900, fit: 250 }) +
      symbol(290, 32.5, 22, 'chevron-right', { color: white, stroke: 2.6 }),
  },
];

/** The screen writes the time left over the pale pill, and lays its button over the lower edge. */
const fever = (file: string, lead: string, title: string, caption: string): Picture => ({
  file: `images/fevertime/fevertime_${file}.webp`,
  width: 331,
  height: 428,
  scale: 2.8,
  // The middle photo card is drawn after its neighbours because it overlaps them: it spans 115 to
  // 219, the left card ends at 142 and the right one begins at 190. The large heart comes last so
  // that its white outline cuts it clear of the cards, whose middle one ends at 322, close to the
  // heart's centre at 328. The pill's radius of 27 is half its height, which rounds its ends
  // fully. The file argument carries the language, and nothing else here depends on it.
  draw: () =>
    sheet(
      331,
      428,
      ['#8A45DE', quorelPink, '#FF8DA8'],
      rays(165, 250, 16, white, 0.09) +
        box(66, 16, 199, 54, 27, '#FFF6DC') +
        text(165, 100, lead, { size: 15, color: white, fit: 290 }) +
        text(165, 137, title, { size: 31, color: white, weight: 900, fit: 296 }) +
        text(165, 164, caption, { size: 13.5, color: white, fit: 296 }) +
        photoCard(46, 206, 96, 124, 'mei', ['#F3EBFD', '#D5BDF5'], -9) +
        photoCard(190, 192, 96, 124, 'ayu', ['#FFF0E6', '#FFCFB3'], 9) +
        photoCard(115, 186, 104, 136, 'yui', ['#FFEAF2', '#F9BBD3']) +
        [
          [40, 192, 30, -16],
          [296, 196, 26, 14],
          [62, 336, 22, 12],
          [272, 338, 28, -12],
        ]
          .map(([x = 0, y = 0, size = 0, turn = 0]) => heart(x, y, size, white, turn))
          .join('') +
        gradient(['#FF8DB6', '#E23F83'], (paint) =>
          heart(166, 328, 52, paint, 0, 'stroke="#FFFFFF" stroke-width="12"'),
        ),
    ),
});

/**
 * Pairs a file name ending with the badge colours of a rank; "_gold" makes by_movie_gold and
 * by_list_gold. The as const keeps each row a fixed pair, so taking it apart gives a string and a
 * colour list. Without it both parts would have the type of either one.
 */
const ranks = [
  ['', brand],
  ['_gold', ['#C9952E', '#8A6318']],
  ['_vip', [tone.plum, tone.night]],
  // On the dark ground of paid ranks
  ['_premium', golden],
] as const;

/**
 * The file name carries the language here too, and the Japanese one has no ending, so a new
 * language needs its own ending to avoid writing over it.
 */
const freeMovies = (file: string, title: string, caption: string): Picture => ({
  file: `images/profile_movie/${file}.webp`,
  width: 371,
  height: 100,
  scale: 2.8,
  // Both texts start at 76 and are held to 212 points, so they stop at 288, ten points short of
  // the dividing line at 298. Nothing is drawn to the right of that line, which leaves 73 points
  // free. Widen the fit and long translations may run into the line.
  draw: () =>
    sheet(
      371,
      100,
      [quorelPurple, quorelPink],
      symbol(42, 50, 44, 'clapperboard', { color: white, stroke: 1.7 }) +
        text(76, 46, title, { size: 19, color: white, weight: 900, anchor: 'start', fit: 212 }) +
        text(76, 71, caption, { size: 12.5, color: white, anchor: 'start', fit: 212 }) +
        `<path d="M298 18 V82" stroke="#FFFFFF" stroke-width="1.4" opacity="0.5"/>`,
      { radius: 14, direction: [0, 0, 1, 0] },
    ),
});

/** An advertisement put aside, on the coloured band of the offer that does so. */
const withoutAds: Picture = {
  file: 'icons/applovinmax/top.webp',
  width: 158,
  height: 80,
  scale: 3,
  // The card is drawn around its own centre and tilted by -6. Its two lines of writing are a
  // separate group, so they repeat the same place and tilt; change one call and the other must
  // follow. The megaphone stays upright and is placed by hand on the lilac field: the field's
  // centre, 15 left of the card's, lands after the tilt at about 64.1 and 41.6, hence 64 and 42.
  draw: () =>
    glow(79, 40, 44, white, 0.45) +
    at(79, 40, 1, shadow(box(-38, -24, 76, 48, 8, white)) + box(-30, -16, 30, 32, 5, tone.lilac), -6) +
    symbol(64, 42, 20, 'megaphone', { color: white, stroke: 2.2 }) +
    at(79, 40, 1, box(6, -14, 24, 6, 3, tone.lilac) + box(6, -3, 18, 6, 3, tone.lilac), -6) +
    shadow(disc(113, 56, 13, white), { dy: 2, blur: 3 }) +
    symbol(113, 56, 17, 'x', { color: quorelPink, stroke: 3 }) +
    sparkle(24, 26, 12, tone.lamp) +
    sparkle(136, 22, 10, white) +
    heart(30, 58, 12, white, -12),
};

/** Points that charge themselves. */
const passMode = (
  folder: string,
  title: string,
  rows: readonly (readonly [title: string, caption: string])[],
): Picture => ({
  file: `images/lack_of_point_modal/${folder}point_pass_mode_help.webp`,
  width: 335,
  height: 445.3,
  scale: 2.8,
  // The pill with the white disc is a switch turned on: its right end is centred at 103 + 128 - 32
  // = 199, and a disc of radius 26 there leaves an edge of 6. Icons are chosen by a row's
  // position, not by its words, and there are three names, so each call should pass three rows in
  // that order. Three rows of 58 with two gaps of 8 end at 364 of 445.3. Inside the map, title
  // means the row's title and hides the heading of the same name.
  draw: () =>
    sheet(
      335,
      445.3,
      [tone.lavender, '#FFF3F8'],
      text(167, 54, title, { size: 23, color: quorelPurple, weight: 900, fit: 300 }) +
        gradient(brand, (paint) => box(103, 84, 128, 64, 32, paint)) +
        shadow(disc(199, 116, 26, white), { dy: 2, blur: 4 }) +
        text(199, 125, 'P', { size: 25, color: quorelPurple, weight: 900 }) +
        symbol(139, 116, 32, 'refresh-cw', { color: white, stroke: 2.6 }) +
        points(
          18,
          174,
          299,
          rows.map(([title, caption], row) => ({
            icon: ['coins', 'refresh-cw', 'heart'][row] ?? '',
            title,
            caption,
          })),
          { height: 58, gap: 8 },
        ),
    ),
});

/**
 * The two amounts times four languages give eight gift pictures, and another amount in that array
 * adds four more. Each goldPrompt call gives two records and each rank gives two icons, which is
 * why those results are spread or flattened. File names are the only thing that tells variants
 * apart, so two calls must not build the same one.
 */
export const pictures: Picture[] = [
  withoutAds,
  ...[10, 50].flatMap((amount) => [
    present(amount, 'ja', [
      'ご登録ありがとうございます',
      'プレゼント！',
      'プロフィールを登録して\n素敵な出会いを見つけましょう',
    ]),
    present(amount, 'en', [
      'Thank you for joining',
      'for you!',
      'Fill in your profile\nand meet somebody nice',
    ]),
    present(amount, 'id', [
      'Terima kasih sudah bergabung',
      'untukmu!',
      'Lengkapi profilmu\ndan temukan orang yang tepat',
    ]),
    present(amount, 'pt', [
      'Obrigado por participar',
      'para você!',
      'Complete seu perfil\ne conheça alguém especial',
    ]),
  ]),
  ...goldPrompt('', 'ja', 'ゴールド会員', '出会いがもっと広がる特典', 'くわしく見る'),
  ...goldPrompt('en/', 'en', 'Gold membership', 'More ways to find each other', 'See the details'),
  ...goldPrompt('id/', 'id', 'Anggota Gold', 'Lebih banyak cara untuk bertemu', 'Lihat detail'),
  ...goldPrompt('pt/', 'pt', 'Membro Gold', 'Mais jeitos de se encontrar', 'Ver detalhes'),
  fever('modal_bg_ja', '今だけのチャンス', '無料でいいね！し放題', '気になるお相手に、どんどん送ろう'),
  fever('modal_bg_en', 'For a short time only', 'Likes are free', 'Send them to everybody you fancy'),
  fever('modal_bg_id', 'Hanya sebentar', 'Like gratis', 'Kirim ke semua yang kamu suka'),
  fever('modal_bg_pt', 'Só por pouco tempo', 'Curtidas grátis', 'Envie a todos que chamarem sua atenção'),
  fever('comeback_modal_bg_ja', 'おかえりなさい！', '無料でいいね！し放題', '新しいお相手が待っています'),
  fever('comeback_modal_bg_en', 'Welcome back!', 'Likes are free', 'New people are waiting for you'),
  fever('comeback_modal_bg_id', 'Selamat datang kembali!', 'Like gratis', 'Wajah-wajah baru menunggumu'),
  fever('comeback_modal_bg_pt', 'Que bom ver você!', 'Curtidas grátis', 'Gente nova espera por você'),
  // Beside the headings of the strip of movies, and of the list below it
  ...ranks.flatMap(([rank, colors]) => [
    drawnIcon(`profilemovies/by_movie${rank}`, 30, () => richBadge('clapperboard', colors)),
    drawnIcon(`profilemovies/by_list${rank}`, 30, () => richBadge('layout-grid', colors)),
  ]),
  freeMovies('free_3days_profile_movie', '3日間 無料で見放題', 'お相手のプロフィール動画をチェック'),
  freeMovies('free_3days_profile_movie_en', 'Free for 3 days', "Watch members' videos"),
  freeMovies('free_3days_profile_movie_id', 'Gratis 3 hari', 'Tonton video para anggota'),
  freeMovies('free_3days_profile_movie_pt', 'Grátis por 3 dias', 'Assista aos vídeos dos membros'),

  icon('images/lack_of_point_modal/disappointed_face', 36, 'frown', { color: white }),
  passMode('', 'ポイントパスモード', [
    ['残り30pt以下になると…', 'ポイントが足りなくなる前に'],
    ['30ptを自動でチャージ', '登録したカードで購入します'],
    ['やりとりが途切れません', 'そのまま続けられます'],
  ]),
  passMode('en/', 'Point pass mode', [
    ['30 points or fewer left?', 'Before you run out'],
    ['30 more by themselves', 'They are charged to your card'],
    ['You simply go on', 'Nothing interrupts your talk'],
  ]),
  passMode('id/', 'Mode isi otomatis', [
    ['Poin tinggal 30 atau kurang?', 'Sebelum poinmu habis'],
    ['30 poin terisi otomatis', 'Dibayar dengan kartumu'],
    ['Obrolan tetap lanjut', 'Tidak ada yang terputus'],
  ]),
  passMode('pt/', 'Recarga automática', [
    ['Restam 30 pontos ou menos?', 'Antes que acabem'],
    ['Mais 30 automaticamente', 'Cobrados no seu cartão'],
    ['A conversa continua', 'Sem interrupções'],
  ]),

  {
    file: 'banner/mypage_live_banner.webp',
    width: 366,
    height: 102.5,
    scale: 2.8,
    // Apart from the sheet, everything sits to the right of 200, where the glow begins, so the
    // left side stays plain. The LIVE label spans 248 to 294 and is drawn after the photo card,
    // which starts at 272, so that it lies over the card's corner.
    draw: () =>
      sheet(
        366,
        102.5,
        ['#8A45DE', quorelPurple, quorelPink],
        glow(300, 50, 100, '#FFC2DA', 0.7) +
          photoCard(272, 12, 62, 82, 'rin', ['#FFEAF2', '#F9BBD3'], 5) +
          box(248, 16, 46, 20, 10, '#E23F53') +
          text(271, 30.5, 'LIVE', { size: 12, color: white, weight: 900 }) +
          heart(350, 34, 15, white, 12) +
          heart(256, 78, 19, tone.rose, -12),
        { direction: [0, 0, 1, 0.2] },
      ),
  },
];
