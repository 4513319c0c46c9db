/*
 * Counts what React draws again, by standing in for the developer tools' hook that React reports
 * its commits to. `noteRedraws` runs in the page and keeps a list there; `takeRedraws` empties it
 * from outside, and `settle` does so until nothing more comes. The same script finds the client's
 * Redux store through the last commit, which lets a measurement dispatch actions without touching
 * the screen. The measurements follow one rhythm: let the page come to rest, act, take the
 * redraws.
 */
import { join } from 'node:path';

import type { Browser, Page } from 'playwright-core';

import { Member } from '../e2e/harness/member.ts';
import { signIn } from '../e2e/steps/signIn.ts';
import { root } from '../scripts/lib/project.ts';
import { openPhone } from './phone.ts';
import type { Row } from './table.ts';

/** As much of React's own record of a mounted component as is needed here. */
interface Fiber {
  tag: number;
  flags: number;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  stateNode: unknown;
  memoizedProps: { store?: { dispatch: (action: object) => void; getState: () => object } } | null;
}

declare global {
  interface Window {
    /** For each component drawn since the last look: its text, and whether it shows anything but the focused input. */
    redraws: { text: string; elsewhere: boolean }[];
    /** What any drawn component stands for, down to the smallest; noted once somebody puts a set here. */
    drawnElements?: Set<Element>;
    dispatchToClient: (action: object) => boolean;
    clientState: () => object;
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { onCommitFiberRoot: (id: number, root: { current: Fiber }) => void };
  }
}

/** Runs in the page before anything else: takes the place where React reports to its developer tools. */
export function noteRedraws(): void {
  const componentTags = new Set([0, 1, 11, 14, 15]);
  const hostTag = 5;
  const workedFlag = 1;
  const others = 'input:not(:focus), textarea:not(:focus), [role=button], [role=link], a, img';
  window.redraws = [];

  // Yields the outermost elements: the search stops at an element and doesn't look inside it. A
  // component around two sibling views gives two, one that renders nothing gives none.
  const elementsOf = (fiber: Fiber): Element[] => {
    if (fiber.tag === hostTag) return [fiber.stateNode as Element];
    const found: Element[] = [];
    for (let child = fiber.child; child; child = child.sibling) found.push(...elementsOf(child));
    return found;
  };
  // False for a component that holds the focused input and none of the `others`. An input with a
  // button beside it gives true, and so does a component without elements, since nothing in it
  // holds the input.
  const showsMoreThanTheInput = (fiber: Fiber): boolean => {
    const elements = elementsOf(fiber);
    const holdsInput = elements.some((element) => element.contains(document.activeElement));
    return (
      !holdsInput || elements.some((element) => element.matches(others) || element.querySelector(others))
    );
  };
  const isDrawn = (fiber: Fiber) => componentTags.has(fiber.tag) && (fiber.flags & workedFlag) !== 0;
  // Unlike `visit`, this goes on below a drawn component, so that rows inside a redrawn list are
  // noted as well if they were drawn themselves.
  const noteElements = (fiber: Fiber): void => {
    if (isDrawn(fiber)) elementsOf(fiber).forEach((element) => window.drawnElements?.add(element));
    if (fiber.alternate && fiber.alternate.child === fiber.child) return;
    for (let child = fiber.child; child; child = child.sibling) noteElements(child);
  };
  const visit = (fiber: Fiber): void => {
    if (isDrawn(fiber)) {
      const text = elementsOf(fiber).map((element) => element.textContent);
      window.redraws.push({ text: text.join(' '), elsewhere: showsMoreThanTheInput(fiber) });
      // What lies in a redrawn component belongs to it.
      return;
    }
    // A branch that React left alone keeps its very children.
    if (fiber.alternate && fiber.alternate.child === fiber.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child);
  };

  let top: Fiber | undefined;
  const hook = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberUnmount: () => {},
    onPostCommitFiberRoot: () => {},
    onCommitFiberRoot: (_: number, { current }: { current: Fiber }) => {
      top = current;
      visit(current);
      if (window.drawnElements) noteElements(current);
    },
  };
  // React looks for this hook while its renderer loads; set later, it would not be called.
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = hook;

  // Searches depth first, children before siblings, and takes the first `store` prop it meets,
  // such as the one that react-redux's `Provider` carries.
  const findStore = (fiber: Fiber | null): NonNullable<Fiber['memoizedProps']>['store'] =>
    fiber ? (fiber.memoizedProps?.store ?? findStore(fiber.child) ?? findStore(fiber.sibling)) : undefined;
  const clientStore = () => {
    const store = findStore(top ?? null);
    if (!store) throw new Error('The client has no store.');
    return store;
  };
  window.clientState = () => clientStore().getState();
  window.dispatchToClient = (action) => {
    const store = clientStore();
    const before = store.getState();
    store.dispatch(action);
    // Redux reducers hand back the same state object when an action changes nothing, so comparing
    // identity is enough.
    return store.getState() !== before;
  };
}

