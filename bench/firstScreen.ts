import type { Browser } from 'playwright-core';

import { median, type Row } from './table.ts';

const loads = 9;
const bound = 1.5;
/** The way to sign in, on the screen that a visitor sees first. */
const welcome = 'アカウントをお持ちの方はこちら';

declare global {
  interface Window {
    /** Milliseconds from the start of the load until the text was painted. */
    firstPaint: Promise<number>;
  }
}

/** Runs in the page before anything else. */
export function noteFirstPaint(text: string): void {
  window.firstPaint = new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.body?.textContent?.includes(text)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    });
    observer.observe(document, { childList: true, subtree: true, characterData: true });
  });
}

/** Milliseconds from the click on the address until the first screen's text is painted, nothing cached. */
async function coldLoad(browser: Browser, address: string, text: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'ja-JP' });
  try {
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await page.addInitScript(noteFirstPaint, text);
    await page.goto(address, { waitUntil: 'commit' });
    return await page.evaluate(() => window.firstPaint);
  } finally {
    await context.close();
  }
}

/** The client's first screen against that of an empty app, load by load in turns, so that both meet the same machine. */
export async function firstScreen(browser: Browser, client: string, floor: string): Promise<Row[]> {
  const times = { client: [] as number[], floor: [] as number[] };
  // The first round only warms up the browser and the services.
  for (let load = 0; load <= loads; load += 1) {
    const [ours, empty] = [
      await coldLoad(browser, client, welcome),
      await coldLoad(browser, floor, 'Quorel'),
    ];
    if (load === 0) continue;
    times.client.push(ours);
    times.floor.push(empty);
  }
  const [ours, empty] = [median(times.client), median(times.floor)];
  const factor = ours / empty;
  return [
    {
      what: 'first screen in the browser, processor slowed 4 times',
      measured: `${factor.toFixed(2)} times an empty app (${ours.toFixed(0)} ms, ${empty.toFixed(0)} ms)`,
      bound: `${bound} times`,
      kept: factor <= bound,
    },
  ];
}
