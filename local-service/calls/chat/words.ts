import { errorCode, Refusal } from '../../core/reply.ts';

/** Words that stop a message until the member sends it all the same. */
const rude = ['バカ', '死ね', 'ブス', 'idiot', 'stupid', 'bodoh', 'goblok'];
const money = [
  'お金を貸して',
  '振り込',
  '送金',
  'lend me money',
  'send money',
  'pinjam uang',
  'transfer uang',
];

const holds = (text: string, words: string[]) => words.some((word) => text.toLowerCase().includes(word));

export function checkWords(text: string): void {
  if (holds(text, rude)) throw new Refusal('rudeWords', errorCode.containDirtyWord);
  if (holds(text, money)) throw new Refusal('moneyWords', errorCode.requestMoneyMessage);
}
