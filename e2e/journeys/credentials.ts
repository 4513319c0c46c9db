import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { offline } from '../steps/offline.ts';
import { signIn } from '../steps/signIn.ts';

const identifier = '電話番号またはメールアドレスを入力';
const password = 'パスワードを入力(半角英数字8文字以上)';

async function logsOut(member: Member): Promise<void> {
  await member.tap('ログアウト');
  await member.tap('はい');
  await member.tap('アカウントをお持ちの方はこちら');
}

journey('a wrong password and a bad network lose nothing that was typed', {}, async (member) => {
  await member.tap('アカウントをお持ちの方はこちら');
  await member.type(identifier, 'misaki@example.com');
  await member.type(password, 'quorel124');
  await member.tap('#SubmitButton');
  await member.tap('OK');
  await member.type(password, 'quorel123');

  await offline(member, () => member.tap('#SubmitButton'));

  // The service lets her in, but her own profile doesn't arrive.
  await member.page.route('**/me/profile**', (call) => call.abort());
  await member.tap('#SubmitButton');
  await member.sees('通信環境をご確認のうえ、もう一度お試しください。');
  await member.page.unroute('**/me/profile**');
  await member.tap('#SubmitButton');
  await member.sees('ホーム');
});

journey('who forgot the password asks for a link', {}, async (member, { service }) => {
  await member.tap('アカウントをお持ちの方はこちら');
  await member.tap('パスワードをお忘れの場合はこちら');
  // The screen before has a field of the same name.
  await member.sees('リンクを送信');
  await member.type(identifier, '09000000000');
  await member.tap('リンクを送信');
  await member.tap('OK');
  await member.sees('ユーザーが存在しません');
  await member.type(identifier, '09011110001');

  await offline(member, () => member.tap('リンクを送信'));
  await member.seesNoMore('ユーザーが存在しません');

  await member.tap('リンクを送信');
  await member.sees('SMSを送信しました');
  const [sent] = await service.codes();
  assert.deepEqual([sent?.to, sent?.purpose], ['09011110001', 'password']);
  await member.tap('OK');
  await member.tap('#ForgotPasswordCloseButton');
  await member.sees('ログイン情報を\n入力してください');
  // The browser's back button leads back, too, not out of the client.
  await member.page.evaluate(() => history.back());
  await member.sees('アカウントをお持ちの方はこちら');
});

journey('a new password and a new number open the door next time', {}, async (member, { service }) => {
  await signIn(member);
  await member.tap('マイページ');
  await member.tap('設定');
  await member.tap('パスワードを変更');
  await member.type('現在のパスワードを入力', 'quorel123');
  await member.type('新しいパスワードを入力', 'quorel456');
  await member.type('新しいパスワードをもう一度入力', 'quorel456');
  await member.tap('保存');
  await member.sees('パスワードを変更しました');
  await member.tap('OK');

  await member.tap('電話番号を変更');
  await member.tap('電話番号を変更する');
  await member.type('新しい電話番号（ハイフンなし）', '09077778888');
  await member.tap('送信');
  await member.type('認証コード(6桁の数字)', '000000');
  await member.tap('認証する');
  await member.tap('OK');
  await member.type('認証コード(6桁の数字)', (await service.codes())[0]!.code);
  await member.tap('認証する');
  await member.sees('現在の電話番号', '09077778888');
  await member.tap('戻る');

  await logsOut(member);
  await member.type(identifier, '09077778888');
  await member.type(password, 'quorel456');
  await member.tap('#SubmitButton');
  await member.sees('ホーム');
});

journey('a man in Japan looks at examples and registers', {}, async (member, { service }) => {
  await member.tap('男性');
  await member.tap('OK');
  await member.sees('おすすめ', /東京都/);
  await member.tap('トーク');
  await member.sees('続きは登録後に');
  await member.tap('閉じる');
  await member.seesNoMore('続きは登録後に');
  await member.tap(/東京都/);
  await member.tap('新規登録する');
  await member.sees('1/3');
  assert.equal((await service.calls('/before_create')).length, 1);
  for (const [label, text] of [
    ['生まれた年', '1990'],
    ['生まれた月', '4'],
    ['生まれた日', '5'],
  ] as const) {
    await member.type(label, text);
  }
  await member.tap('居住地を選択');
  await member.tap('宮城県');
  await member.type('ニックネーム(12文字以内)', 'たろう');
  await member.tap('次へ');
  await member.type('電話番号（ハイフンなし）', '09012345999');
  await member.type('パスワード(半角英数字8文字以上)', 'password1');
  await member.tap('次へ');
  await member.sees('認証コード(6桁の数字)');
  const [sent] = await service.codes();
  assert.equal(sent?.to, '09012345999');
  await member.type('認証コード(6桁の数字)', sent.code);
  await member.tap('以下に同意して登録する');
  await member.sees('お友達から招待されましたか？');
  // No visitor any more: the service forgets the phone that looked at examples.
  assert.equal((await service.calls('/before_create/delete')).length, 1);
});

journey('a member sets where e-mails go', {}, async (member, { service }) => {
  await signIn(member);
  await member.open(`/?link=${encodeURIComponent('quorel://setting-change-email')}`);
  const field = 'お知らせを受け取るメールアドレス';
  await member.sees(field);
  await member.type(field, 'nobody');
  await member.tap('保存');
  await member.sees('メールアドレスが正しくありません。');
  await member.type(field, 'misaki.new@example.com');
  await member.tap('保存');
  await member.sees('保存しました。');
  assert.equal((await service.calls('/update_registration')).length, 2);
});
