/*
 * Chooses measurements by the words on the command line, makes the builds they need and serves
 * each from a local service of its own. The measurements then run one after another in a single
 * Chromium and share those services, so a build used by several of them is made once. Their rows
 * end up in one table, and a single row beyond its bound turns the result into 1.
 */
import { cpSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { type Browser, chromium } from 'playwright-core';

import { type Service, startService } from '../local-service/service.ts';
import { findChromium } from '../scripts/lib/chromium.ts';
import { buildClient } from '../scripts/lib/client.ts';
import { inCopy } from '../scripts/lib/copy.ts';
import { run } from '../scripts/lib/processes.ts';
import { Advice, main, quietExpo, root } from '../scripts/lib/project.ts';
import { chatRoom } from './chatRoom.ts';
import { conversations } from './conversations.ts';
import { firstScreen } from './firstScreen.ts';
import { liveRoom } from './live.ts';
import { longLists } from './longList.ts';
import { redraws } from './redraws.ts';
import { meetUpBoard } from './meetUpBoard.ts';
import { memberGrid } from './memberGrid.ts';
import { restartWithMembers } from './restart.ts';
import { printTable, type Row } from './table.ts';

/** An empty app of the same framework. */
async function buildFloor(): Promise<string> {
  const output = join(root, '.cache/floor');
  await inCopy(async (copy) => {
    cpSync(join(root, 'bench/floor/App.tsx'), join(copy, 'src/App.tsx'));
    writeFileSync(join(copy, 'src/index.ts'), "import './App';\n");
    // `NODE_ENV` stands after the spread, so it wins over a value of that name in `quietExpo`.
    const { code, output: log } = await run(
      'expo',
      ['export', '--platform', 'web', '--output-dir', output, copy],
      {
        ...quietExpo,
        NODE_ENV: 'production',
      },
    );
    if (code !== 0) throw new Advice(`The empty app could not be built:\n${log}`);
  });
  return output;
}

/** The build in which single components can be measured. */
async function buildCatalogue(): Promise<string> {
  // Set for the whole process, so it has to go again even when the build fails: whatever is built
  // afterwards would find it, too. For the same reason builds must not run side by side.
  process.env.STORYBOOK = 'true';
  try {
    return await buildClient();
  } finally {
    delete process.env.STORYBOOK;
  }
}

/**
 * The keys are the names that a measurement may list in `of`.
 */
const builds = { client: buildClient, floor: buildFloor, catalogue: buildCatalogue };

interface Measurement {
  /** As its file is called. */
  name: string;
  /** What it measures; `measure` gets the address of each. */
  of: (keyof typeof builds)[];
  /**
   * The addresses come in the order of `of`. With one build only, the second is an empty string.
   */
  measure: (browser: Browser, ...addresses: [string, string]) => Promise<Row[]>;
}

const measurements: Measurement[] = [
  { name: 'firstScreen', of: ['client', 'floor'], measure: firstScreen },
  { name: 'longList', of: ['catalogue'], measure: longLists },
  { name: 'redraws', of: ['client'], measure: redraws },
  { name: 'restart', of: ['client'], measure: restartWithMembers },
  { name: 'memberGrid', of: ['client'], measure: memberGrid },
  { name: 'meetUpBoard', of: ['client'], measure: meetUpBoard },
  { name: 'conversations', of: ['client'], measure: conversations },
  { name: 'chatRoom', of: ['client'], measure: chatRoom },
  { name: 'live', of: ['client'], measure: liveRoom },
];

/** `npm run bench` measures everything, `npm run bench -- chat list` what is called anything like that. */
main(async () => {
  const words = process.argv.slice(2).map((word) => word.toLowerCase());
  // Keeps the order of the list above, not that of the words: `list chat` still runs `longList`
  // before `chatRoom`.
  const chosen = measurements.filter(
    ({ name }) => words.length === 0 || words.some((word) => name.toLowerCase().includes(word)),
  );
  if (chosen.length === 0) {
    const names = measurements.map(({ name }) => name).join(', ');
    throw new Advice(`Nothing measured here is called anything like "${words.join('" or "')}": ${names}.`);
  }

  const executablePath = await findChromium();
  // By name of the build, so that measurements find the service they share.
  const services = new Map<string, Service>();
  // Nothing may be built while something is measured.
  for (const build of new Set(chosen.flatMap(({ of }) => of)))
    services.set(build, await startService({ clientFolder: await builds[build]() }));
  const browser = await chromium.launch({ executablePath, args: ['--no-sandbox'] });
  const rows: Row[] = [];
  try {
    for (const { of, measure } of chosen) {
      // For `firstScreen`, `first` is the client's address and `second` the floor's.
      const [first = '', second = ''] = of.map((build) => services.get(build)?.address);
      rows.push(...(await measure(browser, first, second)));
    }
  } finally {
    // Also reached when a measurement throws; the error then goes on to `main`, and no table is
    // printed.
    await browser.close();
    await Promise.all([...services.values()].map(({ stop }) => stop()));
  }
  printTable(rows);
  // Decided only after the table is out, so an exceeded bound hides no other result.
  return rows.some(({ kept }) => !kept) ? 1 : 0;
});
