/*
 * Works out the board post of an invented member from the account alone, and stores nothing. The
 * dice start from the member's id, and the draws follow one another in a fixed order. A draw that
 * is added, dropped or moved therefore changes what the later ones give, and with them the posts
 * that members already seem to have written.
 */
import { ago } from '../core/times.ts';
import type { Country } from '../masters/index.ts';
import { Dice } from '../members/dice.ts';
import type { InterestKey } from '../members/types.ts';
import type { Account } from './account.ts';
import { isInvented } from './invented.ts';
import type { Post } from './posts.ts';

interface Idea {
  /**
   * Numbered separately for each country: 4 goes with a walk in JP and with a film in ID.
   */
  planId: number;
  photo: InterestKey;
  body: string;
  place?: string;
}

const ideas: Record<Country, readonly Idea[]> = {
  JP: [
    {
      planId: 1,
      photo: 'cooking',
      body: '仕事終わりに、おいしいごはん食べに行きませんか？',
      place: '駅の近く',
    },
    {
      planId: 2,
      photo: 'cafe',
      body: '気になっているカフェがあります。まずはお茶しながらゆっくりお話ししたいです☕',
    },
    {
      planId: 3,
      photo: 'drinks',
      body: '軽く一杯どうですか？お酒は強くないですが、楽しく話せたらうれしいです。',
      place: '横丁',
    },
    { planId: 4, photo: 'dogs', body: '天気がよさそうなので、公園を散歩しながらおしゃべりしましょう！' },
    {
      planId: 5,
      photo: 'movies',
      body: '話題の映画を一緒に観てくれる人を探しています🎬 終わったら感想を語りたいです。',
    },
    {
      planId: 6,
      photo: 'drive',
      body: '海までドライブ！\n好きな音楽をかけて、夕日を見て帰ってくるプランです。',
      place: '湘南',
    },
    { planId: 7, photo: 'sweets', body: 'スイーツ好きな人、パフェ食べに行きませんか？🍓' },
    { planId: 8, photo: 'music', body: '友達とカラオケ行きます。2対2でわいわいしましょう🎤' },
  ],
  ID: [
    {
      planId: 1,
      photo: 'cooking',
      body: 'Habis kerja, yuk makan bareng. Aku tahu tempat sate yang enak!',
      place: 'Dekat stasiun',
    },
    {
      planId: 2,
      photo: 'cafe',
      body: 'Ada kafe baru yang pengin aku coba. Ngopi sambil ngobrol santai yuk ☕',
    },
    {
      planId: 3,
      photo: 'hiking',
      body: 'Jalan pagi di taman, lalu sarapan. Ada yang mau ikut?',
      place: 'Taman kota',
    },
    {
      planId: 4,
      photo: 'movies',
      body: 'Cari teman nonton film yang lagi ramai. Habis itu kita bahas ceritanya 🎬',
    },
    {
      planId: 5,
      photo: 'drive',
      body: 'Naik mobil ke pantai, putar lagu favorit, pulang setelah matahari terbenam.',
      place: 'Pantai',
    },
    { planId: 6, photo: 'sweets', body: 'Pencinta jajan, mana suaranya? Yuk berburu es dan martabak!' },
    { planId: 7, photo: 'music', body: 'Karaoke bareng teman-teman, 2 lawan 2. Suara jelek boleh banget 🎤' },
  ],
};

/** What an invented member has written on the board; its days move on with the real ones. */
export function inventedPost(
  account: Account,
  isEverybody: boolean,
): (Omit<Post, 'targetDate'> & { days: number }) | undefined {
  const dice = new Dice(account.id * 31 + 7);
  // Drawn even when everybody writes, so that the flag decides only whether there is a post and
  // doesn't shift the draws for its content.
  const writes = dice.chance(0.4);
  if (!isInvented(account) || account.pictures.length === 0 || !(writes || isEverybody)) return undefined;
  const idea = dice.pick(ideas[account.country]);
  // The music ideas are the ones whose words speak of two against two, so the counts below have to
  // agree with them.
  const isGroup = idea.photo === 'music';
  const home = account.choices.addressId;
  // The fields draw from top to bottom. The member's id also serves as the post's, which allows
  // one post each. A home of 13 gives no prefecture in a tenth of the cases, else 13 and 12 in a
  // fifth of the rest, else 13 alone; a home of 1 is paired with 2, because 0 would come before
  // it. Without a home neither of these two chances is drawn.
  return {
    id: account.id,
    author: account.id,
    createdAt: ago(dice.whole(3, 2800)),
    days: dice.whole(0, 3),
    timeSlot: dice.whole(0, 4),
    body: idea.body,
    prefectureIds:
      home === null || dice.chance(0.1) ? [] : dice.chance(0.2) ? [home, home === 1 ? 2 : home - 1] : [home],
    placeText: idea.place ?? '',
    photo: dice.chance(0.4) ? `/pictures/places/${account.country}/${idea.photo}.jpg` : null,
    planId: idea.planId,
    budgetId: dice.whole(1, 5),
    manCount: isGroup ? 2 : 1,
    womanCount: isGroup ? 2 : 1,
    hideMatched: false,
    state: 'accepted',
    views: dice.whole(0, 90),
  };
}
