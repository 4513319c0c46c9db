/*
 * Lists the pictures for inviting friends: a title, six explanations and a gift button for each
 * language, and the signs of the places to share in, which are drawn once. The texts of a
 * language's explanations are held in one Words object, which explanations combines with senders
 * and receivers. The signs are plain functions that return SVG, so the same drawing can go into
 * more than one file. As elsewhere, a folder is empty or ends in a slash, because it is joined
 * directly to the file name.
 */
import { icon } from '../icon.ts';
import { brand, drawnIcon, symbol } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { photoCard, points, sheet, type Point } from '../poster.ts';
import type { cast } from '../people.ts';
import { box, clip, disc, glow, gradient, heart, palette, shadow, sparkle, text, tone } from '../svg.ts';

const { white, quorelPurple, quorelPink, secondaryText } = palette;

const title = (folder: string, lead: string, content: string): Picture => ({
  file: `images/friend_introduction/${folder}title.webp`,
  width: 375,
  height: 96.67,
  scale: 2.8,
  // The clip holds back the glow, which with a radius of 90 around 312, 50 would run over the top,
  // right and bottom edges. The texts come after it and start at 20; the fit of 226 ends the
  // longest one at 246, before the sparkle at 252 and the first photo at 264.
  draw: () =>
    gradient(
      ['#8A45DE', quorelPurple, quorelPink],
      (paint) => box(0, 0, 375, 96.67, 0, paint),
      [0, 0, 1, 0.3],
    ) +
    clip(
      box(0, 0, 375, 96.67, 0, white),
      glow(312, 50, 90, '#FFC2DA', 0.6) +
        photoCard(264, 20, 52, 68, 'rin', ['#FFF6DE', '#F6DB9B'], -7) +
        photoCard(314, 16, 52, 68, 'ken', ['#E6EEFD', '#B5CBF5'], 7) +
        heart(315, 22, 20, white, 0) +
        sparkle(252, 22, 12, tone.lamp),
    ) +
    text(20, 38, lead, { size: 13, color: white, anchor: 'start', fit: 222 }) +
    text(20, 68, content, { size: 23, color: white, weight: 900, anchor: 'start', fit: 226 }),
});

/**
 * All that differs between languages in the explanations. Each object is shared by six pictures,
 * so nothing may change it while they are built.
 */
interface Words {
  folder: string;
  toMan: string;
  toWoman: string;
  /**
   * Only the steps that all six have in common; the last one depends on who invites and is added
   * by the function of the same name.
   */
  steps: readonly Point[];
  /** What a young woman may expect, and everybody else. */
  ticket: string;
  reward: string;
}

/**
 * Builds a new array instead of pushing to the shared one, which would gain another gift step with
 * each call.
 */
const steps = (words: Words, last: string): Point[] => [...words.steps, { icon: 'gift', title: last }];

/**
 * The sender and the receiver are checked against the keys of cast when compiling, so a misspelt
 * name is a type error. The import of cast is for its type alone and leaves nothing behind at run
 * time.
 */
const explanation = (
  words: Words,
  file: string,
  from: keyof typeof cast,
  to: keyof typeof cast,
  heading: string,
  last: string,
): Picture => ({
  file: `images/friend_introduction/${words.folder}${file}.webp`,
  width: 375,
  height: 452,
  scale: 2.6,
  // The sheet of 345 by 436 is moved by 15 and 8, which centres it in 375 by 452; everything
  // inside counts from the sheet's corner. The disc spans 149 to 197 and so fills the gap between
  // the photos, which ends at 148 and 200. Three points of 64 with gaps of 10 take 212 from y 204
  // and end at 416, leaving 20 below. A fourth would end at 490, beyond the sheet.
  draw: () =>
    `<g transform="translate(15 8)">${sheet(
      345,
      436,
      [tone.lavender, '#FFF3F8'],
      text(172, 42, heading, { size: 18.5, color: quorelPurple, weight: 900, fit: 315 }) +
        glow(172, 124, 120, white, 0.9) +
        photoCard(64, 66, 84, 108, from, ['#F3EBFD', '#D5BDF5'], -4) +
        photoCard(200, 66, 84, 108, to, ['#FFEAF2', '#F9BBD3'], 4) +
        shadow(disc(173, 124, 24, white)) +
        symbol(173, 124, 27, 'send', { blend: brand, stroke: 2.2 }) +
        points(18, 204, 309, steps(words, last), { height: 64, gap: 10, numbered: true }),
    )}</g>`,
});

/**
 * The heading has to match the receiver's photo, and the last step the sender: the two pictures
 * sent by rin promise the ticket, the other four the reward.
 */
const explanations = (words: Words) => [
  explanation(words, 'male_to_male', 'sho', 'ken', words.toMan, words.reward),
  explanation(words, 'male_to_female', 'sho', 'yui', words.toWoman, words.reward),
  explanation(words, 'female_to_female_29', 'rin', 'mei', words.toWoman, words.ticket),
  explanation(words, 'female_to_male_29', 'rin', 'adi', words.toMan, words.ticket),
  explanation(words, 'female_to_female_30', 'sari', 'yui', words.toWoman, words.reward),
  explanation(words, 'female_to_male_30', 'sari', 'jun', words.toMan, words.reward),
];

