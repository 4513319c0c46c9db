/*
 * Scrolls two catalogue pages with a thousand entries each and reports, for both, how much is
 * mounted and the longest task. `longLists` awaits one list before it opens the next, in a context
 * of its own, so that they don't compete for the processor. `mountedScreenfuls` is handed to the
 * page and runs there, so it can use nothing else from this module.
 */
import type { Browser } from 'playwright-core';

import { measureScrolling } from './scrolling.ts';
import { rowsAbout, type Row } from './table.ts';

const taskBound = 50;
const screenfulsBound = 3;

/** The height of all mounted cells, in heights of the list. */
function mountedScreenfuls(list: HTMLElement | SVGElement): number {
  // Cells are recognised by a label that contains Aoi; one without it wouldn't count. Cells that
  // add up to 1,400 in a list 700 high give 2.
  const cells = [...list.querySelectorAll('[aria-label*="Aoi"]')].map((cell) => cell.getBoundingClientRect());
  return cells.reduce((sum, { height }) => sum + height, 0) / list.getBoundingClientRect().height;
}

/** Lists of a thousand, by their names in the catalogue. */
const lists = [
  { component: 'CommonUserListCell', story: 'a thousand members', what: 'a list of 1,000 members' },
  { component: 'ToYouNotification', story: 'a thousand likes', what: '1,000 received likes' },
];

/** Scrolls through the catalogue's long lists. */
export async function longLists(browser: Browser, catalogue: string): Promise<Row[]> {
  const rows: Row[] = [];
  for (const list of lists) rows.push(...(await longList(browser, catalogue, list)));
  return rows;
}

async function longList(
  browser: Browser,
  catalogue: string,
  { component, story, what }: (typeof lists)[number],
): Promise<Row[]> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
  try {
    const page = await context.newPage();
    await page.goto(`${catalogue}/components/${component}`);
    const list = page.getByTestId(story);
    await list.scrollIntoViewIfNeeded();
    await list.hover();

    const { longest, screenfuls } = await measureScrolling(
      browser,
      page,
      () => 'down',
      () => list.evaluate(mountedScreenfuls),
    );
    const row = rowsAbout(what);
    return [
      row('cells mounted while scrolling', screenfuls, screenfulsBound, 'screenfuls', 1),
      row('longest task while scrolling, processor slowed 4 times', longest, taskBound, 'ms'),
    ];
  } finally {
    // Closed after a failure too, because a page left open takes time from the next measurement.
    await context.close();
  }
}
