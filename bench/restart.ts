import { join } from 'node:path';

import type { Browser, Page } from 'playwright-core';

import { Member } from '../e2e/harness/member.ts';
import { signIn } from '../e2e/steps/signIn.ts';
import { root } from '../scripts/lib/project.ts';
import { noteFirstPaint } from './firstScreen.ts';
import { openPhone } from './phone.ts';
import { median, type Row } from './table.ts';

const restarts = 9;
const members = 1000;
const bound = 1.3;
/** The member's own tab: there as soon as the signed-in screens are. */
const firstText = 'マイページ';

/** Runs in a page beside the client: leaves so many members in the list that it keeps, made from those there. */
async function keepMembers(count: number): Promise<void> {
  const answer = <T>(request: IDBRequest<T>) =>
    new Promise<T>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
  const database = await answer(indexedDB.open('quorel'));
  const entries = () => database.transaction('entries', 'readwrite').objectStore('entries');
  const key = 'searchResult/recommendedMen';
  sessionStorage.seed ??= await answer(entries().get(key));
  const entry = JSON.parse(sessionStorage.seed);
  const list = entry.recommendedMen;
  const rows: { profile: object }[] = list.profiles.flat();
  const page = rows.length;
  if (page === 0) throw new Error('The client keeps no members.');
  list.profiles = Array.from({ length: Math.ceil(count / page) }, (_, number) =>
    rows.map((row, index) => ({
      ...row,
      profile: { ...row.profile, user_id: 1_000_000 + number * page + index },
    })),
  );
  list.hasFetched = count > 0;
  // As the client cuts it: the first screen's part, and the rest.
  const first = Math.ceil(30 / page);
  const rest = { profiles: list.profiles.slice(first), isFinishedPaging: false };
  const mark = { '@half': 'bench' };
  if (rest.profiles.length > 0) {
    const cut = { ...list, profiles: list.profiles.slice(0, first), isFinishedPaging: true, isCut: true };
    Object.assign(entry, { recommendedMen: cut }, mark);
    await answer(entries().put(JSON.stringify({ recommendedMen: rest, ...mark }), `${key}/rest`));
  }
  await answer(entries().put(JSON.stringify(entry), key));
  database.close();
}

/** Milliseconds from a restart with so many members in the store to the first screen. */
async function restart(page: Page, count: number): Promise<number> {
  // Away from the client, which would write its own list when it is left.
  await page.goto('/__local/codes');
  await page.evaluate(keepMembers, count);
  await page.goto('/', { waitUntil: 'commit' });
  return page.evaluate(() => window.firstPaint);
}

/** What it costs a member's start to bring a thousand others back, start by start in turns. */
export async function restartWithMembers(browser: Browser, client: string): Promise<Row[]> {
  const page = await openPhone(browser, client);
  const member = new Member(page.context(), page, join(root, 'test-results/bench'), []);
  await member.open('/');
  await signIn(member);
  await page.locator('img[src*="/pictures/"]').first().waitFor();
  // What has arrived is stored a moment later.
  await page.waitForTimeout(2000);
  await page.addInitScript(noteFirstPaint, firstText);

  const times = { empty: [] as number[], full: [] as number[] };
  // The first round only warms up the browser.
  for (let round = 0; round <= restarts; round += 1) {
    const [empty, full] = [await restart(page, 0), await restart(page, members)];
    if (round === 0) continue;
    times.empty.push(empty);
    times.full.push(full);
  }
  await member.leave();
  const [empty, full] = [median(times.empty), median(times.full)];
  return [
    {
      what: 'a restart with 1,000 stored members, up to the first screen',
      measured: `${(full / empty).toFixed(2)} times one with none (${full.toFixed(0)} ms, ${empty.toFixed(0)} ms)`,
      bound: `${bound} times`,
      kept: full / empty <= bound,
    },
  ];
}
