/*
 * Looks at a live from outside: how a man learns of it, where he finds the caster, and what
 * becomes of those places when she ends it or he has blocked her. Misaki broadcasts in one client
 * while Daichi looks around in another, and he has signed in before she starts or ends. The second
 * journey measures positions instead of reading texts, because a shift in the layout is what it
 * has to notice.
 */
import assert from 'node:assert/strict';

import { journey } from '../harness/journey.ts';
import { until } from '../harness/until.ts';
import { goLive } from '../steps/goLive.ts';
import { signIn } from '../steps/signIn.ts';

journey('a man who hears of a live finds her in the list, until it ends', {}, async (misaki, { another }) => {
  await signIn(misaki, 'japaneseWoman');
  const daichi = await another();
  await signIn(daichi, 'japaneseMan');
  await goLive(misaki);

  // Whoever goes on has seen the news.
  await daichi.sees('美咲さんがライブ配信を始めました');
  await daichi.tap('マイページ');
  await daichi.seesNoMore('美咲さんがライブ配信を始めました');
  await daichi.sees('1人配信中');
  await daichi.tap('ライブ配信');
  await daichi.sees('残りコイン', '配信中');
  await daichi.tap(/^\d+歳/);
  await daichi.sees('一緒にコーヒーを飲みたいな');
  await misaki.sees('1人が視聴中');
  await daichi.tap('閉じる');
  await daichi.sees('配信中');

  // She is above the members, too.
  await daichi.tap('戻る');
  await daichi.tap('ホーム');
  await daichi.tap(/^ライブ配信, \d+歳/);
  // Still 1 and not 2, so his first visit ended when he closed it.
  await misaki.sees('1人が視聴中');
  await daichi.tap('閉じる');
  await daichi.tap('マイページ');

  await misaki.tap('閉じる');
  await misaki.tap('終了する');
  await misaki.seesDevicesOff();
  // He has touched nothing since he opened this page, so the words have to change by themselves.
  await daichi.sees('配信待ち');
  await daichi.tap('ライブ配信');
  await daichi.sees('配信中の方はいません');
});

journey('a live that ends moves no member under his finger', {}, async (misaki, { another }) => {
  await signIn(misaki, 'japaneseWoman');
  await goLive(misaki);
  const daichi = await another();
  await signIn(daichi, 'japaneseMan');
  // boundingBox() gives null for an element that isn't visible, and the exclamation mark hides
  // that. What is measured has to be on the screen already.
  const top = async (what: string) => (await daichi.find(what).first().boundingBox())!.y;
  // The whole home rises when it comes.
  const place = async () => (await top('#SearchResultWomanUserProfile')) - (await top('おすすめ'));
  await daichi.sees('#SearchResultWomanUserProfile', /^ライブ配信, \d+歳/);
  // The distance between heading and first member, not a place on the screen. With the heading at
  // 200 and the member at 520 it is 320, and stays so if both move up by 50.
  const before = await place();
  await misaki.tap('閉じる');
  await misaki.tap('終了する');
  // These words take the place of her entry, so the members below it don't move up.
  await daichi.sees('配信中の方はいません');
  assert.equal(await place(), before);
  // Whoever comes back finds no hole.
  await daichi.tap('マイページ');
  await daichi.tap('ホーム');
  await daichi.seesNoMore('配信中の方はいません');
});

journey(
  'a man neither hears nor sees a caster whom he has blocked',
  {},
  async (misaki, { another, service }) => {
    await signIn(misaki, 'japaneseWoman');
    const daichi = await another();
    await signIn(daichi, 'japaneseMan');
    await daichi.tap('ライブランキング');
    await daichi.tap(/^1位, 美咲/);
    await daichi.tap('メニュー');
    await daichi.tap('ブロックする');
    await daichi.tap('その他');
    // Her rank remains in the list, but no longer says who she is.
    await daichi.sees('1位, 非公開のプロフィールです');
    await daichi.tap('戻る');
    await daichi.tap('マイページ');

    const looks = async () => (await service.calls('/users/101/profile')).length;
    // Blocking went through her profile, so it may have been asked for already. Only a further
    // request shows that news of this live has reached his client.
    const before = await looks();
    await goLive(misaki);
    await until('his client has looked who it is', async () => (await looks()) > before);
    await daichi.sees('配信待ち');
    // count() looks once and doesn't wait. That proves something only because his client is known
    // to have dealt with the news by now.
    assert.equal(await daichi.find('美咲さんがライブ配信を始めました').count(), 0);
  },
);
