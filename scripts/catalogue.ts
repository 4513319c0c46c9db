/*
 * Builds the component catalogue, serves it on this machine and opens it in a browser. STORYBOOK
 * has to be set before buildClient runs, since the export inherits it and then leaves its small
 * files unjoined.
 */
import { spawn } from 'node:child_process';

import { startService } from '../local-service/service.ts';
import { buildClient } from './lib/client.ts';
import { main } from './lib/project.ts';

const openers: Partial<Record<NodeJS.Platform, string>> = { darwin: 'open', win32: 'explorer' };

/** The address is printed as well: some machines have no browser to open. */
function openInBrowser(address: string): void {
  const opener = spawn(openers[process.platform] ?? 'xdg-open', [address], {
    stdio: 'ignore',
    detached: true,
  });
  // Without a listener, a missing opener would end the whole command with an uncaught error.
  opener.on('error', () => {});
  opener.unref();
}

main(async () => {
  process.env.STORYBOOK = 'true';
  console.log('Building the component catalogue (up to a minute)…');
  const service = await startService({ port: 4100, clientFolder: await buildClient() });
  const address = `http://localhost:${service.port}`;
  console.log(
    `\nEvery component in its states: ${address}\nIt speaks the browser's language. Ctrl-C ends it.`,
  );
  openInBrowser(address);
});
