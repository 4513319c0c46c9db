import type { Browser, Page } from 'playwright-core';

import { openPhone } from './phone.ts';
import { profiles } from './profiles.ts';
import { measureScrolling } from './scrolling.ts';
import { signIn } from './signIn.ts';
import { median, rowsAbout, type Row } from './table.ts';

const wanted = 1000;
const taskBound = 50;
const screenfulsBound = 3;
/** Milliseconds by which a restart may take longer than with a single page of members. */
const restoreBound = 200;
const passes = 3;
const scrollerOf = `[...document.querySelectorAll('div')].find(
  ({ scrollHeight, clientHeight }) => clientHeight > 300 && scrollHeight > clientHeight + 500,
)`;

/** How much of the window's size the list's mounted photos have together. The movies in its header are narrower. */
const mountedScreenfuls = (page: Page) =>
  page.evaluate<number>(`(() => {
    const scroller = ${scrollerOf};
    const photos = [...scroller.querySelectorAll('img[src*="/pictures/"]')].filter((one) => one.offsetWidth > 150);
    const area = photos.reduce((sum, { offsetWidth, offsetHeight }) => sum + offsetWidth * offsetHeight, 0);
    return area / (scroller.clientWidth * scroller.clientHeight);
  })()`);

const toTheEnd = (page: Page) =>
  page.evaluate(`(() => {
    const scroller = ${scrollerOf};
    scroller.scrollTop = scroller.scrollHeight;
  })()`);

/** Milliseconds from a restart until the first photo shows. */
async function restart(page: Page): Promise<number> {
  const times: number[] = [];
  for (let pass = 0; pass < passes; pass += 1) {
    const start = Date.now();
    await page.reload();
    await page.locator('img[src*="/pictures/"]').first().waitFor();
    times.push(Date.now() - start);
    await page.waitForTimeout(1500);
  }
  return median(times);
}

/** Scrolls through the home of a member who has loaded a thousand others, and starts it anew. */
export async function memberGrid(browser: Browser, address: string): Promise<Row[]> {
  const page = await openPhone(browser, address, { situation: 'crowd' });
  try {
    const asked: string[] = [];
    page.on('request', (request) => {
      const url = new URL(request.url());
      if (url.pathname.endsWith('/users/opp/profiles')) asked.push(url.search);
    });
    await signIn(page);
    await page.locator('img[src*="/pictures/"]').first().waitFor();
    // What has arrived is stored a moment later.
    await page.waitForTimeout(2000);
    const withOnePage = await restart(page);

    const pages = () => asked.filter((query) => query.includes('sort=0')).length;
    while (pages() * 30 < wanted) {
      const before = pages();
      await toTheEnd(page);
      for (let tries = 0; pages() === before && tries < 100; tries += 1) await page.waitForTimeout(50);
    }
    await page.waitForTimeout(2000);

    await page.mouse.move(200, 500);
    const { longest, screenfuls } = await measureScrolling(
      browser,
      page,
      () => 'up',
      () => mountedScreenfuls(page),
    );

    const repeated = asked.length - new Set(asked).size;
    await page.waitForTimeout(2000);
    const withAll = await restart(page);
    const row = rowsAbout('the home with 1,000 members');
    return [
      row('members mounted while scrolling', screenfuls, screenfulsBound, 'screenfuls', 1),
      row('longest task while scrolling, processor slowed 4 times', longest, taskBound, 'ms'),
      row('requests made twice', repeated, 0, 'requests'),
      row('a restart takes longer than with 30 members by', withAll - withOnePage, restoreBound, 'ms'),
      ...(await profiles(browser, page)),
    ];
  } finally {
    await page.context().close();
  }
}
