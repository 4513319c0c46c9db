import type { Route } from 'playwright-core';

import { journey } from '../harness/journey.ts';
import { signIn } from '../steps/signIn.ts';

const field = 'メッセージを入力';

journey(
  'whoever writes on while a screen is on its way isn’t led away from the sentence',
  { situation: 'just matched' },
  async (member) => {
    await signIn(member);
    await member.open(`/?link=${encodeURIComponent('quorel://chat/101+102')}`);
    const held = new Promise<Route>((resolve) => void member.page.route('**/Memo-*.js', resolve));
    await member.tap('メニュー');
    await member.tap('メモ');
    await member.sees('読み込み中...');
    await member.type(field, '土曜日は');
    await member.seesNoMore('読み込み中...');
    const arrival = member.page.waitForResponse('**/Memo-*.js');
    await (await held).continue();
    await (await arrival).finished();
    await member.page.keyboard.type('空いていますか？', { delay: 50 });
    await member.tap('送信');
    await member.sees('土曜日は空いていますか？');

    // By now it is there, and opens at once.
    await member.tap('メニュー');
    await member.tap('メモ');
    await member.sees('保存');
  },
);
