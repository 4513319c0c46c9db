/*
 * A man adds a tag to himself and opens one member listed under it for points. Going back and
 * scrolling far down must neither lose the tag nor open anybody else.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import { until } from '../harness/until.ts';
import { signIn } from '../steps/signIn.ts';

const path = 'users/tag_open_histories';

journey('joins a tag, and opens one of its members for points', {}, async (member, { service }) => {
  await signIn(member, 'japaneseMan');
  await member.tap('アピールタグ');
  await member.tap(/^お酒好き/);
  await member.tap('＋ このタグを追加');
  await member.sees('✔︎ 追加済み');

  await member
    .find(/タップで開封/)
    .first()
    .tap();
  // He goes back only when the opening is recorded, so leaving the page can't cut it off.
  await until('the member is opened', async () => (await service.calls(path)).length > 0);
  await member.tap('戻る');
  // The wheel acts on whatever lies under the mouse, so the pointer has to be over the list first.
  await member.page.mouse.move(200, 500);
  await member.page.mouse.wheel(0, 3000);
  await member.sees(/^お酒好き.*追加済み/);
  await member.tap('マイページ');
  await member.sees('残りポイント 117');
  assert.equal((await service.calls(path)).length, 1);
});
