/*
 * Blocks people from a visitor's profile, by phone number and from a conversation, and lifts some
 * of the blocks again. Where a member is blocked, the calls that reached the service are compared
 * or counted, so a wrong or doubled block shows even if the screen looks right. The last journey
 * uses the keyboard to put two presses close together and expects no block at all.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import { signIn } from '../steps/signIn.ts';

journey(
  'a woman blocks a visitor, reports him, and lifts the block',
  { situation: 'visitors' },
  async (member, { service }) => {
    await signIn(member, 'japaneseWoman');
    await member.tap('マイページ');
    await member.tap(/^足あと/);
    await member.sees(/^\d+\/\d+\(.\)$/);
    // Hidden buttons are left out, as they would shift the count. It starts at 0, so `nth(2)` is
    // the third visitor.
    const visitors = member.page.getByRole('button', { name: /^.+ \d+歳/ }).filter({ visible: true });
    // Behind the first one of the list, others stand beside him.
    await visitors.nth(2).tap();
    await member.sees('基本プロフィール');
    const name = await member.find('#ProfileDetailWrapper').getByRole('heading').first().innerText();
    // The path of this call carries the visitor's id, which the screen doesn't show. It is kept
    // for the comparison after the block.
    const [asked] = (await service.calls('/profile')).filter(({ path }) => /users\/\d+\/profile/.test(path));
    await member.tap('メニュー');
    await member.tap('違反を報告する');
    await member.tap('メッセージ');
    await member.tap('お金に関すること');
    await member.tap('金銭の要求');
    await member.type(
      'いつ、どのようなことがあったかを書いてください',
      '昨日、お金を貸してほしいと言われました',
    );
    await member.tap('報告する');
    await member.sees('報告を受け付けました');
    await member.tap('閉じる');
    await member.seesInWindow(name);
    await member.tap('メニュー');
    await member.tap('ブロックする');
    await member.tap('言動が不快');
    await member.sees('ブロックしました');
    await member.sees('マイページ');
    const blocks = await service.calls('/outcomming/blocks');
    // Both sides are brought to one form: a block of member 102 becomes /v2/users/102/profile.
    // Comparing whole lists also demands that there is just one block.
    assert.deepEqual(
      blocks.map(({ body }) => `/v2/users/${body.target_user_id}/profile`),
      [asked?.path],
    );

    await member.tap('マイページ');
    await member.tap(/^設定/);
    await member.tap('ブロックリスト');
    await member.tap(/^解除, /);
    await member.tap('解除する');
    await member.sees('ブロック中のお相手はいません');
  },
);

journey('a man keeps acquaintances away by their numbers', {}, async (member) => {
  await signIn(member, 'japaneseMan');
  await member.tap('マイページ');
  await member.tap(/^安心・安全センター/);
  await member.tap('電話番号をブロックする');
  await member.type('電話番号を入力する', '08012345678');
  await member.tap('ブロックする');
  await member.sees('完了しました');
  await member.tap('現在のブロック一覧をみる');
  await member.tap('解除, 08012345678');
  await member.sees('ブロック中の電話番号はありません');
});

journey('a man blocks whom he talks to', { situation: 'conversations' }, async (member, { service }) => {
  await signIn(member, 'japaneseMan');
  await member.tap(/^トーク/);
  await member.find('#MessageListCell').nth(3).tap();
  await member.tap('メニュー');
  await member.tap('ブロックする');
  await member.tap('その他');
  await member.sees('ブロックしました');
  // The room closes by itself.
  await member.sees('マイページ');
  assert.equal((await service.calls('/outcomming/blocks')).length, 1);
});

journey(
  'whoever presses "block" twice blocks nobody',
  { situation: 'visitors' },
  async (member, { service }) => {
    const { page } = member;
    // A locator is looked up when it is used, so it can be set up before the button exists.
    const reason = page.getByRole('button', { name: '好みと違う' });
    await signIn(member);
    await member.open(`/?link=${encodeURIComponent('quorel://userprofile/102')}`);
    await member.sees('基本プロフィール');
    await member.tap('メニュー');
    // The first press is meant to count, so the guard has to be gone before it.
    await member.seesNoMore('#PressGuard');
    await page.getByRole('button', { name: 'ブロックする' }).press('Enter');
    // The second press comes when the reasons are there, and the first one has the focus.
    await reason.and(page.locator(':focus')).waitFor();
    // The focus is on a reason now, so this Enter would choose it and block her if it counted.
    await page.keyboard.press('Enter');
    // The reasons are still open after the second press, and leaving them this way must send
    // nothing either.
    await member.tap('キャンセル');
    await member.seesNoMore('好みと違う');
    assert.deepEqual(await service.calls('/outcomming/blocks'), []);
  },
);
