/*
 * Journeys through the cards of the day and the free likes sent from them. The counter on the deck
 * tells which card is in front, and the calls recorded by the service tell whether a skip or a
 * like really went out. Where timing matters, the like is held in the browser and released by the
 * test, so that its answer arrives when the member is already elsewhere. The last two cover likes
 * sent in one go, and a match made outside the deck.
 */
import assert from 'node:assert/strict';

import type { Route } from 'playwright-core';

import { journey } from '../harness/journey.ts';
import { signIn } from '../steps/signIn.ts';
import { swipe } from '../steps/swipe.ts';
import { tapPush } from '../steps/tapPush.ts';

/**
 * Used for the fault, the held request and the lookup of calls, so all three mean the same
 * endpoint. The spelling is part of the path and has to stay.
 */
const freeLikes = '/v1/users/outcomming/relations/create_at_registration';

journey(
  'a man goes through the members of the day, and a like that was refused comes back',
  { situation: 'daily pickup' },
  async (member, { service }) => {
    await signIn(member, 'japaneseMan');
    await member.sees('10人中1人目');
    await member.tap('スキップ');
    await member.sees('10人中2人目');
    // The refused like must leave the counter at 2. The second tap on the same card then moves it
    // on to 3.
    await service.change({ faults: [{ path: freeLikes, status: 503 }] });
    await member.tap('いいね！');
    await member.tap('OK');
    await member.sees('10人中2人目');
    await member.tap('いいね！');
    await member.sees('10人中3人目');
    await member.tap('閉じる');
    await member.sees('おすすめ');
    await member.tap(/今日の.ピックアップ/);
    // The deck opens again where it was closed, not at the first card.
    await member.sees('10人中3人目');
    assert.equal((await service.calls('/daily_pickup/skip')).length, 1);
  },
);

journey(
  'a finger throws a card of the day away, and scrolls the next profile from its photo',
  { situation: 'daily pickup' },
  async (member, { service }) => {
    await signIn(member, 'japaneseMan');
    await member.sees('10人中1人目');
    // 260 pixels to the left and 20 down, so the movement is clearly sideways though not perfectly
    // straight.
    await swipe(member, { x: 300, y: 400 }, { x: 40, y: 420 });
    await member.sees('10人中2人目');
    assert.equal((await service.calls('/daily_pickup/skip')).length, 1);

    await member.page.touchscreen.tap(195, 400);
    await member.sees('自己紹介');
    await swipe(member, { x: 195, y: 330 }, { x: 195, y: 80 });
    // Runs inside the page and can't use anything from this module. It looks at all elements under
    // the wrapper, so it doesn't depend on which of them scrolls. The finger moves 330 - 80 = 250
    // pixels, and more than 100 have to arrive.
    const isScrolled = () =>
      [...document.querySelectorAll('[data-testid=ProfileDetailWrapper] *')].some(
        ({ scrollTop }) => scrollTop > 100,
      );
    await member.page.waitForFunction(isScrolled);
  },
);

journey(
  'whoever goes on from a card’s profile before the like has arrived isn’t led back to the deck',
  { situation: ['just matched', 'daily pickup'] },
  async (member) => {
    const { page } = member;
    await signIn(member, 'japaneseMan');
    /** The result lets it go, and waits for its answer. */
    const like = async () => {
      // Resolves with the route as soon as the like is sent. Until continue() is called on it, the
      // request stays in the browser. The handler is set up before the tap, and times: 1 leaves
      // the next like to the next call of this function.
      const held = new Promise<Route>((resolve) => {
        void page.route(`**${freeLikes}*`, resolve, { times: 1 });
      });
      await page.touchscreen.tap(195, 400);
      await member.sees('自己紹介');
      await member.tap('いいね！');
      await member.tap('戻る');
      return async () => {
        // Listening starts before the request is let go, or a quick answer could be missed.
        // finished() then waits for the whole body.
        const answer = page.waitForResponse(`**${freeLikes}*`);
        await (await held).continue();
        await (await answer).finished();
      };
    };
    await member.sees('10人中1人目');
    const arrives = await like();
    await member.sees('10人中1人目');
    await arrives();
    // She has left the deck.
    await member.sees('10人中2人目');

    const arrivesLate = await like();
    await member.tap('閉じる');
    await member.sees('おすすめ');
    await tapPush(member, 'quorel://chat/101+102');
    await member.type('メッセージを入力', '土曜日は');
    // The answer comes between two halves of one message. If it led him back to the deck or took
    // the focus from the field, the second half would be typed elsewhere and the full sentence
    // would never appear.
    await arrivesLate();
    await member.page.keyboard.type('空いていますか？', { delay: 50 });
    await member.tap('送信');
    await member.sees('土曜日は空いていますか？');
  },
);

journey(
  'a woman likes all whom the day suggests but one',
  { situation: 'daily likes' },
  async (member, { service }) => {
    await signIn(member, 'japaneseWoman');
    await member.tap(/今日の.いいね！/);
    await member.tap('まとめて');
    await member.sees('8人を選択中');
    // All are selected at first, so tapping one takes it out: 8 - 1 = 7.
    await member.tap(/さんを選ぶ$/);
    await member.sees('7人を選択中');
    await member.tap('まとめて無料でいいね！');
    await member.seesNoMore('7人を選択中');
    const [sent] = await service.calls(freeLikes);
    // With no call recorded, sent is undefined, and the optional chaining lets the assertion fail
    // instead of a TypeError being thrown.
    assert.equal(sent?.query.relation_type, 'daily_like_recommend');
  },
);

journey(
  'who was matched with in her profile has left the cards of the day',
  { situation: 'daily pickup' },
  async (daichi, { another }) => {
    const misaki = await another();
    await signIn(misaki, 'japaneseWoman');
    await misaki.sees('10人中1人目');
    // He is the first of her own cards.
    await misaki.tap('いいね！');
    await misaki.sees('10人中2人目');

    // He signs in after her like has gone out, so that she is already waiting among those he can
    // match with.
    await signIn(daichi, 'japaneseMan');
    await daichi.tap(/^美咲 /);
    await daichi.tap('マッチする');
    await daichi.sees(/マッチングしました/);
    await daichi.tap('閉じる');
    await daichi.tap('戻る');
    // Another card has to be there still, so that her absence below isn't just that of an empty
    // deck.
    await daichi.sees('いいね！');
    await daichi.seesNoMore(/^美咲 /);
  },
);
