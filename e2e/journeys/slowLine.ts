/*
 * Holds back a screen's script to see whether its late arrival takes the field away from someone
 * who is writing. Each journey types the first half of a sentence, lets the script through and
 * types the rest with the bare keyboard, which writes only where the focus is. Had a screen opened
 * in between, the sentence would not be sent whole.
 */
import type { Route } from 'playwright-core';

import { journey } from '../harness/journey.ts';
import { comeBackToNews } from '../steps/passcode.ts';
import { signIn } from '../steps/signIn.ts';
import { tapPush } from '../steps/tapPush.ts';

const field = 'メッセージを入力';

journey(
  'whoever writes on while a screen is on its way isn’t led away from the sentence',
  { situation: 'just matched' },
  async (member) => {
    await signIn(member);
    await member.open(`/?link=${encodeURIComponent('quorel://chat/101+102')}`);
    // The handler merely passes the route on, so the request hangs until continue() is called. It
    // has to be in place before the tap that asks for the script.
    const held = new Promise<Route>((resolve) => void member.page.route('**/Memo-*.js', resolve));
    await member.tap('メニュー');
    await member.tap('メモ');
    await member.sees('読み込み中...');
    await member.type(field, '土曜日は');
    await member.seesNoMore('読み込み中...');
    // The wait begins before the script is let through, or its response could be missed.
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

journey(
  'the day’s deck waits for the end of a sentence, also when it was about to open',
  { situation: 'just matched' },
  async (member, { service }) => {
    const { keyboard } = member.page;
    await signIn(member);
    await tapPush(member, 'quorel://chat/101+102');
    await member.type(field, '土曜日は');
    await service.change({ situation: 'daily pickup', keep: true });
    await comeBackToNews(member);
    await keyboard.type('空いていますか？', { delay: 50 });
    await member.tap('送信');
    await member.sees('土曜日は空いていますか？');

    const held = new Promise<Route>((resolve) => void member.page.route('**/DailyPickup-*.js', resolve));
    // Going back sets the deck on its way; with its script held there is time to return to the
    // chat.
    await member.tap('戻る');
    const code = await held;
    await tapPush(member, 'quorel://chat/101+102');
    await member.type(field, '日曜日でも');
    const arrival = member.page.waitForResponse('**/DailyPickup-*.js');
    await code.continue();
    await (await arrival).finished();
    await keyboard.type('大丈夫です', { delay: 50 });
    await member.tap('送信');
    await member.sees('日曜日でも大丈夫です');
    await member.tap('戻る');
    await member.sees('10人中1人目');
  },
);
