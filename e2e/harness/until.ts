import { setTimeout } from 'node:timers/promises';

const patienceMs = 60_000;

/** Looks again and again until it is so, and gives up as a member would. */
export async function until(what: string, isSo: () => Promise<boolean>, pauseMs = 100): Promise<void> {
  const end = Date.now() + patienceMs;
  while (!(await isSo())) {
    if (Date.now() > end) throw new Error(`Waited in vain until ${what}.`);
    await setTimeout(pauseMs);
  }
}
