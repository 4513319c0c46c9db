import assert from 'node:assert/strict';

import sharp from 'sharp';

import { journey } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { signIn } from '../steps/signIn.ts';

const picture = async () => ({
  name: 'sea.jpg',
  mimeType: 'image/jpeg',
  buffer: await sharp({ create: { width: 1200, height: 1600, channels: 3, background: '#3a7aa0' } })
    .jpeg()
    .toBuffer(),
});

const field = 'メッセージを入力';

/** As from a push. */
const openRoom = (member: Member, room: string) =>
  member.open(`/?link=${encodeURIComponent(`quorel://chat/${room}`)}`);

async function writes(member: Member, text: string): Promise<void> {
  await member.type(field, text);
  await member.tap('送信');
  await member.sees(text);
}

/** These texts from the top of the room down. */
async function conversation(member: Member, texts: readonly string[]): Promise<string[]> {
  const places = await Promise.all(
    texts.map(async (text) => ({ text, top: (await member.find(text).last().boundingBox())?.y ?? 0 })),
  );
  return places.sort((one, other) => one.top - other.top).map(({ text }) => text);
}

journey('two members talk to each other', { situation: 'just matched' }, async (misaki, { another }) => {
  await signIn(misaki, 'japaneseWoman');
  await openRoom(misaki, '101+102');
  const daichi = await another();
  await signIn(daichi, 'japaneseMan');
  await openRoom(daichi, '101+102');

  const texts = ['はじめまして！', 'こんにちは、大地です', '週末は何をしていますか？'];
  await writes(misaki, texts[0]!);
  await daichi.sees(texts[0]!);
  await writes(daichi, texts[1]!);
  await misaki.sees(texts[1]!);

  // Without a network the text comes back, and goes out once there is one.
  await misaki.page.route('**/api/**', (call) => call.abort());
  await misaki.type(field, texts[2]!);
  await misaki.tap('送信');
  await misaki.sees('送信できませんでした');
  await misaki.tap('OK');
  await misaki.page.unroute('**/api/**');
  await misaki.tap('送信');
  await daichi.sees(texts[2]!);

  await misaki.reload();
  await misaki.sees(texts[2]!);
  for (const member of [misaki, daichi]) assert.deepEqual(await conversation(member, texts), texts);
});

journey(
  'an invented member answers the first message',
  { situation: ['conversations', 'prompt neighbours'] },
  async (member, { service }) => {
    await signIn(member, 'japaneseMan');
    await openRoom(member, '102+10001');
    await writes(
      member,
      'はじめまして！\nhttps://example.com/anAddressThatGoesOnAndOnWithoutAnyPlaceToBreakIt',
    );
    await member.sees('こんにちは！お話しできてうれしいです');
    assert.equal((await service.calls('/v3/users/message_handler')).length, 1);
  },
);

journey(
  'a photo reaches the other one, and can be taken back',
  { situation: 'just matched' },
  async (misaki, { another }) => {
    await signIn(misaki, 'japaneseWoman');
    await openRoom(misaki, '101+102');
    const daichi = await another();
    await signIn(daichi, 'japaneseMan');
    await openRoom(daichi, '101+102');
    await daichi.sees(field);

    await misaki.tap('添付する');
    const chooser = misaki.page.waitForEvent('filechooser');
    await misaki.tap('アルバム');
    await (await chooser).setFiles(await picture());
    await misaki.tap('完了');
    await daichi.sees('#ChatImage');
    await misaki.seesNoMore('送信中');

    await misaki.find('#ChatImage').click({ delay: 900 });
    await misaki.tap('写真を削除');
    await misaki.tap('削除する');
    await misaki.sees('美咲さんが写真を削除しました');
    await daichi.reload();
    await daichi.sees('美咲さんが写真を削除しました');
  },
);
