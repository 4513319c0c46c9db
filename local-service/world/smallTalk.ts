import type { Country } from '../masters/types.ts';

/** What invented members write back: a greeting first, then whatever keeps a talk going. */
const lines: Record<Country, { hello: string[]; on: string[] }> = {
  JP: {
    hello: [
      'メッセージありがとうございます！よろしくお願いします😊',
      'はじめまして！プロフィール見てくれてうれしいです',
      'こんにちは！お話しできてうれしいです',
    ],
    on: [
      'そうなんですね！もっと聞きたいです',
      'わかります！わたしも同じです',
      '今日はお仕事でしたか？',
      '週末は何をしていることが多いですか？',
      'いいですね、楽しそう！',
      'ごはんだと何が好きですか？',
      'それ、ずっと気になっていました',
      'ちょっと寝坊しちゃいました笑',
    ],
  },
  ID: {
    hello: [
      'Hai, makasih udah chat! Salam kenal ya 😊',
      'Halo! Senang bisa kenalan',
      'Hai! Profilmu menarik deh',
    ],
    on: [
      'Oh ya? Ceritain dong',
      'Sama banget, aku juga gitu',
      'Hari ini kerja?',
      'Akhir pekan biasanya ngapain?',
      'Wah, seru kayaknya!',
      'Kamu suka makan apa?',
      'Aku udah lama penasaran soal itu',
      'Haha, tadi aku kesiangan',
    ],
  },
};

/** The `count`th answer of a member, the same in each run. */
export function answerLine(country: Country, memberId: number, count: number): string {
  const { hello, on } = lines[country];
  return count === 0 ? hello[memberId % hello.length]! : on[(memberId + count) % on.length]!;
}

/** What an invented woman answers to a man who wants to meet right now. */
export const dateAnswer = (country: Country): string =>
  country === 'JP'
    ? 'ちょうど近くにいます！よかったらご一緒しませんか？'
    : 'Aku lagi di dekat situ! Mau ketemu sekarang?';
