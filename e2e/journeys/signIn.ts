/*
 * Expects the login to outlast a reload, and after signing out expects the welcome screen to
 * outlast one as well.
 */
import { journey } from '../harness/journey.ts';
import { signIn } from '../steps/signIn.ts';

journey('signs in, stays signed in over a reload, signs out', {}, async (member) => {
  await signIn(member);
  await member.reload();
  await member.tap('マイページ');
  await member.sees('美咲');
  await member.tap('設定');
  await member.tap('ログアウト');
  await member.tap('はい');
  await member.sees('アカウントをお持ちの方はこちら');
  await member.reload();
  await member.sees('アカウントをお持ちの方はこちら');
});
