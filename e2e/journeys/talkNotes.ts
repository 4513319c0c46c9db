/*
 * Covers what surrounds the conversations: filters and a switch for today, texts kept for reuse,
 * and notes and hidden chats. The steps build on each other, as each screen is reached from the
 * one before and what is saved early is looked for later. Where a notice says that something was
 * saved, the journey also waits until it has gone. The first journey looks at the service's calls
 * besides the screen.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import { signIn } from '../steps/signIn.ts';

journey(
  'a VIP man narrows his conversations, and says that he is free today',
  { situation: ['conversations', 'vip'] },
  async (member, { service }) => {
    await signIn(member, 'japaneseMan');
    await member.tap(/^トーク/);
    await member.tap('年齢');
    await member.tap('完了');
    await member.tap('トークの絞り込み');
    await member.tap('居住地: 選択してください');
    await member.tap('東京都');
    await member.tap('完了');
    await member.tap('この条件で検索');
    await member.seesNoMore('この条件で検索');
    // Set up before the tap and awaited after it, as a quick answer could otherwise be missed.
    const answered = member.page.waitForResponse(/can_date_today/);
    await member.page.getByRole('switch', { name: '今日会える' }).tap();
    await answered;
    await member.picture('free today');
    assert.equal((await service.calls('/v1/users/can_date_today')).length, 2);
    const lists = await service.calls('/v5/users/matchs');
    // The newest call for the list has to carry the place. Searching its JSON text makes it
    // unimportant where in the call the key stands.
    assert.match(JSON.stringify(lists.at(-1)), /user_profile_prof_address_id_in/);
  },
);

journey(
  'a text that was kept for messages goes into a chat with the partner’s name',
  { situation: 'conversations' },
  async (member) => {
    await signIn(member, 'japaneseMan');
    await member.tap(/^トーク/);
    await member.find('#MessageListCell').nth(3).tap();
    await member.tap('#AttachButton');
    await member.tap('#MessageTemplateButton');
    // The next page waits beside the one in view.
    await member.page.getByLabel('タイトル').first().tap();
    await member.page.keyboard.type('はじめに');
    await member.page.getByLabel('内容').first().tap();
    await member.page.keyboard.type('@@さん、はじめまして！');
    await member.tap('保存して挿入する');
    await member.sees('保存しました');
    await member.seesNoMore('保存しました');
    // He typed @@ before さん. The pattern wants at least one character there and no @ at all, so it
    // fits only once something has taken their place.
    assert.match(
      await member.page.getByPlaceholder('メッセージを入力').inputValue(),
      /^[^@]+さん、はじめまして！$/,
    );
  },
);

journey(
  'a member writes a note about a match, deletes it, and brings a hidden chat back',
  { situation: 'conversations' },
  async (member) => {
    await signIn(member, 'japaneseMan');
    await member.tap(/^トーク/);
    await member.find('#MessageListCell').nth(3).tap();
    await member.tap('メニュー');
    await member.tap('メモ');
    await member.tap('カテゴリー: 選択してください');
    await member.tap('会いたい');
    await member.type('メモ', '紅茶が好き。土曜日が休み。');
    await member.tap('保存');
    await member.sees('保存しました');
    await member.seesNoMore('保存しました');
    await member.tap('戻る');

    await member.tap('マイページ');
    await member.tap('メモ');
    await member
      .find(/紅茶が好き/)
      .first()
      .click({ button: 'right' });
    await member.tap('削除する');
    await member.sees('メモはまだありません');
    await member.tap('戻る');

    await member.tap('設定');
    await member.tap('メッセージ非表示リスト');
    // With the comma the pattern fits a label that goes on after the word; the bare word tapped
    // next is the whole label.
    await member.tap(/^再表示する, /);
    await member.tap('再表示する');
    await member.sees('非表示のお相手はいません');
  },
);
