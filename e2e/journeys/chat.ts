import assert from 'node:assert/strict';

import { answerLine } from '../../local-service/world/smallTalk.ts';
import { journey, type Scene } from '../harness/journey.ts';
import type { Member } from '../harness/member.ts';
import { until } from '../harness/until.ts';
import { photographs } from '../steps/photographs.ts';
import { signIn } from '../steps/signIn.ts';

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

/** Lists keep rows that they may use again. */
async function isInSight(member: Member, text: string): Promise<boolean> {
  const place = await member
    .find(text)
    .last()
    .boundingBox({ timeout: 500 })
    .catch(() => null);
  return place !== null && place.y > 0 && place.y < member.page.viewportSize()!.height;
}

const comesIntoSight = (member: Member, text: string) =>
  until(`"${text}" is in sight`, () => isInSight(member, text));

/** Both have their room open. */
async function meet(misaki: Member, another: Scene['another']): Promise<Member> {
  await signIn(misaki, 'japaneseWoman');
  await openRoom(misaki, '101+102');
  const daichi = await another();
  await signIn(daichi, 'japaneseMan');
  await openRoom(daichi, '101+102');
  await daichi.sees(field);
  return daichi;
}

journey(
  'two members talk to each other',
  { situation: 'just matched' },
  async (misaki, { another, service }) => {
    const daichi = await meet(misaki, another);
    const [hello, reply, question, answer] = [
      'はじめまして！',
      'こんにちは、大地です',
      '週末は何をしていますか？',
      '山に登っています',
    ];
    await writes(misaki, hello);
    // Pressed once more, "send" leaves the keyboard there for the next words.
    await misaki.find('#SendButton').tap({ force: true });
    assert.equal(await misaki.page.locator('textarea:focus').count(), 1);
    await daichi.sees(hello);
    await writes(daichi, reply);
    await misaki.sees(reply);

    // Without a network the text comes back, and goes out once there is one.
    await misaki.page.route('**/api/**', (call) => call.abort());
    await misaki.type(field, question);
    await misaki.tap('送信');
    await misaki.sees('送信できませんでした');
    await misaki.tap('OK');
    await misaki.page.unroute('**/api/**');
    await misaki.tap('送信');
    await daichi.sees(question);

    // It has arrived, though nobody said so: it stands in the room once.
    await service.change({
      keep: true,
      faults: [{ path: '/v3/users/message_handler', reply: 'malformed', afterwards: true }],
    });
    await writes(daichi, answer);
    await misaki.sees(answer);

    await misaki.reload();
    await misaki.sees(answer);
    const texts = [hello, reply, question, answer];
    for (const member of [misaki, daichi]) {
      assert.deepEqual(await conversation(member, texts), texts);
      assert.equal(await member.find(answer).count(), 1);
    }
  },
);

journey(
  'the age check comes before the first message, which waits for it',
  { situation: ['just matched', 'without age check'] },
  async (misaki, { service }) => {
    await signIn(misaki, 'japaneseWoman');
    await openRoom(misaki, '101+102');
    await misaki.type(field, 'はじめまして！');
    await misaki.tap('送信');
    await misaki.tap('年齢確認に進む');
    await misaki.tap('書類を撮影する');
    await photographs(misaki, '運転免許証');
    await misaki.tap('この写真を送信する');
    await misaki.tap('OK');
    await misaki.sees('マイページ');
    const isAccepted = async () => {
      const { certification } = await service.state<{ certification: { ageConfirmedAt: string | null } }>(
        'japaneseWoman',
      );
      return certification.ageConfirmedAt !== null;
    };
    await until('the document is accepted', isAccepted, 500);

    await misaki.tap('トーク');
    await misaki.tap('マッチング');
    await misaki.tap(/大地/);
    await misaki.tap('送信');
    await misaki.sees('はじめまして！');
    await misaki.seesNoMore('送信中');
    assert.equal((await service.calls('/v3/users/message_handler')).length, 1);
  },
);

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
  'an answer shows in a conversation that is too old for the first page of its list',
  { situation: ['thousand conversations', 'prompt neighbours'] },
  async (member) => {
    await signIn(member, 'japaneseMan');
    await openRoom(member, '102+10040');
    // She says it once more.
    const answer = answerLine('JP', 10040, 2);
    await member.sees(answer);
    await writes(member, 'お久しぶりです');
    await until('she has answered', async () => (await member.find(answer).count()) === 2);
  },
);

journey(
  'the partner’s picture opens their profile, also while something is to be attached',
  { situation: 'long chat' },
  async (member) => {
    await signIn(member, 'japaneseMan');
    await openRoom(member, '102+10001');
    await member.tap('添付する');
    await member.sees('アルバム');
    await member.find('#MessageList').getByLabel('ゆきんこ').last().tap();
    await member.sees('プロフィール');
    await member.tap('戻る');
    await member.sees(field);
    await member.seesNoMore('アルバム');
  },
);

journey(
  'a photo reaches the other one, and can be taken back',
  { situation: 'just matched' },
  async (misaki, { another }) => {
    const daichi = await meet(misaki, another);
    await misaki.tap('添付する');
    await photographs(misaki, 'アルバム');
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

journey(
  'who reads far up in a long conversation hears of news, and comes back to the end by writing',
  { situation: ['endless chat', 'prompt neighbours'] },
  async (member, { another, service }) => {
    const { page } = member;
    const pages = async () => (await service.calls('/v1/users/messages')).length;
    await signIn(member, 'japaneseMan');
    await openRoom(member, '102+10001');
    await writes(member, 'はじめまして！');
    await member.find('#MessageList').hover();
    const first = await pages();
    const isFarUp = async () => {
      await page.mouse.wheel(0, -400);
      return (await pages()) >= first + 3;
    };
    await until('older messages have come', isFarUp, 30);
    assert.equal(await isInSight(member, 'はじめまして！'), false);

    // He has a second phone.
    const second = await another();
    await signIn(second, 'japaneseMan');
    await openRoom(second, '102+10001');
    await writes(second, '週末はひまですか？');
    await member.tap('新着メッセージ');
    await comesIntoSight(member, 'はじめまして！');

    await page.mouse.wheel(0, -4000);
    await page.waitForTimeout(300);
    assert.equal(await isInSight(member, 'はじめまして！'), false);
    await writes(member, 'もう一つ');
    await comesIntoSight(member, 'もう一つ');
  },
);
