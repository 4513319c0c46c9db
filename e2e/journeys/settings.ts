/*
 * Follows two settings from the menu to their effect: a passcode that locks the client once the
 * member looks away, and ages from which a profile is hidden. Both begin with openSetting, which
 * needs マイページ within reach and so comes right after signing in. The second is also judged by the
 * state that the service holds.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { enter, leaveAndComeBack } from '../steps/passcode.ts';
import { signIn } from '../steps/signIn.ts';

async function openSetting(member: Member, name: string): Promise<void> {
  await member.tap('マイページ');
  await member.tap('設定');
  await member.tap(name);
}

/**
 * The state is part of the query, so waiting for this locator also waits until the switch has
 * turned.
 */
const passcodeSwitch = (member: Member, isOn: boolean) =>
  member.page.getByRole('switch', { name: 'パスコード設定', checked: isOn });

journey('locks the client with a passcode, forgets it for a moment, and gets in', {}, async (member) => {
  await signIn(member);
  await openSetting(member, 'パスコード設定');
  await passcodeSwitch(member, false).click();
  await enter(member, '1234');
  await member.sees('確認のため再入力してください');
  await enter(member, '1234');
  await member.tap('OK');
  await passcodeSwitch(member, true).waitFor();

  await member.tap('戻る');
  await member.tap('戻る');
  await member.tap('ホーム');
  await member.tap(/^\d+歳, 東京都/);
  await member.tap('メニュー');
  await member.sees('ブロックする');

  await leaveAndComeBack(member);
  await member.seesNoMore('ブロックする');
  await enter(member, '1243');
  await member.sees('パスコードが違います');
  // Counting doesn't wait, so it comes after the message that proves the wrong passcode was
  // handled.
  assert.equal(await member.find('マイページ').count(), 0, 'What the lock hides can be seen.');
  await enter(member, '1234');
  await member.sees('マイページ');
});

journey('hides her profile from ages of her choice', { situation: 'plus' }, async (member, { service }) => {
  await signIn(member);
  await openSetting(member, 'プロフィール公開範囲設定');
  await member.tap('プロフィール公開範囲設定をする');
  await member.tap('25歳');
  await member.tap('31歳');
  // The second tap takes 25 back, so 31 alone is saved.
  await member.tap('25歳');
  await member.tap('保存');
  await member.sees('保存しました');
  const { blacklistAges } = await service.state<{ blacklistAges: number[] }>('japaneseWoman');
  assert.deepEqual(blacklistAges, [31]);
  await member.tap('プロフィール公開範囲設定をする');
  await member.page.getByRole('button', { name: '31歳', pressed: true }).waitFor();
});
