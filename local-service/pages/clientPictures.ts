/*
 * Draws the explanatory picture of the age visibility setting as SVG text in one of three
 * languages. `clientPicture` reads folder and language from the path, and `ageVisibility` lays out
 * the words above a sample grid of ages. Other paths give undefined.
 */
import { escapeHtml } from './layout.ts';

type Language = 'en' | 'ja' | 'id';

/**
 * The lines are broken by hand, because SVG text does not wrap by itself.
 */
const words: Record<Language, { title: string; lines: string[]; ages: string }> = {
  en: {
    title: 'You choose who sees you',
    lines: ['Choose the ages that shall not', 'find you. They no longer see you', 'in any list.'],
    ages: 'Hidden from',
  },
  ja: {
    title: '公開する相手を選べます',
    lines: ['見られたくない年齢を選ぶと、', 'その年齢のお相手の一覧に', 'あなたは表示されません。'],
    ages: '非表示にする年齢',
  },
  id: {
    title: 'Atur siapa yang melihatmu',
    lines: ['Pilih usia yang tidak boleh', 'menemukanmu. Kamu tidak muncul', 'di daftar mereka.'],
    ages: 'Sembunyikan dari usia',
  },
};

/**
 * Centred on 195, half the width of 390. The text is escaped, but `look` goes into the tag as it
 * is and must be valid attributes.
 */
const line = (text: string, y: number, size: number, look: string) =>
  `<text x="195" y="${y}" font-size="${size}" text-anchor="middle" ${look}>${escapeHtml(text)}</text>`;

function ageVisibility(language: Language): string {
  const { title, lines, ages } = words[language];
  // Three rows of four ages from 25 to 36. Places 5 to 8 are marked as hidden, which are the ages
  // 30 to 33; place 5 sits at x 128 and y 350.
  const cells = Array.from({ length: 12 }, (_, place) => {
    const [x, y] = [57 + (place % 4) * 71, 300 + Math.floor(place / 4) * 50];
    const isHidden = place > 4 && place < 9;
    return (
      `<rect x="${x}" y="${y}" width="63" height="42" rx="8" fill="${isHidden ? '#7A3FD0' : '#FFFFFF'}" stroke="#DDD6E6"/>` +
      `<text x="${x + 31.5}" y="${y + 27}" font-size="16" text-anchor="middle" fill="${isHidden ? '#FFFFFF' : '#241C30'}">${25 + place}</text>`
    );
  }).join('');
  // Later elements cover earlier ones, so the panel has to come before its heading and the cells.
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="390" height="500" viewBox="0 0 390 500" font-family="sans-serif">` +
    line(title, 50, 22, 'font-weight="700" fill="#241C30"') +
    lines.map((text, place) => line(text, 96 + place * 28, 16, 'fill="#5B5266"')).join('') +
    `<rect x="32" y="200" width="326" height="270" rx="24" fill="#F4EEFB"/>` +
    line(ages, 256, 18, 'font-weight="700" fill="#7A3FD0"') +
    `${cells}</svg>`
  );
}

/** Pictures with words that the client shows as they are. They are drawings, whatever their names end with. */
export function clientPicture(path: string): string | undefined {
  const [, folder, language] = /^\/quorel_app\/(\w+)\/(en|ja|id)\/\w+\.webp$/.exec(path) ?? [];
  return folder === 'profile_visibility_setting' ? ageVisibility(language as Language) : undefined;
}
