/*
 * Signs in at a service with a busy live, opens that live from the list and reports the longest
 * task of the six seconds that follow. The measurement starts after a gift's text has shown, so
 * that gifts are already coming in.
 */
import type { Browser } from 'playwright-core';

import { openPhone } from './phone.ts';
import { longestTaskOf } from './scrolling.ts';
import { signIn } from './signIn.ts';
import { rowsAbout, type Row } from './table.ts';

const taskBound = 50;
const passMs = 6000;

/** Watches a live in which much is written and given. */
export async function liveRoom(browser: Browser, address: string): Promise<Row[]> {
  const page = await openPhone(browser, address, { situation: 'busy live' });
  try {
    await signIn(page);
    await page.getByText('マイページ').last().waitFor();
    await page.goto(`/?link=${encodeURIComponent('quorel://live-list')}`);
    await page.getByText('残りコイン').waitFor();
    // The name of a live's button begins with an age, such as `25歳, `.
    await page.getByRole('button', { name: /^\d+歳, / }).click();
    await page.getByText('を贈りました').first().waitFor();
    const longest = await longestTaskOf(browser, page, () => page.waitForTimeout(passMs));
    const row = rowsAbout('a live with 200 comments a minute, and the effects of gifts');
    return [row('longest task, processor slowed 4 times', longest, taskBound, 'ms')];
  } finally {
    await page.context().close();
  }
}
