import type { CDPSession, Page } from 'playwright-core';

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
export async function longestTask(devtools: CDPSession, work: () => Promise<void>): Promise<number> {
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
export async function scroll(
  page: Page,
  direction: 'up' | 'down',
  measure: () => Promise<void>,
): Promise<void> {
  for (let count = 0; count < step.count; count += 1) {
    await page.mouse.wheel(0, direction === 'up' ? -step.pixels : step.pixels);
    await page.waitForTimeout(step.pauseMs);
    if (count % 10 === 0) await measure();
  }
}
