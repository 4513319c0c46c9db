/*
 * Plays offers to meet at once from both sides: a man posts one, and a woman skips or answers it.
 * Where both take part, each has a client of their own and the service carries the offer between
 * them. The calls and points it keeps then show that a skip, an answer or an offer counted once,
 * even if the client was left or an answer was lost on the way. offers holds the man's steps for
 * one journey, while the others choose differently or have to pay in between.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { leaveAndComeBack } from '../steps/passcode.ts';
import { photographs } from '../steps/photographs.ts';
import { signIn, signInInIndonesia } from '../steps/signIn.ts';

const board = '#BulletinBoardBottomMenuButton';

journey(
  'a woman skips an offer to meet right now, and answers the next one',
  { situation: 'prompt neighbours' },
  async (member, { service }) => {
    await signIn(member, 'japaneseWoman');
    await member.tap('今すぐデート募集を受け付ける');
    await member.sees('この募集の締め切りまで');
    await member.tap('スキップ');
    await member.sees('募集をスキップしますか？');
    // The question's button bears the same word as the one that raised it. The journey therefore
    // waits for the question before this tap, and for its end after it.
    await member.tap('スキップ');
    await member.seesNoMore('募集をスキップしますか？');
    await member.tap('メッセージを送る');
    await member.type('#InstantDateMessage', 'ちょうどお腹が空いていました！');
    await member.tap('送信');
    await member.sees('今すぐデート募集へお誘いを送信しました！');
    await member.sees('メッセージを入力', 'ちょうどお腹が空いていました！');
    // The word was tapped twice, but only the confirmed skip may reach the service.
    assert.equal((await service.calls('/skip')).length, 1);
  },
);

/** A man offers a date in Shibuya, from the board to the word that it is out. */
async function offers(member: Member, area = '渋谷・原宿'): Promise<void> {
  await member.tap(board);
  await member.tap('今すぐデート');
  await member.tap(/^会いたい場所/);
  await member.tap('東京都');
  // Has to be an area listed under 東京都, because the prefecture above is fixed.
  await member.tap(area);
  await member.tap('ごはん');
  await member.tap(/^デート予算/);
  await member.tap('3,000〜5,000円');
  await member.tap('募集する');
  await member.sees('募集が完了しました');
  await member.tap('閉じる');
  // Returns when the offer is shown as running, so the caller can turn to the woman's side at
  // once.
  await member.sees('募集中');
}

journey(
  'a man offers a date right now, a woman answers it while a second offer comes, and both talk',
  { situation: 'open to offers' },
  async (misaki, { service, another }) => {
    await signIn(misaki, 'japaneseWoman');
    const daichi = await another();
    await signIn(daichi, 'japaneseMan');
    await offers(daichi);

    await misaki.sees(/大地 \d+歳 東京都/, '渋谷・原宿');
    await misaki.tap('メッセージを送る');
    await misaki.tap('画像を追加');
    await photographs(misaki, 'アルバムから選ぶ');
    await misaki.tap('メッセージテンプレート');
    await misaki.tap('このメッセージテンプレートを使う');
    // Other men offer dates while she is still writing.
    await service.change({ situation: 'prompt neighbours', keep: true });
    // Returning to the client is a moment at which newer offers could push aside the one she is
    // answering.
    await leaveAndComeBack(misaki);
    // The text speaks to 大地 by name. Finding it unchanged shows that her draft has outlived the
    // newer offers.
    await misaki.sees('大地さん、はじめまして！ちょうど近くにいます。');
    await misaki.tap('送信');
    await misaki.sees('今すぐデート募集へお誘いを送信しました！');
    await misaki.sees('メッセージを入力', '大地さん、はじめまして！ちょうど近くにいます。');

    await daichi.tap(/^トーク/);
    // His list has to announce the photo she added, which shows that it was sent along with the
    // text.
    await daichi.tap(/^美咲.*写真が届いています/);
    await daichi.sees('大地さん、はじめまして！ちょうど近くにいます。');
    await daichi.type('メッセージを入力', '駅の前で会いましょう');
    await daichi.tap('送信');
    await misaki.sees('駅の前で会いましょう');

    await misaki.tap('戻る');
    await misaki.sees('この募集の締め切りまで');
    // The filter drops the other calls under this path, such as those that fetch offers. One
    // message is expected, although she left the client while writing it.
    assert.equal(
      (await service.calls('/instant_dates')).filter(({ path }) => path.endsWith('/message')).length,
      1,
    );
  },
);

