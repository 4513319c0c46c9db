import type { Browser } from 'playwright-core';

import { longestTask, scroll } from './scrolling.ts';
import { median, type Row } from './table.ts';

const taskBound = 50;
const screenfulsBound = 3;
const passes = 3;

/** The height of all mounted cells, in heights of the list. */
function mountedScreenfuls(list: HTMLElement | SVGElement): number {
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

    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const browserTools = await browser.newBrowserCDPSession();
    const tasks: number[] = [];
    let screenfuls = 0;
    const measure = async () => {
      screenfuls = Math.max(screenfuls, await list.evaluate(mountedScreenfuls));
    };
    for (let pass = 0; pass < passes; pass += 1) {
      tasks.push(await longestTask(browserTools, () => scroll(page, 'down', measure)));
    }
    const longest = median(tasks);
    return [
      {
        what: `${what}: cells mounted while scrolling`,
        measured: `${screenfuls.toFixed(1)} screenfuls`,
        bound: `${screenfulsBound} screenfuls`,
        kept: screenfuls > 0 && screenfuls <= screenfulsBound,
      },
      {
        what: `${what}: longest task while scrolling, processor slowed 4 times`,
        measured: `${longest.toFixed(0)} ms`,
        bound: `${taskBound} ms`,
        kept: longest <= taskBound,
      },
    ];
  } finally {
    await context.close();
  }
}
