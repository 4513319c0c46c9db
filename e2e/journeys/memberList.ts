/*
 * Scrolls a long list down page by page, reloads, and checks that the same photo is back in the
 * upper half of the window without another page being asked for. The helpers read positions
 * straight from the document. The second journey swipes sideways, first over a strip of movies,
 * where the tab must stay, then lower down, where it must change.
 */
import assert from 'node:assert/strict';

import type { Member } from '../harness/member.ts';
import { journey } from '../harness/journey.ts';
import { until } from '../harness/until.ts';
import { signIn } from '../steps/signIn.ts';
import { swipe } from '../steps/swipe.ts';

/** The photos that can be seen whole, from the top of the window. */
const photosInSight = (member: Member) =>
  member.page.evaluate(() =>
    [...document.querySelectorAll<HTMLImageElement>('img[src*="pictures"]')]
      .map((photo) => ({ photo, box: photo.getBoundingClientRect() }))
      .filter(
        ({ box }) => box.left >= 0 && box.right <= innerWidth && box.top > 100 && box.bottom < innerHeight,
      )
      .sort((one, other) => one.box.top - other.box.top)
      .map(({ photo }) => photo.src),
  );

/**
 * Which element scrolls isn't known here, so the greatest offset of all divs stands for the list:
 * 0, 0 and 4200 give 4200.
 */
const depth = (member: Member) =>
  member.page.evaluate(() =>
    Math.max(...[...document.querySelectorAll('div')].map(({ scrollTop }) => scrollTop)),
  );

async function scrolls(member: Member, far: () => Promise<boolean>): Promise<void> {
  // The wheel acts where the pointer is, so the mouse has to stand over the list first.
  await member.page.mouse.move(200, 500);
  let deepest = 0;
  const isFar = async () => {
    await member.page.mouse.wheel(0, 300);
    await member.page.waitForTimeout(30);
    const now = await depth(member);
    // An equal offset passes, as when the wheel finds nothing more to scroll yet: 600 after 600 is
    // fine, 580 after 600 fails.
    assert.ok(now >= deepest, `The list went back from ${deepest} to ${now}.`);
    deepest = now;
    return far();
  };
  await until('the list has come so far', isFar, 0);
}

journey(
  'a man scrolls past 300 members and goes on there after a restart',
  { situation: 'crowd' },
  async (member, { service }) => {
    await signIn(member, 'japaneseMan');
    await member.tap('ログイン順');
    await member.sees(/東京都/);
    const pages = async () =>
      (await service.calls('/opp/profiles'))
        .filter(({ query }) => query.sort === '1')
        .map(({ query }) => query.page);
    await scrolls(member, async () => (await pages()).length > 11);
    // Pages '1' to '12' in this order: one that is skipped, asked for twice or out of turn fails.
    assert.deepEqual(
      await pages(),
      Array.from({ length: 12 }, (_, index) => String(index + 1)),
    );

    let place = await photosInSight(member);
    // The list may still run on for a moment, and the client remembers where it came to rest.
    for (let rests = 0; rests < 5;) {
      await member.page.waitForTimeout(300);
      const now = await photosInSight(member);
      // Five equal looks, 300 ms apart, count as rest. A single change or a window without photos
      // sets the count back to 0.
      rests = now.join() === place.join() && now.length > 0 ? rests + 1 : 0;
      place = now;
    }
    await member.reload();
    await member.sees(/東京都/);
    await member.page.waitForFunction(
      (photo) => [...document.images].some(({ src, y }) => src === photo && y > 0 && y < innerHeight / 2),
      place[0],
    );
    assert.equal((await pages()).length, 12);
  },
);

journey('a finger turns from list to list, but not where it scrolls a strip', {}, async (member) => {
  await signIn(member, 'japaneseMan');
  const inFront = (name: string) =>
    member.page.getByRole('tab', { name, selected: true }).waitFor({ timeout: 5000 });
  const go = (y: number, from: number, to: number) => swipe(member, { x: from, y }, { x: to, y });
  const title = await member.find('動画でさがす').last().boundingBox();
  assert.ok(title, 'There is no strip of movies.');
  await go(title.y + 120, 300, 100);
  // Gives a wrong change of tabs the time to show; checked at once, the old tab would pass in any
  // case.
  await member.page.waitForTimeout(1500);
  await inFront('おすすめ');
  for (const name of ['アピールタグ', '新着順', 'ログイン順']) {
    // So far that it counts however slow the finger is.
    await go(640, 350, 50);
    await inFront(name);
  }
  await go(640, 50, 350);
  await inFront('新着順');
});
