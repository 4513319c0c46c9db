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

/** The same on a phone that speaks Indonesian. */
export async function signInInIndonesia(
  member: Member,
  who: Extract<ReadyMember, `indonesian${string}`>,
): Promise<void> {
  const { email, password } = readyLogins[who];
  await member.tap('#SelectCountry');
  await member.tap('Indonesia');
  await member.tap('Sudah punya akun');
  await member.type('#EmailOrPhoneInput', email);
  await member.type('#PasswordInput', password);
  await member.tap('#SubmitButton');
  await member.sees('Profilku');
}
