/*
 * Opens a room of 2,000 messages in a browser page and turns what it sees into table rows: what a
 * keystroke redraws, which messages are drawn when one is sent, how much scrolling mounts and its
 * longest task. Two scripts put into the page share React's commit hook: `noteRedraws` installs it
 * and `noteMessages` wraps it. Their records pile up in the page until they are taken, so the
 * steps must stay in this order, with the records emptied before the action that is measured.
 */
import { join } from 'node:path';

import type { Browser, Page } from 'playwright-core';

import { Member } from '../e2e/harness/member.ts';
import { signIn } from '../e2e/steps/signIn.ts';
import { root } from '../scripts/lib/project.ts';
import { openPhone } from './phone.ts';
import { noteRedraws, settle, takeRedraws } from './redraws.ts';
import { measureScrolling } from './scrolling.ts';
import { rowsAbout, type Row } from './table.ts';

const taskBound = 50;
const screenfulsBound = 3;

interface Drawn {
  flags: number;
  alternate: Drawn | null;
  child: Drawn | null;
  sibling: Drawn | null;
  memoizedProps: { message?: { id: number } } | null;
}

/** Runs after `noteRedraws`: notes which messages each drawing has drawn, and whether they stood in that row before. */
function noteMessages(): void {
  const drawn = new Map<number, boolean>();
  const { __REACT_DEVTOOLS_GLOBAL_HOOK__: hook } = window as unknown as {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { onCommitFiberRoot: (id: number, root: { current: Drawn }) => void };
  };
  const visit = (fiber: Drawn): void => {
    const id = fiber.memoizedProps?.message?.id;
    if (id !== undefined && (fiber.flags & 1) !== 0) {
      // The alternate holds the drawing before this one. A row that passes from message 7 to
      // message 8 notes false for 8, while a row that shows 8 twice running notes true. A true
      // stays, even if 8 is later drawn in another row.
      drawn.set(id, drawn.get(id) || fiber.alternate?.memoizedProps?.message?.id === id);
    }
    // Equal children on both sides mean that React skipped this branch; flags below it are left
    // from an earlier commit and would count as new drawings.
    if (fiber.alternate && fiber.alternate.child === fiber.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child);
  };
  // The earlier listener must go on being called, or `settle` and `takeRedraws` would see no
  // redraws.
  const noteRedraw = hook.onCommitFiberRoot;
  hook.onCommitFiberRoot = (id, fibers) => {
    noteRedraw(id, fibers);
    visit(fibers.current);
  };
  Object.assign(window, { drawnMessages: drawn });
}

const takeMessages = (page: Page) =>
  page.evaluate(() => {
    const { drawnMessages } = window as unknown as { drawnMessages: Map<number, boolean> };
    const messages = [...drawnMessages];
    drawnMessages.clear();
    return messages;
  });

/** The height of all mounted messages, in heights of the list. */
const mountedScreenfuls = (page: Page) =>
  page.getByTestId('MessageList').evaluate((list) => {
    const rows = [...list.querySelectorAll('[data-testid=Message]')];
    const height = rows.reduce((sum, row) => sum + row.getBoundingClientRect().height, 0);
    return height / list.getBoundingClientRect().height;
  });

/** A conversation of 2,000 messages: reading it from its end to its beginning, writing, and hearing the partner. */
export async function chatRoom(browser: Browser, address: string): Promise<Row[]> {
  const page = await openPhone(browser, address, {
    situation: ['endless chat', 'prompt neighbours', 'gold'],
  });
  await page.addInitScript(noteRedraws);
  await page.addInitScript(noteMessages);
  const member = new Member(page.context(), page, join(root, 'test-results/bench'), []);
  await member.open('/');
  await signIn(member, 'japaneseMan');
  await member.open(`/?link=${encodeURIComponent('quorel://chat/102+10001')}`);
  await member.sees('#Message');
  await member.tap('メッセージを入力');
  // Whatever changes with the first letter is drawn now, and `settle` throws those redraws away;
  // the nine letters after it are what counts.
  await page.keyboard.type('a');
  await settle(page);
  await page.keyboard.type('bcdefghij', { delay: 30 });
  const typed = await takeRedraws(page);
  const elsewhere = typed.filter((redraw) => redraw.elsewhere).length;

  // Empties the record too, so that what is taken next stems from sending. An id missing here
  // belongs to a message that hadn't been drawn before.
  const known = new Set((await takeMessages(page)).map(([id]) => id));
  await member.tap('送信');
  await settle(page);
  const drawn = await takeMessages(page);
  // At the list's edge, out of sight, rows are handed on from one message to the next.
  const redrawn = drawn.filter(([id, stoodThere]) => stoodThere && known.has(id)).length;

  await page.getByTestId('MessageList').hover();
  const { longest, screenfuls } = await measureScrolling(
    browser,
    page,
    () => 'up',
    () => mountedScreenfuls(page),
  );
  await member.leave();

  const row = rowsAbout('a room of 2,000 messages');
  // Both rows written out by hand also demand at least one expected drawing, so that a measurement
  // which noted nothing fails.
  return [
    row('rows mounted while scrolling', screenfuls, screenfulsBound, 'screenfuls', 1),
    row('longest task while scrolling, processor slowed 4 times', longest, taskBound, 'ms'),
    {
      what: 'a keystroke in a room',
      measured: `${typed.length - elsewhere} redraws of the input, ${elsewhere} of anything else`,
      bound: 'only the input',
      kept: typed.length > 0 && elsewhere === 0,
    },
    {
      what: 'a message that is sent, and one that arrives',
      measured: `${drawn.length - redrawn} messages drawn, ${redrawn} drawn again`,
      bound: 'no other one',
      kept: drawn.length > redrawn && redrawn === 0,
    },
  ];
}
