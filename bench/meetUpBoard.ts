/*
 * Loads a thousand posts into the meet-up board by jumping to its end again and again, then
 * measures scrolling back up. A response listener counts the pages that arrive, and the loading
 * loop reads that count to learn when it may jump again. The listener must be attached before
 * signing in, or the first page could be missed.
 */
import type { Browser } from 'playwright-core';

import { openPhone } from './phone.ts';
import { measureScrolling } from './scrolling.ts';
import { signIn } from './signIn.ts';
import { rowsAbout, type Row } from './table.ts';

const wanted = 1000;
const pageSize = 20;
const taskBound = 50;
const screenfulsBound = 3;

/** The height of all mounted posts, in heights of the list. */
const mountedScreenfuls = (list: HTMLElement | SVGElement) =>
  [...list.querySelectorAll('button[aria-label*="歳 "]')].reduce(
    (sum, post) => sum + post.getBoundingClientRect().height,
    0,
  ) / list.getBoundingClientRect().height;

/** Scrolls through the meet-up board of a member who has loaded a thousand posts. */
export async function meetUpBoard(browser: Browser, address: string): Promise<Row[]> {
  const page = await openPhone(browser, address, { situation: 'busy board' });
  try {
    let pages = 0;
    page.on('response', (response) => {
      if (response.url().includes('/users/bulletin_boards/?')) pages += 1;
    });
    await signIn(page);
    await page.getByTestId('BulletinBoardBottomMenuButton').click();
    await page.getByTestId('FirstProfilePicture').waitFor();
    const list = page.getByTestId('MeetUpWrapper');
    // At 20 posts a page this takes 50 responses.
    while (pages * pageSize < wanted) {
      // Read before the jump, so that a page which arrives at once still counts as new.
      const before = pages;
      await list.evaluate((scroller) => (scroller.scrollTop = scroller.scrollHeight));
      // Waits up to 100 times 50 ms, five seconds, for the next page; a count that hasn't moved by
      // then ends the run with an error instead of looping forever.
      for (let tries = 0; pages === before && tries < 100; tries += 1) await page.waitForTimeout(50);
      if (pages === before) throw new Error(`The board ended after ${pages} pages.`);
    }
    await page.waitForTimeout(1000);
    await page.mouse.move(200, 500);
    const { longest, screenfuls } = await measureScrolling(
      browser,
      page,
      () => 'up',
      () => list.evaluate(mountedScreenfuls),
    );
    const row = rowsAbout('the meet-up board with 1,000 posts');
    return [
      row('posts mounted while scrolling', screenfuls, screenfulsBound, 'screenfuls', 1),
      row('longest task while scrolling, processor slowed 4 times', longest, taskBound, 'ms'),
    ];
  } finally {
    await page.context().close();
  }
}
