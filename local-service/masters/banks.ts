/** Banks of an invented country: codes, names and how they are read. */
export interface Bank {
  /**
   * Text, not a number, because the leading zeros belong to it: "0711", or "005" for a branch.
   */
  code: string;
  name: string;
  hira: string;
}

const named = (code: string, name: string, hira: string): Bank => ({ code, name, hira });

/**
 * Sorted by the hiragana reading, from あ to わ, across all three ranges of codes. A new bank
 * belongs at the place of its reading.
 */
export const banks: readonly Bank[] = [
  named('0711', 'あおば中央銀行', 'あおばちゅうおうぎんこう'),
  named('0712', 'あさぎり銀行', 'あさぎりぎんこう'),
  named('0713', 'いちょう信託銀行', 'いちょうしんたくぎんこう'),
  named('0714', 'うみかぜ銀行', 'うみかぜぎんこう'),
  named('0715', 'かもめネット銀行', 'かもめねっとぎんこう'),
  named('0716', 'きりしま平野銀行', 'きりしまへいやぎんこう'),
  named('0717', 'こだま銀行', 'こだまぎんこう'),
  named('0718', 'さざなみ銀行', 'さざなみぎんこう'),
  named('0719', '白樺台銀行', 'しらかばだいぎんこう'),
  named('0720', 'すばるダイレクト銀行', 'すばるだいれくとぎんこう'),
  named('0721', 'たんぽぽ銀行', 'たんぽぽぎんこう'),
  named('0722', 'つばめ銀行', 'つばめぎんこう'),
  named('0723', '凪ノ浦銀行', 'なぎのうらぎんこう'),
  named('0724', 'はるかぜ銀行', 'はるかぜぎんこう'),
  named('0725', 'ひだまり銀行', 'ひだまりぎんこう'),
  named('1761', '三日月信用金庫', 'みかづきしんようきんこ'),
  named('1762', 'みなとまち信用金庫', 'みなとまちしんようきんこ'),
  named('1763', '山ふもと信用金庫', 'やまふもとしんようきんこ'),
  named('2781', 'ゆうなぎ信用組合', 'ゆうなぎしんようくみあい'),
  named('2782', 'わかば信用組合', 'わかばしんようくみあい'),
];

/**
 * The position of a place goes into its branch codes, so a row put in between shifts the codes of
 * all rows after it. For bank 0711 the remainder by 7 is 4: the first row gets 1 + 0 + 4, "005",
 * and the second 1 + 11 + 4, "016". The first row must stay the head office, as it alone gets no
 * 支店 added.
 */
const places: readonly [string, string][] = [
  ['本店営業部', 'ほんてんえいぎょうぶ'],
  ['青山', 'あおやま'],
  ['池袋', 'いけぶくろ'],
  ['上野', 'うえの'],
  ['梅田', 'うめだ'],
  ['大宮', 'おおみや'],
  ['吉祥寺', 'きちじょうじ'],
  ['京都', 'きょうと'],
  ['神戸', 'こうべ'],
  ['札幌', 'さっぽろ'],
  ['渋谷', 'しぶや'],
  ['新宿', 'しんじゅく'],
  ['仙台', 'せんだい'],
  ['千葉', 'ちば'],
  ['名古屋', 'なごや'],
  ['難波', 'なんば'],
  ['博多', 'はかた'],
  ['広島', 'ひろしま'],
  ['横浜', 'よこはま'],
];

/** Every bank has the same branches, under codes of its own. */
export const branchesOf = (bank: Bank): Bank[] =>
  places.map(([name, hira], index) => ({
    code: String(1 + index * 11 + (Number(bank.code) % 7)).padStart(3, '0'),
    name: index === 0 ? name : `${name}支店`,
    hira: index === 0 ? hira : `${hira}してん`,
  }));