const giftButton = (folder: string, content: string): Picture => ({
  file: `images/friend_introduction/${folder}receive_gift_button.webp`,
  width: 337,
  height: 81.8,
  scale: 2.8,
  // The button leaves 6 units free above but 11.8 below, where the shadow falls. The text is
  // centred at 182 rather than in the middle of the picture, because the disc takes the space up
  // to 62 and the arrow starts at 298; with a fit of 220 it stays between 72 and 292.
  draw: () =>
    shadow(
      gradient(brand, (paint) => box(6, 6, 325, 64, 32, paint), [0, 0, 1, 0]),
      { dy: 3, blur: 5, opacity: 0.25 },
    ) +
    disc(40, 38, 22, white) +
    symbol(40, 38, 25, 'gift', { blend: brand, stroke: 2.2 }) +
    text(182, 45, content, { size: 19, color: white, weight: 900, fit: 220 }) +
    symbol(308, 38, 20, 'chevron-right', { color: white, stroke: 2.8 }),
});

/** Simple signs for the places where an invitation may be shared. */
const chatSign = () =>
  box(1, 1, 22, 22, 6, '#06B04F') +
  `<path d="M12 5 C16.6 5 20 7.9 20 11.4 C20 15 15.6 18 12 20 V17.6 C7.4 17.6 4 14.8 4 11.4 C4 7.9 7.4 5 12 5 Z" fill="#FFFFFF"/>` +
  [8.6, 12, 15.4].map((x) => disc(x, 11.4, 1.15, '#06B04F')).join('');
/**
 * Like the other signs, it fills a square of 24 with a margin of 1, the size that sign expects.
 */
const crossSign = () =>
  box(1, 1, 22, 22, 6, '#101014') +
  `<path d="M7 7 L17 17 M17 7 L7 17" stroke="#FFFFFF" stroke-width="2.2" stroke-linecap="round"/>`;
/**
 * The small dot at 15.4, 8.6 sits in the corner between ring and frame. It clears the ring's outer
 * edge by only about 0.16 units, so a thicker stroke or a larger ring would touch it.
 */
const cameraSign = () =>
  gradient(['#7A3BD0', '#E0387A', '#FFB04A'], (paint) => box(1, 1, 22, 22, 6, paint), [1, 0, 0, 1]) +
  box(6, 6, 12, 12, 3.8, 'none', 'stroke="#FFFFFF" stroke-width="1.7"') +
  disc(12, 12, 2.9, 'none', 'stroke="#FFFFFF" stroke-width="1.7"') +
  disc(15.4, 8.6, 0.9, white);

const sign = (file: string, draw: () => string): Picture => ({
  file: `images/friend_introduction/${file}.webp`,
  width: 24,
  height: 24,
  scale: 6,
  lossless: true,
  draw,
});

/**
 * The four languages have to offer the same set of files, so a new one needs a title, its
 * explanations and a button. The chat and the cross sign are each used twice, and a change to
 * either shows in both places.
 */
export const pictures: Picture[] = [
  title('', 'みんなで楽しく', '友達を招待しよう'),
  title('en/', 'Better together', 'Invite your friends'),
  title('id/', 'Lebih seru bersama', 'Ajak temanmu'),
  title('pt/', 'Juntos é melhor', 'Convide seus amigos'),
  ...explanations({
    folder: '',
    toMan: '男性の友達を招待する',
    toWoman: '女性の友達を招待する',
    steps: [
      { icon: 'send', title: '招待コードを友達に送る', caption: '下のボタンからかんたんに送れます' },
      { icon: 'smartphone', title: '友達が登録してコードを入力', caption: '登録後の画面で入力できます' },
    ],
    ticket: 'ギフト券を受け取る',
    reward: '招待の特典を受け取る',
  }),
  ...explanations({
    folder: 'en/',
    toMan: 'Invite a man you know',
    toWoman: 'Invite a woman you know',
    steps: [
      { icon: 'send', title: 'Send your invitation code', caption: 'The buttons below make it easy' },
      { icon: 'smartphone', title: 'Your friend joins and enters it', caption: 'Right after signing up' },
    ],
    ticket: 'Receive your gift ticket',
    reward: 'Receive your reward',
  }),
  ...explanations({
    folder: 'id/',
    toMan: 'Ajak teman pria',
    toWoman: 'Ajak teman wanita',
    steps: [
      { icon: 'send', title: 'Kirim kode undanganmu', caption: 'Mudah dengan tombol di bawah' },
      { icon: 'smartphone', title: 'Temanmu daftar dan mengisinya', caption: 'Langsung setelah mendaftar' },
    ],
    ticket: 'Terima kartu hadiah',
    reward: 'Terima hadiahmu',
  }),
  ...explanations({
    folder: 'pt/',
    toMan: 'Convide um amigo',
    toWoman: 'Convide uma amiga',
    steps: [
      { icon: 'send', title: 'Envie seu código de convite', caption: 'É fácil com os botões abaixo' },
      { icon: 'smartphone', title: 'A pessoa entra e digita o código', caption: 'Logo após o cadastro' },
    ],
    ticket: 'Receba um vale-presente',
    reward: 'Receba sua recompensa',
  }),
  giftButton('', 'ギフトを受け取る'),
  giftButton('en/', 'Receive your gift'),
  giftButton('id/', 'Terima hadiah'),
  giftButton('pt/', 'Receber presente'),
  {
    ...sign(
      'share_button',
      () =>
        gradient(brand, (paint) => box(1, 1, 22, 22, 6, paint)) +
        symbol(12, 12, 13, 'share-2', { color: white }),
    ),
  },
  sign('line_button', chatSign),
  sign('x_button', crossSign),
  sign('instagram_button', cameraSign),
  drawnIcon('friend-invites/line', 40, chatSign),
  drawnIcon('friend-invites/twitter', 40, crossSign),
  icon('friend-invites/share', 40, 'share', { color: secondaryText }),
];
