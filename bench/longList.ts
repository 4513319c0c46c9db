import type { Browser } from 'playwright-core';

import type { Row } from './table.ts';

const taskBound = 50;
const screenfulsBound = 3;
/** A quick finger: seven windows a second. */
const step = { pixels: 100, pauseMs: 16, count: 150 };

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds that the processor worked on a task; what else the machine did doesn't count. */
  tdur?: number;
  args: { name?: string };
}

/** The most work, in milliseconds, that the page did without a chance to answer the member. */
function longestTask(trace: Buffer): number {
  const { traceEvents: events } = JSON.parse(trace.toString()) as { traceEvents: TraceEvent[] };
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  const pages = new Set(
    events.filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain').map(threadOf),
  );
  const tasks = events.filter((event) => event.name === 'RunTask' && pages.has(threadOf(event)));
  if (tasks.length === 0) throw new Error('The browser recorded no tasks.');
  return tasks.reduce((longest, { tdur = 0 }) => Math.max(longest, tdur / 1000), 0);
}

/** The height of all mounted cells, in heights of the list. */
function mountedScreenfuls(list: HTMLElement | SVGElement): number {
  const cells = [...list.querySelectorAll('[aria-label*="Aoi"]')].map((cell) => cell.getBoundingClientRect());
  return cells.reduce((sum, { height }) => sum + height, 0) / list.getBoundingClientRect().height;
}

/** Scrolls through the catalogue's list of a thousand members. */
export async function longList(browser: Browser, catalogue: string): Promise<Row[]> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
  try {
    const page = await context.newPage();
    await page.goto(catalogue);
    await page.getByText('CommonUserListCell', { exact: true }).click();
    const list = page.getByTestId('a thousand members');
    await list.scrollIntoViewIfNeeded();
    await list.hover();

    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline'] });
    for (let count = 0; count < step.count; count += 1) {
      await page.mouse.wheel(0, step.pixels);
      await page.waitForTimeout(step.pauseMs);
    }
    const longest = longestTask(await browser.stopTracing());
    const screenfuls = await list.evaluate(mountedScreenfuls);
    return [
      {
        what: 'a list of 1,000 members: cells mounted while scrolling',
        measured: `${screenfuls.toFixed(1)} screenfuls`,
        bound: `${screenfulsBound} screenfuls`,
        kept: screenfuls > 0 && screenfuls <= screenfulsBound,
      },
      {
        what: 'a list of 1,000 members: longest task while scrolling, processor slowed 4 times',
        measured: `${longest.toFixed(0)} ms`,
        bound: `${taskBound} ms`,
        kept: longest <= taskBound,
      },
    ];
  } finally {
    await context.close();
  }
}
