/*
 * Measures the Talk tab with a thousand conversations: rows drawn for one incoming message,
 * repeated requests, and the cost of scrolling. It drives the client through the page and through
 * the store functions that `noteRedraws` leaves on `window`, so that script has to be in place
 * before signing in loads the client. The message is tried first, while drawings are still noted;
 * then the noting is switched off, the list is scrolled until its pages are asked for, and
 * scrolling is timed on the way back.
 */
import type { Browser, Page } from 'playwright-core';

import { openPhone } from './phone.ts';
import { noteRedraws, settle } from './redraws.ts';
import { measureScrolling } from './scrolling.ts';
import { signIn } from './signIn.ts';
import { rowsAbout, type Row } from './table.ts';

const wanted = 1000;
const pageSize = 20;
const rowsInSight = '[data-testid=MessageListCell]';

/** The height of all mounted rows, in heights of the window. */
const mountedScreenfuls = (page: Page) =>
  page.evaluate(
    (rows) =>
      [...document.querySelectorAll(rows)].reduce((sum, row) => sum + row.getBoundingClientRect().height, 0) /
      innerHeight,
    rowsInSight,
  );

/** Somebody writes in the third conversation in sight; tells how many rows are drawn for it. */
async function rowsDrawnForMessage(page: Page): Promise<number> {
  await settle(page);
  await page.evaluate(() => {
    const state = window.clientState() as {
      messages: { dataSet: { messaging: { messages: { match: { id: number } }[] } } };
    };
    // Index 2 is the third conversation of the store's list; with fewer than three, reading
    // `match` throws.
    const { match } = state.messages.dataSet.messaging.messages[2]!;
    // A fresh set just before the action keeps earlier drawings out. Being a set, it counts a row
    // once, however often that row is drawn.
    window.drawnElements = new Set();
    window.dispatchToClient({
      type: 'RefreshWithoutLoading',
      userId: 102,
      socketMessage: { match_id: match.id, fromID: 1, content: 'Hello', message_type: 'text', timestamp: 0 },
    });
  });
  await page.getByText('Hello', { exact: true }).waitFor();
  await page.waitForTimeout(300);
  return page.evaluate(
    (rows) => [...(window.drawnElements ?? [])].filter((element) => element.matches(rows)).length,
    rowsInSight,
  );
}

/** The Talk tab of a member with a thousand conversations. */
export async function conversations(browser: Browser, address: string): Promise<Row[]> {
  const page = await openPhone(browser, address, {
    situation: 'thousand conversations',
    members: ['japaneseMan'],
  });
  try {
    await page.addInitScript(noteRedraws);
    const asked: string[] = [];
    page.on('request', (request) => {
      const url = new URL(request.url());
      if (url.pathname.endsWith('/users/matchs')) asked.push(url.search);
    });
    await signIn(page);
    await page.getByTestId('MessagesTabIcon').last().click();
    await page.locator(rowsInSight).first().waitFor();
    const drawn = await rowsDrawnForMessage(page);
    // Looking at each drawing takes time itself.
    await page.evaluate(() => {
      window.__REACT_DEVTOOLS_GLOBAL_HOOK__.onCommitFiberRoot = () => {};
    });

    await page.mouse.move(200, 500);
    // 1000 / 20 is 50, so the wheel turns until the 51st request has gone out.
    while (asked.length <= wanted / pageSize) {
      await page.mouse.wheel(0, 5000);
      await page.waitForTimeout(30);
    }
    // Requests with the same query string count as repeated: 51 asked with 50 different ones give
    // 1.
    const repeated = asked.length - new Set(asked).size;
    await page.waitForTimeout(2000);

    const { longest, screenfuls } = await measureScrolling(
      browser,
      page,
      () => 'up',
      () => mountedScreenfuls(page),
    );
    const row = rowsAbout('1,000 conversations');
    return [
      row('rows drawn again when a message arrives', drawn, 1, 'rows'),
      row('requests made twice', repeated, 0, 'requests'),
      row('rows mounted while scrolling', screenfuls, 3, 'screenfuls', 1),
      row('longest task while scrolling, processor slowed 4 times', longest, 50, 'ms'),
    ];
  } finally {
    await page.context().close();
  }
}
