import { cpSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium } from 'playwright-core';

import { startService } from '../local-service/service.ts';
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

async function buildFloor(output: string): Promise<string> {
  await inCopy(async (copy) => {
    cpSync(join(root, 'bench/floor/App.tsx'), join(copy, 'src/App.tsx'));
    writeFileSync(join(copy, 'src/index.ts'), "import './App';\n");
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
  process.env.STORYBOOK = 'true';
  try {
    return await buildClient();
  } finally {
    delete process.env.STORYBOOK;
  }
}

main(async () => {
  const [executablePath, client, floor] = await Promise.all([
    findChromium(),
    buildClient(),
    buildFloor(join(root, '.cache/floor')),
  ]);
  const [ours, empty, catalogue] = await Promise.all(
    [client, floor, await buildCatalogue()].map((clientFolder) => startService({ clientFolder })),
  );
  const browser = await chromium.launch({ executablePath, args: ['--no-sandbox'] });
  const rows: Row[] = [];
  try {
    rows.push(...(await firstScreen(browser, ours!.address, empty!.address)));
    rows.push(...(await longLists(browser, catalogue!.address)));
    rows.push(...(await redraws(browser, ours!.address)));
    rows.push(...(await restartWithMembers(browser, ours!.address)));
    rows.push(...(await memberGrid(browser, ours!.address)));
    rows.push(...(await meetUpBoard(browser, ours!.address)));
    rows.push(...(await conversations(browser, ours!.address)));
    rows.push(...(await chatRoom(browser, ours!.address)));
    rows.push(...(await liveRoom(browser, ours!.address)));
  } finally {
    await browser.close();
    await Promise.all([ours!.stop(), empty!.stop(), catalogue!.stop()]);
  }
  printTable(rows);
  return rows.some(({ kept }) => !kept) ? 1 : 0;
});
