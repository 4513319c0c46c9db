import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { signIn } from '../steps/signIn.ts';

/** The members of the list in front begin with their name and age. */
const rows = ({ page }: Member) => page.getByRole('button', { name: /^.+ \d+歳/ }).filter({ visible: true });

journey(
  'a woman moves a favorite to another folder, which she then renames and deletes',
  { situation: 'favorites' },
  async (member, { service }) => {
    await signIn(member);
    await member.tap('マイページ');
    await member.tap('お気に入り');
    await member.sees('追加が新しい順');
    const name = (await rows(member).first().getAttribute('aria-label')) ?? '';
    await rows(member).first().click({ button: 'right' });
    await member.tap('フォルダを移動する');
    await member.tap('会いたい人');
    await member.sees('移動しました');
    await member.seesNoMore(name);
    await member.tap('会いたい人');
    await member.sees(name);

    await member.tap('メニュー');
    await member.tap('フォルダ名を変更する');
    await member.type('フォルダの新しい名前', '週末');
    await member.tap('保存する');
    await member.sees('週末');
    await member.tap('メニュー');
    await member.tap('フォルダを削除する');
    await member.tap('削除する');
    await member.seesNoMore('週末');
    await member.sees(name);
    assert.equal((await service.calls('/favorites/update_folder')).length, 1);
  },
);

journey(
  'a woman sees who visited her, and stops leaving footprints herself',
  { situation: 'visitors' },
  async (member) => {
    await signIn(member);
    await member.tap('マイページ');
    await member.tap(/^足あと/);
    await member.sees(/^\d+\/\d+\(.\)$/);
    await member.tap('戻る');
    await member.tap(/^設定/);
    await member.tap('足あと設定');
    await member.tap('足あとを残す');
    await member.sees('足あと機能の詳細をみる');
    await member.reload();
    await member.tap('マイページ');
    await member.tap(/^設定/);
    await member.tap('足あと設定');
    const isOn = member.page.getByRole('switch', { name: '足あとを残す' });
    await isOn.waitFor();
    assert.equal(await isOn.isChecked(), false);
  },
);
