import type { Browser, Page } from 'playwright-core';

import { longestTask, scroll } from './scrolling.ts';
import { median, type Row } from './table.ts';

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
    await isGone(page);
    await page.waitForTimeout(500);
  }

  await timeToPhoto(page);
  await page.waitForTimeout(1500);
  let mounted = 0;
  for (let swipe = 0; swipe < swipes; swipe += 1) {
    await page.evaluate(`(() => {
      let pager = document.querySelector('${photo}');
      while (pager.scrollWidth < pager.clientWidth * 2 || pager.clientWidth < 300) pager = pager.parentElement;
      pager.scrollBy({ left: pager.clientWidth, behavior: 'smooth' });
    })()`);
    for (let look = 0; look < 8; look += 1) {
      await page.waitForTimeout(50);
      mounted = Math.max(mounted, await page.locator(photo).count());
    }
  }
  await page.waitForTimeout(1500);

  const throttle = await page.context().newCDPSession(page);
  await throttle.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.mouse.move(200, 600);
  const browserTools = await browser.newBrowserCDPSession();
  const tasks: number[] = [];
  for (let pass = 0; pass < passes; pass += 1) {
    tasks.push(await longestTask(browserTools, () => scroll(page, pass % 2 ? 'up' : 'down', async () => {})));
  }
  await throttle.send('Emulation.setCPUThrottlingRate', { rate: 1 });

  const row = (what: string, measured: number, bound: number, unit: string): Row => ({
    what: `a profile opened from 1,000 members: ${what}`,
    measured: `${measured.toFixed(0)} ${unit}`,
    bound: `${bound} ${unit}`,
    kept: measured <= bound,
  });
  return [
    row('the press shows the photo after', median(times), answerBound, 'ms'),
    row(`mounted while swiping through ${swipes}`, mounted, mountedBound, 'profiles'),
    row('longest task while reading, processor slowed 4 times', median(tasks), taskBound, 'ms'),
  ];
}
