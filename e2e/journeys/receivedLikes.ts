/*
 * Follows the likes a member receives. One journey opens a sender's profile from a full list and
 * then skips him; the other begins with an empty list and lets the first like arrive later. The
 * likes come from the service's situation, not from a second member who sends them.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import { leaveAndComeBack } from '../steps/passcode.ts';
import { signIn } from '../steps/signIn.ts';

journey(
  'a woman looks through her likes and puts one aside',
  { situation: 'many likes' },
  async (member, { service }) => {
    await signIn(member);
    await member.tap(/^いいね！/);
    await member.sees('今日', /^たけるさんから.*新着/);
    // Another member's profile covers the list, which is still there behind it.
    await member.tap(/^たけるさんから/);
    await member.sees('たける');
    await member.page.goBack();
    await member.find('スキップ').first().tap();
    await member.seesNoMore(/^たけるさんから/);
    await member.tap('スキップしたお相手');
    await member.sees(/^たける \d+歳/);
    assert.equal((await service.calls('/incomming/relations/read_all')).length, 1);
  },
);

journey('a woman who has been about sees who liked her first', {}, async (member, { service }) => {
  await signIn(member);
  await member.tap(/^いいね！/);
  await member.sees('まだいいね！が届いていません');
  await member.tap('ホーム');
  // The like arrives while another tab is in front, so coming back to the app has to bring the
  // news.
  await service.change({ keep: true, situation: 'first like', members: ['japaneseWoman'] });
  await leaveAndComeBack(member);
  await member.tap('いいね！を確認する');
  await member.sees('今日', 'マッチする');
  // The tab that she was on before is still to be seen, too.
  await member.tap('ホーム');
  await member.sees('条件を指定して探す');
});
