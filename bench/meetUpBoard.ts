import type { Browser, Page } from 'playwright-core';

import { scrollerOf, toTheEnd } from './memberGrid.ts';
import { measureScrolling } from './scrolling.ts';
import { signIn } from './signIn.ts';
import { rowsAbout, type Row } from './table.ts';

const wanted = 1000;
const pageSize = 20;
const taskBound = 50;
const screenfulsBound = 3;

/** The height of all mounted posts, in heights of the list. */
const mountedScreenfuls = (page: Page) =>
  page.evaluate<number>(`(() => {
    const scroller = ${scrollerOf};
    const posts = [...scroller.querySelectorAll('[role="button"][aria-label*="歳 "]')];
    return posts.reduce((sum, { offsetHeight }) => sum + offsetHeight, 0) / scroller.clientHeight;
  })()`);

/** Scrolls through the meet-up board of a member who has loaded a thousand posts. */
export async function meetUpBoard(browser: Browser, address: string): Promise<Row[]> {
  await fetch(new URL('/__local/situation', address), {
    method: 'POST',
    body: JSON.stringify({ situation: 'busy board' }),
  });
  const context = await browser.newContext({
    baseURL: address,
    viewport: { width: 390, height: 844 },
    locale: 'ja-JP',
  });
  try {
    const page = await context.newPage();
    let pages = 0;
    page.on('response', (response) => {
      if (response.url().includes('/users/bulletin_boards/?')) pages += 1;
    });
    await signIn(page);
    await page.getByTestId('BulletinBoardBottomMenuButton').click();
    await page.getByTestId('FirstProfilePicture').waitFor();
    while (pages * pageSize < wanted) {
      const before = pages;
      await toTheEnd(page);
      for (let tries = 0; pages === before && tries < 100; tries += 1) await page.waitForTimeout(50);
      if (pages === before) throw new Error(`The board ended after ${pages} pages.`);
    }
    await page.waitForTimeout(1000);
    await page.mouse.move(200, 500);
    const { longest, screenfuls } = await measureScrolling(
      browser,
      page,
      () => 'up',
      () => mountedScreenfuls(page),
    );
    const row = rowsAbout('the meet-up board with 1,000 posts');
    return [
      row('posts mounted while scrolling', screenfuls, screenfulsBound, 'screenfuls', 1),
      row('longest task while scrolling, processor slowed 4 times', longest, taskBound, 'ms'),
    ];
  } finally {
    await context.close();
  }
}
