/*
 * Measures profiles opened from a list that the caller has already loaded and left on show: the
 * time from press to photo, the profiles mounted while swiping, and the longest task while
 * reading. The page's own clock times the press, so the way between test and browser isn't
 * counted. Opening and closing come first; the last profile opened stays open for the swipes and
 * the scrolling.
 */
import type { Browser, Page } from 'playwright-core';

import { measureScrolling } from './scrolling.ts';
import { median, rowsAbout, type Row } from './table.ts';

const swipes = 50;
const mountedBound = 3;
const taskBound = 50;
/** Milliseconds within which a touch is answered. */
const answerBound = 100;
const passes = 3;
const photo = '[data-testid=ProfileDetailMainProfileImage]';

/** From the press on a member to the frame that shows the photo large. */
const timeToPhoto = (page: Page) =>
  page.evaluate<number>(`new Promise((resolve) => {
    const member = [...document.querySelectorAll('[role=button]')].find((one) => {
      const { top, left, width } = one.getBoundingClientRect();
      const isInSight = top > 150 && top < innerHeight && left >= 0 && left < innerWidth;
      // The movies above the list are narrower.
      return isInSight && width > 150 && one.querySelector('img[src*="/pictures/"]');
    });
    const start = performance.now();
    member.click();
    const look = () =>
      document.querySelector('${photo} img') ? resolve(performance.now() - start) : requestAnimationFrame(look);
    requestAnimationFrame(look);
  })`);

const isGone = (page: Page) => page.locator(photo).first().waitFor({ state: 'detached' });

/** Opens members from the long list that the page shows, and swipes through them. */
export async function profiles(browser: Browser, page: Page): Promise<Row[]> {
  const times: number[] = [];
  for (let pass = 0; pass <= passes; pass += 1) {
    const time = await timeToPhoto(page);
    // The first one also fetches the screen's code.
    if (pass > 0) times.push(time);
    await page.waitForTimeout(1000);
    await page.getByLabel('戻る').last().click();
    // While an old photo is still there, the next `timeToPhoto` would find it in its first frame
    // and report far too little.
    await isGone(page);
    await page.waitForTimeout(500);
  }

  await timeToPhoto(page);
  await page.waitForTimeout(1500);
  let mounted = 0;
  for (let swipe = 0; swipe < swipes; swipe += 1) {
    // Climbs from the photo to the nearest element at least 300 wide whose content is two widths
    // or more, takes that for the pager, and moves it on by one width.
    await page.evaluate(`(() => {
      let pager = document.querySelector('${photo}');
      while (pager.scrollWidth < pager.clientWidth * 2 || pager.clientWidth < 300) pager = pager.parentElement;
      pager.scrollBy({ left: pager.clientWidth, behavior: 'smooth' });
    })()`);
    // Eight looks 50 ms apart fall into the movement, when neighbours may be mounted that are gone
    // once the pager rests.
    for (let look = 0; look < 8; look += 1) {
      await page.waitForTimeout(50);
      mounted = Math.max(mounted, await page.locator(photo).count());
    }
  }
  await page.waitForTimeout(1500);

  await page.mouse.move(200, 600);
  // Odd passes go up and even ones down, so that the scrolling doesn't stay stuck at one end of a
  // profile.
  const { longest } = await measureScrolling(browser, page, (pass) => (pass % 2 ? 'up' : 'down'));
  const row = rowsAbout('a profile opened from 1,000 members');
  return [
    row('the press shows the photo after', median(times), answerBound, 'ms'),
    row(`mounted while swiping through ${swipes}`, mounted, mountedBound, 'profiles'),
    row('longest task while reading, processor slowed 4 times', longest, taskBound, 'ms'),
  ];
}
