/*
 * Takes one member through the passcode lock with a half-written board post, then checks when that
 * draft survives. Text and chosen day have to be there after unlocking, and be gone once she goes
 * back or another account signs in on the same client. Each check opens the form through opensPost
 * and compares both values as one pair.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { enter, leaveAndComeBack, lockWithPasscode } from '../steps/passcode.ts';
import { signIn } from '../steps/signIn.ts';

const words = 'イルミネーションを見に行きませんか？';

async function isLocked(member: Member): Promise<void> {
  await leaveAndComeBack(member);
  await enter(member, '1234');
}

/** Opens the form for a new post on the board, and tells what it begins with. */
async function opensPost(member: Member): Promise<[text: string, days: number]> {
  await member.tap('#BulletinBoardBottomMenuButton');
  await member.tap('日付でデート');
  const text = await member.page.getByLabel('メッセージ', { exact: true }).inputValue();
  // count() doesn't wait, but inputValue() above has already waited for the form. The number is 1
  // if tomorrow's button is pressed and 0 if it isn't.
  return [text, await member.page.getByRole('button', { name: /^明日 /, pressed: true }).count()];
}

journey('what the lock takes unsaved stands there again, for her alone', {}, async (member) => {
  await signIn(member);
  await lockWithPasscode(member);
  await isLocked(member);
  assert.deepEqual(await opensPost(member), ['', 0]);
  await member.tap(/^明日 /);
  await member.type('メッセージ', words);

  await isLocked(member);
  assert.deepEqual(await opensPost(member), [words, 1]);
  // Whoever goes back gives it up.
  await member.tap('戻る');
  assert.deepEqual(await opensPost(member), ['', 0]);

  // No day is picked this time. She signs out without opening the form again, so nothing but the
  // change of account can have emptied it for him.
  await member.type('メッセージ', words);
  await isLocked(member);
  await member.tap('マイページ');
  await member.tap('設定');
  await member.tap('ログアウト');
  await member.tap('はい');
  await signIn(member, 'japaneseMan');
  assert.deepEqual(await opensPost(member), ['', 0]);
});