journey(
  'in Indonesia an offer costs its points once, though the answer is lost, and reaches a woman at the board',
  { situation: 'open to offers', language: 'id', viewport: { width: 360, height: 640 } },
  async (putri, { service, another }) => {
    await signInInIndonesia(putri, 'indonesianWoman');
    await putri.sees('#FirstProfilePicture');
    const bagas = await another({ language: 'id' });
    await signInInIndonesia(bagas, 'indonesianMan');
    // Asks the service anew at each call, so the balance before and after the offer can be
    // compared.
    const points = async () => (await service.state<{ points: number }>('indonesianMan')).points;
    const before = await points();
    await bagas.tap('Kencan instan');
    await bagas.tap(/^Tempat bertemu/);
    await bagas.tap('DKI Jakarta');
    await bagas.tap('Menteng');
    await bagas.tap('Makan');
    await bagas.tap(/^Anggaran kencan/);
    await bagas.tap('Kita bicarakan nanti');
    // The service carries out the offer and then drops the answer. The client has to report
    // success all the same, without paying again: a balance of 50 has to become 40, while a second
    // offer would make it 30.
    await service.change({
      keep: true,
      faults: [{ path: '/v2/instant_dates', method: 'POST', reply: 'dropped', afterwards: true }],
    });
    await bagas.tap('Tayangkan');
    await bagas.sees('Ajakan berhasil dibuat');
    await bagas.tap('Tutup');
    await bagas.sees('Sedang tayang');
    assert.equal(await points(), before - 10);

    await putri.sees(/^Bagas \d+ /, 'Menteng');
    await putri.tap('Kirim pesan');
    await putri.type('#InstantDateMessage', 'Aku juga lapar, ayo makan!');
    await putri.tap('Kirim');
    await putri.sees('Balasanmu sudah terkirim!');
    await putri.sees('Aku juga lapar, ayo makan!');
  },
);

journey(
  'a man’s offer runs out, and the next one takes a ticket',
  { situation: ['ticket run out', 'brief offers'] },
  async (daichi, { service }) => {
    await signIn(daichi, 'japaneseMan');
    await daichi.tap(board);
    await daichi.tap('今すぐデートしよ♪');
    await daichi.tap(/^会いたい場所/);
    await daichi.tap('東京都');
    await daichi.tap('新宿');
    await daichi.tap('お酒');
    await daichi.tap(/^デート予算/);
    await daichi.tap('会ってから相談');
    await daichi.tap('募集する');
    // The first 募集する led here instead of sending the offer, because he has no valid ticket. After
    // paying he has to tap it again.
    await daichi.tap('3日間チケット, ¥9,800');
    // The button to pay lies in an iframe, and locators of the page don't look into frames by
    // themselves.
    await daichi.page.frameLocator('iframe').getByRole('button').tap();
    await daichi.tap('閉じる');
    await daichi.tap('募集する');
    await daichi.sees('募集が完了しました');
    await daichi.tap('閉じる');
    // Eight seconds after the offer it is over by itself, and the ticket runs on.
    await daichi.sees('今すぐデート', /^\d+\/\d+ \d\d:\d\dまで$/);
    // Two taps on 募集する, but one POST: the first must stop at the ticket and send nothing.
    assert.equal(
      (await service.calls('/v2/instant_dates')).filter(({ method }) => method === 'POST').length,
      1,
    );
  },
);
