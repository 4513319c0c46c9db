import assert from 'node:assert/strict';

import { journey, type Scene } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { until } from '../harness/until.ts';
import { enter, leaveAndComeBack, lockWithPasscode } from '../steps/passcode.ts';
import { signIn } from '../steps/signIn.ts';
import { tapPush } from '../steps/tapPush.ts';

const end = '通話を終了';

const room = 'quorel://chat/101+102';

/** As from a push that starts the client. */
const openRoom = (member: Member) => member.open(`/?link=${encodeURIComponent(room)}`);

/** From the chat room of the two. */
async function call(member: Member, kind: '音声通話' | 'ビデオ通話'): Promise<void> {
  await member.tap('電話');
  await member.tap(kind);
  await member.tap('電話をかける');
}

/** A call is told once, to who listens at that moment: some time after the first screen. */
async function signInForCalls(member: Member, who: Parameters<typeof signIn>[1]): Promise<void> {
  const isListening = new Promise<void>((resolve) => {
    member.page.on('websocket', (socket) =>
      socket.on('framesent', ({ payload }) => String(payload).includes('start_call_') && resolve()),
    );
  });
  await signIn(member, who);
  await isListening;
}

async function both(misaki: Member, another: Scene['another']): Promise<Member> {
  await signInForCalls(misaki, 'japaneseWoman');
  const daichi = await another();
  await signInForCalls(daichi, 'japaneseMan');
  return daichi;
}

journey(
  'a man calls, pays each interval once, and talks on behind his passcode',
  { situation: ['just matched', 'short calls', 'many coins'] },
  async (misaki, { another, service }) => {
    const daichi = await both(misaki, another);
    await lockWithPasscode(daichi);
    await openRoom(daichi);
    await enter(daichi, '1234');
    await daichi.tap('電話');
    await daichi.tap('音声通話');
    // The question is there again after a look at the page that sells coins.
    await daichi.tap('コインを購入');
    await daichi.sees('コイン購入');
    await daichi.tap('閉じる');
    await daichi.tap('電話をかける');
    await daichi.sees('音声通話を発信中');
    await misaki.sees('大地さんから音声通話です');
    await misaki.tap('応答');
    await Promise.all([daichi.sees(/^00:\d\d$/), misaki.sees(/^00:\d\d$/)]);
    await Promise.all([daichi.seesDeviceOn('audio'), misaki.seesDeviceOn('audio')]);
    await misaki.page.setViewportSize({ width: 667, height: 375 });
    await misaki.seesInWindow(end);

    await leaveAndComeBack(daichi);
    await daichi.sees('パスコードを入力してください', '音声通話', end);
    assert.equal(await daichi.find(/美咲/).count(), 0, 'Whoever holds the phone reads with whom he talks.');
    await enter(daichi, '1234');
    await daichi.sees('美咲', 'スピーカー');
    const { length: earlier } = await service.calls('/pay');
    await until('he has paid again', async () => (await service.calls('/pay')).length > earlier);
    await daichi.tap(end);

    await daichi.sees('通話が終了しました');
    await misaki.seesNoMore(end);
    await Promise.all([daichi.seesDevicesOff(), misaki.seesDevicesOff()]);
    // One that meets the end on its way is refused.
    const payments = (await service.calls('/pay')).filter(({ status }) => status === 200);
    await daichi.sees(new RegExp(`使ったコイン ${payments.length * 100}$`));
    const seconds = (Date.parse(payments.at(-1)!.at) - Date.parse(payments[0]!.at)) / 1000;
    assert.ok(payments.length <= seconds / 2 + 2, `${payments.length} payments within ${seconds} seconds.`);
  },
);

journey(
  'a woman answers a call that comes over the day’s deck',
  { situation: ['just matched', 'daily pickup'] },
  async (misaki, { another, service }) => {
    const daichi = await another();
    await signInForCalls(misaki, 'japaneseWoman');
    await misaki.sees('10人中1人目');
    await signIn(daichi, 'japaneseMan');
    await daichi.sees('10人中1人目');
    await daichi.tap('閉じる');
    await tapPush(daichi, room);
    await call(daichi, '音声通話');
    await misaki.sees('大地さんから音声通話です');
    await misaki.tap('応答');
    await Promise.all([daichi.sees(/^00:\d\d$/), misaki.sees(/^00:\d\d$/)]);
    await misaki.tap(end);
    await misaki.seesNoMore(end);
    await misaki.sees('おすすめ');
    assert.ok((await service.calls('/daily_pickup/interrupt')).length > 0);
  },
);

journey(
  'a woman’s video call is rejected, and both know',
  { situation: 'just matched' },
  async (misaki, { another }) => {
    const daichi = await both(misaki, another);
    await openRoom(misaki);
    await call(misaki, 'ビデオ通話');
    await misaki.sees('ビデオ通話を発信中');
    await daichi.sees('美咲さんからビデオ通話です', '60秒ごとに200コイン');
    await daichi.tap('拒否');
    await misaki.sees('大地さんとの通話は、つながりませんでした');
    await misaki.seesDevicesOff();
    await misaki.tap('OK');
    await daichi.seesNoMore('拒否');
  },
);

journey(
  'a video call ends for both when one of them loses the line',
  { situation: ['just matched', 'many coins'], ignores: [/WebSocket connection/] },
  async (misaki, { another }) => {
    const daichi = await both(misaki, another);
    await openRoom(misaki);
    await call(misaki, 'ビデオ通話');
    await daichi.tap('応答');
    await Promise.all([daichi.sees('カメラ切替'), misaki.sees('カメラ切替')]);
    await misaki.seesDeviceOn('video');
    await misaki.picture('talking');
    await daichi.picture('talking');
    await daichi.page.context().setOffline(true);
    await daichi.sees(/インターネットに接続できません|接続が切れた/);
    await daichi.seesNoMore(end);
    await misaki.seesNoMore(end);
    await Promise.all([daichi.seesDevicesOff(), misaki.seesDevicesOff()]);
  },
);

journey(
  'a man talks to somebody above his conversations, and his first like waits until he has hung up',
  { situation: ['conversations', 'prompt neighbours', 'many coins'] },
  async (daichi, { service }) => {
    await signIn(daichi, 'japaneseMan');
    await daichi.tap('トーク');
    await daichi.sees('いま通話できる女性');
    await daichi.tap('通話について');
    await daichi.sees('声で話してみよう');
    await daichi.tap('閉じる');
    await daichi.tap('#CallableListItem');
    await daichi.sees(/話してみませんか？/);
    await daichi.tap('ビデオ通話');
    await daichi.sees('カメラ切替', /^00:\d\d$/);
    await service.change({ situation: 'first like', members: ['japaneseMan'], keep: true });
    await leaveAndComeBack(daichi);
    await until('he has got the news', async () => (await service.calls('/news_flash')).length > 0);
    await daichi.tap(end);
    await daichi.sees('通話が終了しました');
    await daichi.tap('OK');
    await daichi.sees('いいね！を確認する');
  },
);
