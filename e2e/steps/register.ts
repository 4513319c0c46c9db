import assert from 'node:assert/strict';

import type { Member } from '../harness/member.ts';
import type { Service } from '../harness/service.ts';

/** From the welcome screen to the first moment at home, as a new woman in Japan. */
export async function register(member: Member, service: Service): Promise<void> {
  await member.tap('女性');
  await member.tap('OK');
  await member.type('生まれた年', '1995');
  await member.type('生まれた月', '04');
  await member.type('生まれた日', '12');
  await member.tap('居住地を選択');
  await member.tap('宮城県');
  await member.type('ニックネーム(12文字以内)', 'あおい');
  await member.tap('次へ');
  await member.type('電話番号（ハイフンなし）', '09012345678');
  await member.type('パスワード(半角英数字8文字以上)', 'password1');
  await member.tap('次へ');
  await member.sees(/6桁/);
  const [sent] = await service.codes();
  assert.ok(sent, 'No code was sent.');
  await member.type('認証コード(6桁の数字)', sent.code);
  await member.tap('以下に同意して登録する');
}
