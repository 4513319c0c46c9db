/*
 * Follows one subscription over two screens: a man switches it on in the ranking, finds the caster
 * in the list in his settings, and removes her there until the list is empty.
 */
import { journey } from '../harness/journey.ts';
import { signIn } from '../steps/signIn.ts';

journey(
  'a man follows a caster from the ranking, and lets her go in his settings',
  { permissions: ['notifications'] },
  async (member) => {
    await signIn(member, 'japaneseMan');
    await member.tap('ライブランキング');
    await member.sees('人気配信者ランキング', /^かな\s/);
    // nth counts from 0, so this is the second switch on the page. The name that turns up in the
    // settings later shows that it was かな's.
    await member.page.getByRole('switch', { name: 'ライブ配信の通知' }).nth(1).tap();
    await member.tap('受け取る');
    await member.seesInWindow('配信開始をお知らせします');
    // Where men stand among themselves, he is in the list, too.
    await member.tap('男性');
    await member.sees('今月のあなたの順位');
    await member.tap('戻る');

    await member.tap('マイページ');
    await member.tap('設定');
    await member.tap('通知設定');
    await member.tap('ライブ配信の通知リスト');
    await member.sees('通知を受け取る方', /^かな\s/);
    await member.tap('通知を解除する');
    await member.sees('通知を受け取る方がまだいません');
  },
);
