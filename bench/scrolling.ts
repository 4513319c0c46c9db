import type { Browser, CDPSession, Page } from 'playwright-core';

import { median } from './table.ts';

/** A quick finger: seven windows a second. */
const step = { pixels: 100, pauseMs: 16, count: 150 };

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  /** Processor time in microseconds: what other programs do meanwhile doesn't count. */
  tdur?: number;
  args: { name?: string };
}

/**
 * The processor time of the page's longest task while `work` runs, in milliseconds. The browser's own
 * clearing of memory doesn't count: it falls into whatever task is running.
 */
async function longestTask(devtools: CDPSession, work: () => Promise<void>): Promise<number> {
  const events: TraceEvent[] = [];
  devtools.on('Tracing.dataCollected', ({ value }) => events.push(...(value as unknown as TraceEvent[])));
  await devtools.send('Tracing.start', {
    traceConfig: { includedCategories: ['toplevel', 'devtools.timeline', '__metadata'] },
  });
  await work();
  const completed = new Promise<unknown>((resolve) => devtools.once('Tracing.tracingComplete', resolve));
  await devtools.send('Tracing.end');
  await completed;
  const thread = ({ pid, tid }: TraceEvent) => `${pid}/${tid}`;
  const pages = new Set(events.filter(({ args }) => args.name === 'CrRendererMain').map(thread));
  const ofPages = events.filter((event) => pages.has(thread(event)));
  const clearings = ofPages.filter(({ name }) => name === 'MajorGC' || name === 'MinorGC');
  const lengths = ofPages
    .filter(({ name }) => name.endsWith('RunTask'))
    .map((task) => {
      const within = clearings.filter(
        (event) =>
          thread(event) === thread(task) && event.ts >= task.ts && event.ts < task.ts + (task.dur ?? 0),
      );
      return within.reduce((rest, { tdur = 0 }) => rest - tdur, task.tdur ?? 0) / 1000;
    });
  return Math.max(0, ...lengths);
}

/** Turns the wheel over what lies under the mouse; `measure` looks at the page now and then. */
async function scroll(page: Page, direction: 'up' | 'down', measure: () => Promise<void>): Promise<void> {
  for (let count = 0; count < step.count; count += 1) {
    await page.mouse.wheel(0, direction === 'up' ? -step.pixels : step.pixels);
    await page.waitForTimeout(step.pauseMs);
    if (count % 10 === 0) await measure();
  }
}

const passes = 3;

/** On a slow phone: the longest task of the usual one of several passes, in milliseconds. */
export async function longestTaskOf(
  browser: Browser,
  page: Page,
  pass: (number: number) => Promise<void>,
): Promise<number> {
  const throttle = await page.context().newCDPSession(page);
  await throttle.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const devtools = await browser.newBrowserCDPSession();
  const tasks: number[] = [];
  for (let number = 0; number < passes; number += 1) {
    tasks.push(await longestTask(devtools, () => pass(number)));
  }
  await throttle.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return median(tasks);
}

/**
 * On a slow phone: the longest task of a usual pass over what lies under the mouse, in milliseconds, and the most
 * that was mounted at any time, in screenfuls.
 */
export async function measureScrolling(
  browser: Browser,
  page: Page,
  direction: (pass: number) => 'up' | 'down',
  mountedScreenfuls?: () => Promise<number>,
): Promise<{ longest: number; screenfuls: number }> {
  let screenfuls = 0;
  const measure = async () => {
    if (mountedScreenfuls) screenfuls = Math.max(screenfuls, await mountedScreenfuls());
  };
  const longest = await longestTaskOf(browser, page, (pass) => scroll(page, direction(pass), measure));
  if (mountedScreenfuls && screenfuls === 0) throw new Error('No row of the list was found.');
  return { longest, screenfuls };
}
