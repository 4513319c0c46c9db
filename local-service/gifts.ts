import type { Language } from './core/texts.ts';

/** A picture that a man can send a woman in a chat, for coins. */
export interface Gift {
  id: number;
  /** Its drawing in the icon family of the client. */
  icon: string;
  color: string;
  name: Record<Language, string>;
  coins: number;
}

const gift = (
  id: number,
  icon: string,
  color: string,
  coins: number,
  en: string,
  ja: string,
  idn: string,
): Gift => ({
  id,
  icon,
  color,
  coins,
  name: { en, ja, id: idn },
});

export const gifts: readonly Gift[] = [
  gift(1, 'coffee', '#9A6A45', 10, 'Coffee', 'コーヒー', 'Kopi'),
  gift(2, 'clover', '#3F9A5C', 20, 'Lucky clover', '四つ葉', 'Semanggi'),
  gift(3, 'cake-slice', '#D9658B', 30, 'Cake', 'ケーキ', 'Kue'),
  gift(4, 'panda', '#4B5364', 50, 'Panda', 'パンダ', 'Panda'),
  gift(5, 'rose', '#CF3377', 100, 'Rose', 'バラ', 'Mawar'),
  gift(6, 'crown', '#C79A2B', 200, 'Crown', '王冠', 'Mahkota'),
  gift(7, 'gem', '#7A3BD0', 500, 'Diamond', 'ダイヤ', 'Berlian'),
];
