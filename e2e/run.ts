/*
 * Chooses journeys by the words on the command line, builds the client, launches one browser and
 * walks several journeys at a time, each worker with a service of its own. Control goes from
 * takeTurns to tryOut to walk, and a list of problems comes back, where an empty one means passed.
 * Journeys that fail side by side may get a second try alone. The result is 1 if a journey still
 * counts as failed, and 0 otherwise.
 */
import { rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';

import { type Browser, chromium } from 'playwright-core';

import { findChromium } from '../scripts/lib/chromium.ts';
import { buildClient } from '../scripts/lib/client.ts';
import { Advice, main, root } from '../scripts/lib/project.ts';
import { loadJourneys, type Journey, type Scene } from './harness/journey.ts';
import { fileName, Member } from './harness/member.ts';
import { Service } from './harness/service.ts';
import { makeSheets } from './harness/sheet.ts';

const results = join(root, 'test-results');
const phone = { width: 390, height: 844 };
/** Far more than a journey takes, also on a machine that does other work beside it. */
const stuckAfterSeconds = 300;
/** More than these have a common cause, and trying again only takes time. */
const mostSecondTries = 5;
/** Pictures take a third of the time; whoever only wants to know whether all is well does without. */
const takesPictures = !process.argv.includes('--last-picture-only');
const browserFlags = [
  '--no-sandbox',
  '--disable-gpu',
  '--use-fake-device-for-media-stream',
  '--use-fake-ui-for-media-stream',
];
const locales = { ja: 'ja-JP', en: 'en-US', id: 'id-ID', pt: 'pt-BR' };

/** The message and the line of the journey that it is about. */
function readable(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  // The first frame from the journeys folder is taken, so a failure deep inside a step is shown
  // where the journey called it.
  const line = error.stack?.split('\n').find((frame) => frame.includes('/e2e/journeys/'));
  return line ? `${error.message}\n${line}` : error.message;
}

/**
 * Walks one journey and gathers what went wrong. An error ends the journey but not what follows:
 * the members still leave and unknown calls are still looked for, so one walk can report several
 * problems.
 */
async function walk(journey: Journey, browser: Browser, service: Service): Promise<string[]> {
  const folder = join(results, fileName(journey.name));
  rmSync(folder, { recursive: true, force: true });
  const members: Member[] = [];
  // Gives each member a browser context of their own, so logins don't mix. The first member gets
  // the journey itself as options, and gaps are filled by defaults: language id without a time
  // zone gives id-ID and Asia/Jakarta.
  const enter: Scene['another'] = async ({
    language = 'ja',
    viewport = phone,
    timeZone = language === 'id' ? 'Asia/Jakarta' : 'Asia/Tokyo',
    permissions,
  } = {}) => {
    const context = await browser.newContext({
      baseURL: service.origin,
      viewport,
      permissions,
      locale: locales[language],
      timezoneId: timeZone,
      isMobile: true,
      hasTouch: true,
      deviceScaleFactor: 2,
    });
    // Counted before the new member is added: with one there already, the next is member-2.
    const number = members.length === 0 ? '' : `member-${members.length + 1}`;
    const page = await context.newPage();
    const member = new Member(context, page, join(folder, number), journey.ignores ?? [], takesPictures);
    members.push(member);
    await member.watchDevices();
    await member.open('/');
    return member;
  };

  const problems: string[] = [];
  let timer: NodeJS.Timeout | undefined;
  const stuck = new Promise<never>((_, reject) => {
    timer = setTimeout(
      () => reject(new Error(`Not at its end after ${stuckAfterSeconds} seconds.`)),
      stuckAfterSeconds * 1000,
    );
  });
  try {
    await service.change({ situation: journey.situation ?? 'fresh', members: journey.members });
    await Promise.race([
      stuck,
      enter(journey).then((member) => journey.walk(member, { service, another: enter })),
    ]);
  } catch (error) {
    problems.push(readable(error));
  } finally {
    // Otherwise the timer would run on for the rest of its 300 seconds after the journey is over.
    clearTimeout(timer);
  }
  for (const member of members) problems.push(...(await member.leave()));
  if (takesPictures) await makeSheets(folder);
  for (const { unknown, method, path } of await service.calls()) {
    if (unknown) problems.push(`The service knows no ${method} ${path}.`);
  }
  return problems;
}

/** `npm run journeys` walks all of them, `npm run journeys -- chat login` those whose file or name holds a word. */
main(async () => {
  const words = process.argv.slice(2).filter((word) => !word.startsWith('--'));
  const journeys = await loadJourneys(join(root, 'e2e/journeys'));
  const chosen = journeys.filter(
    ({ name, file }) =>
      words.length === 0 || words.some((word) => name.includes(word) || file.includes(word)),
  );
  if (chosen.length === 0) throw new Advice(`No journey is called anything like "${words.join('" or "')}".`);

  const [executablePath, client] = await Promise.all([findChromium(), buildClient()]);
  const browser = await chromium.launch({ executablePath, args: browserFlags });
  const unlucky: Journey[] = [];
  let failed = 0;

  async function tryOut(journey: Journey, service: Service): Promise<boolean> {
    const begin = performance.now();
    const problems = await walk(journey, browser, service);
    const seconds = ((performance.now() - begin) / 1000).toFixed(1);
    console.log(`${problems.length > 0 ? '✗' : '✓'} ${journey.name} (${seconds} s)`);
    for (const problem of problems) console.log(problem.replace(/^/gm, '    '));
    if (problems.length > 0) console.log(`    Pictures: test-results/${fileName(journey.name)}`);
    return problems.length === 0;
  }

  // The workers share one queue. shift() takes a journey out with no await in between, so none is
  // walked twice. The queue is emptied on the way, so callers hand over an array they can spare.
  // Three journeys for eight workers start only three services.
  async function takeTurns(waiting: Journey[], workers: number, onFailure: (journey: Journey) => void) {
    await Promise.all(
      Array.from({ length: Math.min(waiting.length, workers) }, async () => {
        const service = await Service.start(client);
        for (let journey = waiting.shift(); journey; journey = waiting.shift()) {
          if (!(await tryOut(journey, service))) onFailure(journey);
        }
        service.stop();
      }),
    );
  }

  // Half of the processors, but at least one: 8 give 4 workers, 1 gives 1. The copy keeps chosen
  // whole for the count at the end.
  await takeTurns([...chosen], Math.max(1, Math.floor(availableParallelism() / 2)), (journey) =>
    unlucky.push(journey),
  );
  // A crowded machine breaks journeys that are sound: whoever fails among others gets one more try alone.
  if (chosen.length > 1 && unlucky.length > 0 && unlucky.length <= mostSecondTries) {
    console.log('Once more, one after the other:');
    await takeTurns(unlucky.splice(0), 1, () => (failed += 1));
  }
  // After a second round unlucky is empty, as splice(0) took everything out, and this adds
  // nothing. Without one it adds the first failures: 6 are too many for another try, so failed
  // becomes 6.
  failed += unlucky.length;
  await browser.close();
  console.log(`${chosen.length - failed} passed, ${failed} failed`);
  return failed > 0 ? 1 : 0;
});
