import { readyLogins, type ReadyMember } from '../../local-service/ready-members.ts';
import type { Member } from '../harness/member.ts';

/** From the welcome screen to the signed-in client, as one of the members who are there from the start. */
export async function signIn(member: Member, who: ReadyMember = 'japaneseWoman'): Promise<void> {
  const { phone, password } = readyLogins[who];
  await member.tap('アカウントをお持ちの方はこちら');
  await member.type('電話番号またはメールアドレスを入力', phone);
  await member.type('パスワードを入力(半角英数字8文字以上)', password);
  await member.tap('ログイン');
  await member.sees('マイページ');
}