/**
 * `splice(0)` returns the list and empties it in one step, so no redraw is lost or counted twice.
 */
export const takeRedraws = (page: Page) => page.evaluate(() => window.redraws.splice(0));

/** Waits until the client has stopped drawing by itself. */
export async function settle(page: Page): Promise<void> {
  await page.waitForLoadState('networkidle');
  // Looking also throws the noted redraws away, so callers go on with an empty list. Redraws at
  // the first look and none at the second end the wait after about 600 ms.
  do await page.waitForTimeout(300);
  while ((await takeRedraws(page)).length > 0);
}

/** What a keystroke and an action that nobody on the screen reads make React draw again. */
export async function redraws(browser: Browser, client: string): Promise<Row[]> {
  const page = await openPhone(browser, client);
  await page.addInitScript(noteRedraws);
  const member = new Member(page.context(), page, join(root, 'test-results/bench'), []);
  await member.open('/');

  await member.tap('アカウントをお持ちの方はこちら');
  await member.type('電話番号またはメールアドレスを入力', '0');
  await settle(page);
  const keys = '9012345678';
  await page.keyboard.type(keys, { delay: 30 });
  const typed = await takeRedraws(page);
  const elsewhere = typed.filter((redraw) => redraw.elsewhere).length;

  await member.open('/');
  await signIn(member);
  await settle(page);
  const changed = await page.evaluate(() => window.dispatchToClient({ type: 'ForgotPasswordSucceeded' }));
  // Without this check, an action that does nothing would pass as one that causes no redraw.
  if (!changed) throw new Error('The action that should change an unread part of the store changed nothing.');
  await page.waitForTimeout(300);
  const unread = (await takeRedraws(page)).length;

  const freeLikes = { type: 'UnlimitedFreeLikeRequestSuccess', status: true, remainingSec: 1800 };
  await page.evaluate((action) => window.dispatchToClient(action), freeLikes);
  // 1800 seconds are 30:00; once 29 minutes show, the countdown is running, and the redraws of its
  // appearance can be thrown away.
  await member.sees(/^29:\d\d$/);
  await takeRedraws(page);
  await page.waitForTimeout(3000);
  const ticks = await takeRedraws(page);
  // The whole text must be a time: `29:57` is a tick, while a component that shows `29:57` beside
  // a label counts as something else.
  const others = ticks.filter(({ text }) => !/^29:\d\d$/.test(text)).length;
  await member.leave();

  return [
    {
      what: 'an action that no open screen reads',
      measured: `${unread} components redrawn`,
      bound: 'none',
      kept: unread === 0,
    },
    {
      what: 'three seconds of the countdown of free likes',
      measured: `${ticks.length - others} redraws of the time, ${others} of anything else`,
      bound: 'only the time',
      kept: ticks.length > 0 && others === 0,
    },
    {
      what: `a keystroke (${keys.length} of them)`,
      measured: `${typed.length - elsewhere} redraws of the input, ${elsewhere} of anything else`,
      bound: 'only the input',
      kept: typed.length > 0 && elsewhere === 0,
    },
  ];
}
