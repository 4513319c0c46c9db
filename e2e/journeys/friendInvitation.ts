/*
 * Registers a new member, has a wrong invitation code refused, reloads, and then enters the code
 * of an existing member. That friend's points are read from the service before and after, so the
 * reward is checked as a difference of 10, whatever the balance was.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import { register } from '../steps/register.ts';

journey('a new member was invited by a friend', {}, async (member, { service }) => {
  const friend = await service.state<{ inviteCode: string; points: number }>('japaneseMan');
  await register(member, service);
  await member.tap('招待コードを入力する');
  await member.type('招待コード', 'AAAA0000');
  await member.tap('送信');
  await member.sees('この招待コードは存在しません。');
  await member.tap('OK');

  // Whoever closes the client to look for the code is asked again.
  await member.reload();
  await member.tap('招待コードを入力する');
  // Lower case and a space on either side, as after careless copying: the code has to be accepted
  // all the same.
  await member.type('招待コード', ` ${friend.inviteCode.toLowerCase()} `);
  await member.tap('送信');
  await member.sees('招待コードを適用しました。10ポイントをプレゼント！');
  // Applying the code mustn't submit a step of the profile. Calls with other methods are left out
  // of the count.
  assert.equal(
    (await service.calls('/initialize_profile_step')).filter(({ method }) => method === 'POST').length,
    0,
  );
  await member.tap('OK');
  await member.tap('プロフィールを登録する');
  await member.sees('写真を追加する');
  const { points } = await service.state<typeof friend>('japaneseMan');
  assert.equal(points, friend.points + 10);
});
