/*
 * Follows likes on their way to a match. In two journeys both members have clients of their own,
 * and what one does has to change what the other sees without a reload. The other two use a single
 * client and put obstacles before the like: no points, no network, or an answer that gets lost.
 * Where likes are paid for or repeated, the calls at the service are counted as well.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { signIn } from '../steps/signIn.ts';

/** As from a notice. */
const openProfile = (member: Member, userId: number) =>
  member.open(`/?link=${encodeURIComponent(`quorel://userprofile/${userId}`)}`);

journey('two members like each other', { situation: 'fresh' }, async (misaki, { another }) => {
  await signIn(misaki, 'japaneseWoman');
  const daichi = await another();
  await signIn(daichi, 'japaneseMan');
  await openProfile(misaki, 102);
  await misaki.tap('いいね！');
  await misaki.sees('みてね！');

  // He is on another tab, and learns of it at once.
  await daichi.sees('N');
  await daichi.tap(/^いいね！/);
  await daichi.tap('マッチする');
  await daichi.sees(/マッチングしました/);
  // She still looks at his profile, and is offered no super like any more.
  await misaki.sees(/マッチングしました/);
  await misaki.tap('閉じる');
  await misaki.sees('メッセージを送る');
  await daichi.tap('次へ');
  await daichi.tap('メッセージを送る');
  await daichi.sees('メッセージを入力');
  await daichi.type('メッセージを入力', 'はじめまして！');
  await daichi.tap('送信');

  await misaki.tap('戻る');
  await misaki.tap(/^トーク/);
  // She has only looked on since her like, yet the talk he began is in her list.
  await misaki.sees(/^大地/);
});

journey(
  'a refused like is told, and can be sent again',
  { situation: 'no points', members: ['japaneseMan'] },
  async (member, { service }) => {
    await signIn(member, 'japaneseMan');
    await openProfile(member, 101);
    // This first try fails because the situation leaves him without points. The question is closed
    // with OK, and the button has to be usable again.
    await member.tap('いいね！');
    await member.tap('OK');
    // Nor does one leave without a network.
    await member.page.route('**/relations/create*', (call) => call.abort());
    await member.tap('いいね！');
    await member.tap('OK');
    // Both obstacles have to go before the third try: the blocked request here, and the missing
    // points with the change of situation below.
    await member.page.unroute('**/relations/create*');
    await service.change({ situation: 'fresh' });
    await member.tap('いいね！');
    await member.sees('みてね！');
    // The try without a network was stopped in the browser, so it can't be in this count.
    assert.equal((await service.calls('/outcomming/relations/create')).length, 1);
  },
);

journey(
  'a match is celebrated once it is one, though the answer got lost',
  { situation: 'many likes' },
  async (member, { service }) => {
    await signIn(member);
    await member.tap(/^いいね！/);
    await member.sees('今日');
    const like = '/v2/users/outcomming/relations/create';
    // The service makes the match and then drops the answer. The client mustn't take the missing
    // answer for a refusal, but has to find out that the match exists.
    await service.change({ keep: true, faults: [{ path: like, reply: 'dropped', afterwards: true }] });
    await member.find('マッチする').first().tap();
    await member.sees(/マッチングしました/);
  },
);

journey(
  'nobody pays for a super like from a list that is older than the match',
  {},
  async (misaki, { another, service }) => {
    await signIn(misaki, 'japaneseWoman');
    const daichi = await another();
    await signIn(daichi, 'japaneseMan');
    await openProfile(misaki, 102);
    await misaki.tap('いいね！');
    await misaki.sees('みてね！');
    await misaki.tap('戻る');
    await misaki.tap('マイページ');
    await misaki.tap(/^あなたから/);
    // Loaded before he answers, this list still offers the super like after the two have matched.
    await misaki.sees('みてね！');

    await daichi.tap(/^いいね！/);
    await daichi.tap('マッチする');
    await daichi.sees(/マッチングしました/);
    // The outdated button has to tell her of the match instead of sending the super like, so the
    // service must have no such call at the end.
    await misaki.tap('みてね！');
    await misaki.sees('マッチングしました');
    await misaki.tap('OK');
    await misaki.sees('メッセージを送る');
    assert.equal((await service.calls('/relations/super_like')).length, 0);
  },
);
