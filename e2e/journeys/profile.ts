import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { signIn } from '../steps/signIn.ts';

/** By a mouse, which pulls pages as a finger does. */
async function swipes(member: Member): Promise<void> {
  const { mouse } = member.page;
  await mouse.move(330, 250);
  await mouse.down();
  await mouse.move(200, 250, { steps: 4 });
  await mouse.move(60, 250, { steps: 4 });
  await mouse.up();
}

const nameOf = (member: Member) =>
  member.find('#ProfileDetailWrapper').getByRole('heading').first().innerText();

/** Somebody else stands in front. */
const isPast = (member: Member, name: string) =>
  member.page.waitForFunction(
    (last) =>
      document.querySelector('[data-testid=ProfileDetailWrapper] [role=heading]')?.textContent !== last,
    name,
  );

journey('a man looks at one woman after the other', { situation: 'gold' }, async (member, { service }) => {
  await signIn(member, 'japaneseMan');
  await member.tap('#SearchResultWomanUserProfile');
  await member.sees('基本プロフィール');
  // Of her photos, one is opened on request only.
  await member.tap('写真2');
  await member.sees('無加工の写真');
  const first = await nameOf(member);
  await swipes(member);
  await isPast(member, first);
  await member.sees('基本プロフィール');
  assert.equal(
    (await service.calls('/profile')).filter(({ path }) => /users\/\d+\/profile/.test(path)).length,
    2,
  );

  // She is kept in a folder.
  await member.tap('メニュー');
  await member.tap('お気に入りに追加する');
  await member.tap('お気に入り');
  await member.sees(/お気に入りに\s*追加しました/);

  // A like leads on to the next one.
  const second = await nameOf(member);
  await member.tap(/^いいね！/);
  await isPast(member, second);
  assert.equal((await service.calls('/outcomming/relations/create')).length, 1);

  // He turns his window while another screen lies over her.
  const third = await nameOf(member);
  await member.tap('メニュー');
  await member.tap('メモ');
  await member.sees('保存');
  await member.page.setViewportSize({ width: 700, height: 600 });
  await member.tap('戻る');
  await member.seesInWindow(third);

  // The list is where it was.
  await member.tap('戻る');
  await member.sees('#SearchResultWomanUserProfile');
});
