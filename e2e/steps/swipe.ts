import { setTimeout } from 'node:timers/promises';

import type { Member } from '../harness/member.ts';

interface Place {
  x: number;
  y: number;
}

const steps = 12;
const stepMs = 16;
/** A tap that follows a flick too closely only stops it, and makes no click. */
const restMs = 100;

/** By a real finger: what a browser scrolls by itself, and what it leaves to the client, only that shows. */
export async function swipe({ page }: Member, from: Place, to: Place): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Place[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [from]);
  for (let step = 1; step <= steps; step += 1) {
    await setTimeout(stepMs);
    const between = (start: number, end: number) => start + ((end - start) * step) / steps;
    await touch('touchMove', [{ x: between(from.x, to.x), y: between(from.y, to.y) }]);
  }
  await setTimeout(restMs);
  await touch('touchEnd', []);
  await session.detach();
}
