/*
 * Plays live broadcasts with a caster and a viewer, or with one of them alone. goLive puts her on
 * air and watch brings him in until a picture arrives. From there the journeys write, give, block,
 * cut a line or send news. Coins and recorded calls back up what the screens show, and wherever a
 * caster's live ends, her devices have to be off afterwards.
 */
import assert from 'node:assert/strict';

import { journey, type Scene } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { until } from '../harness/until.ts';
import { goLive } from '../steps/goLive.ts';
import { comeBackToNews } from '../steps/passcode.ts';
import { signIn } from '../steps/signIn.ts';
import { tapPush } from '../steps/tapPush.ts';

/** As from a push. */
const openLink = (member: Member, link: string) =>
  member.open(`/?link=${encodeURIComponent(`quorel://${link}`)}`);

/**
 * videoWidth stays 0 until the stream's size is known, so a larger value means that a picture has
 * come. A page without a video element counts as 0 too.
 */
const seesVideo = ({ page }: Member) =>
  page.evaluate(() => (document.querySelector('video')?.videoWidth ?? 0) > 0);

/**
 * She has to be live already, because he picks her from the list by the age her entry begins with.
 * It returns once he has her picture, so callers can rely on a viewer who has fully joined.
 */
async function watch(another: Scene['another']): Promise<Member> {
  const viewer = await another();
  await signIn(viewer, 'japaneseMan');
  await openLink(viewer, 'live-list');
  await viewer.tap(/^\d+歳/);
  await viewer.sees('一緒にコーヒーを飲みたいな', 'メッセージを入力');
  await until('he sees her', () => seesVideo(viewer));
  return viewer;
}

async function write(viewer: Member, text: string): Promise<void> {
  await viewer.type('メッセージを入力', text);
  await viewer.tap('#SendButton');
}

journey('a live with a comment, a wished gift and a block', {}, async (misaki, { another, service }) => {
  await signIn(misaki, 'japaneseWoman');
  await goLive(misaki);
  const daichi = await watch(another);
  await misaki.sees('1人が視聴中');
  await misaki.seesDeviceOn('video');

  await write(daichi, 'バカ');
  await daichi.sees('相手を傷つけるかもしれない言葉が含まれています。');
  await daichi.tap('閉じる');
  assert.equal(await daichi.find('メッセージを入力').inputValue(), 'バカ', 'What was refused comes back.');
  await write(daichi, 'はじめまして、大地です');
  await misaki.sees('はじめまして、大地です');

  await daichi.tap('贈る, コーヒー');
  await daichi.sees('10コインを使います。');
  // 贈る also begins the label of the gift buttons behind the question, so the search is limited to
  // the dialog.
  await daichi.page.getByRole('alertdialog').getByRole('button', { name: '贈る' }).tap();
  // Watched for on both sides at once. If the words show just briefly, waiting for one after the
  // other could miss the second.
  await Promise.all([misaki.sees('を贈りました'), daichi.sees('を贈りました')]);
  // The question named 10 coins, so this holds as long as he starts with 300 and pays once.
  assert.equal((await service.state<{ coins: number }>('japaneseMan')).coins, 290);

  await misaki.tap('はじめまして、大地です');
  await misaki.sees('自己紹介');
  await misaki.tap('この配信からブロック');
  await misaki.sees('大地さんをブロックしますか？');
  await misaki.tap('誹謗中傷');
  // The block ends the live for him alone. He is told that it is over, while she stays on air with
  // no viewer and his comment disappears.
  await daichi.sees('配信が終了しました');
  await misaki.sees('0人が視聴中');
  await misaki.seesNoMore('はじめまして、大地です');
  await daichi.tap('OK');
  await daichi.sees('ライブ配信');

  // Going back in the browser has to ask first, just like the close button. Cancelling leaves her
  // on air.
  await misaki.page.goBack();
  await misaki.tap('キャンセル');
  await misaki.sees('0人が視聴中');
  await misaki.tap('閉じる');
  await misaki.tap('終了する');
  await misaki.seesDevicesOff();
  // The request may still be on its way when the devices are already off, so it is waited for.
  await until('nobody is live', async () => {
    const [leave] = (await service.calls('/v1/livecasts/live-')).filter(({ method }) => method === 'DELETE');
    return leave !== undefined;
  });
});

journey(
  'a viewer whose line breaks comes back by himself, and a caster’s ends her live',
  // The browser's own word about a line that has just gone.
  { ignores: [/WebSocket is already in CLOSING or CLOSED state/] },
  async (misaki, { another, service }) => {
    await signIn(misaki, 'japaneseWoman');
    await goLive(misaki);
    const daichi = await watch(another);
    // A GET under a live's path that isn't about comments counts as joining. There is one when he
    // enters, and a second after his line was cut.
    const joins = async () =>
      (await service.calls('/v1/livecasts/live-')).filter(
        ({ method, path }) => method === 'GET' && !/comments/.test(path),
      );
    assert.equal((await joins()).length, 1);
    await service.change({ cutEngine: 'japaneseMan' });
    await until('he has come back', async () => (await joins()).length === 2);
    await until('he sees her again', () => seesVideo(daichi));
    await write(daichi, 'ただいま');
    await misaki.sees('ただいま');

    await service.change({ cutEngine: 'japaneseWoman' });
    await Promise.all([misaki.sees('配信が終了しました'), daichi.sees('配信が終了しました')]);
    await misaki.seesDevicesOff();
  },
);

journey(
  'a busy live: the newest in sight, and no gift lost',
  { situation: 'busy live' },
  async (daichi, { service }) => {
    await signIn(daichi, 'japaneseMan');
    await openLink(daichi, 'live-list');
    await daichi.tap(/^\d+歳/);
    // below is the number of pixels still hidden under the visible part. With a height of 2000,
    // 600 of it visible and a scroll position of 1390, 10 are left, which the check below accepts
    // as the end.
    const look = () =>
      daichi.find('#Comments').evaluate((box) => ({
        lines: box.firstElementChild?.childElementCount ?? 0,
        below: box.scrollHeight - box.clientHeight - box.scrollTop,
        text: box.textContent,
      }));
    // Thirty, and what he may not write.
    await until('the room is full', async () => (await look()).lines > 30);
    const { text } = await look();
    // New lines have to arrive first. Otherwise the check that follows could pass on a list that
    // hasn't grown since he came in.
    await until('more has been written', async () => (await look()).text !== text);
    await until('he sees the end', async () => (await look()).below < 20);

    // The answer to his gift gets lost, but the room tells of it.
    const faults = [
      { path: '/v1/livecasts/*/comments', method: 'POST', reply: 'half' as const, afterwards: true },
    ];
    await service.change({ keep: true, faults });
    await daichi.tap('贈る, ケーキ');
    await daichi.page.getByRole('alertdialog').getByRole('button', { name: '贈る' }).tap();
    await daichi.sees('大地');
    await daichi.seesNoMore('送信中');
    // split gives one part more than the name occurs, so 2 parts mean one line of his. A second
    // would appear if both the client and the room's own word had added the gift.
    assert.equal((await look()).text?.split('大地').length, 2, 'It is there once.');
    await until(
      'nothing is left to be said',
      async () => (await daichi.page.getByRole('alertdialog').count()) === 0,
    );
    assert.equal((await service.state<{ coins: number }>('japaneseMan')).coins, 270);
  },
);

journey(
  'a caster stays at her live, whatever comes, and finds it afterwards',
  { situation: 'just matched' },
  async (misaki, { service }) => {
    await signIn(misaki, 'japaneseWoman');
    await goLive(misaki);
    // None of this may cover her live. It is looked for further down, once she has ended it.
    for (const situation of ['daily pickup', 'urgent notice']) {
      await service.change({ situation, keep: true });
      await comeBackToNews(misaki);
    }
    await tapPush(misaki, 'quorel://chat/101+102');
    await misaki.tap('閉じる');
    await misaki.sees('0人が視聴中');
    await misaki.tap('終了する');
    // What was held back now comes in turn. The chat from the push is on top, and closing one
    // after the other uncovers her cash, the cards of the day and at last the notice.
    await misaki.sees('大地さんとマッチしました');
    await misaki.seesDevicesOff();
    await misaki.tap('戻る');
    await misaki.sees('残りキャッシュ');
    await misaki.tap('戻る');
    await misaki.sees('10人中1人目');
    await misaki.tap('閉じる');
    await misaki.sees('重要なお知らせがあります');
  },
);
