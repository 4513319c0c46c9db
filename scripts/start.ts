/*
 * Builds the browser client, serves it through the local service and prints how to sign in as two
 * members at once. The service gets the path of a link rather than of a build, and the link has to
 * point to a build before the service starts. Afterwards each change of the sources leads to
 * another build, and the link is moved to it while the service keeps running.
 */
import { mkdtempSync, renameSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { readyLogins, type ReadyMember } from '../local-service/ready-members.ts';
import { startService } from '../local-service/service.ts';
import { buildClient } from './lib/client.ts';
import { onChange } from './lib/onChange.ts';
import { Advice, main, root } from './lib/project.ts';

/**
 * `||` rather than `??`, so that an empty PORT counts as unset too.
 */
const wishedPort = process.env.PORT || '4000';

/** Two host names of the same service: a browser keeps a login for each, so that both members can be open at once. */
const windows: { host: string; who: string; member: ReadyMember }[] = [
  { host: 'localhost', who: 'a woman', member: 'japaneseWoman' },
  { host: '127.0.0.1', who: 'a man', member: 'japaneseMan' },
];

/** The folder that the service delivers: a link to the newest build, so that a new one is there at once. */
function makeClientLink(): { path: string; pointTo: (build: string) => void } {
  const folder = mkdtempSync(join(tmpdir(), 'quorel-start-'));
  // Only synchronous work still runs on exit. This removes the link, not the build it points to.
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  const path = join(folder, 'client');
  return {
    path,
    pointTo: (build) => {
      // A link can't be made over an existing one, so it gets a name of its own first and then
      // takes the old one's place by renaming. The type matters on Windows only.
      symlinkSync(build, `${path}.next`, 'junction');
      renameSync(`${path}.next`, path);
    },
  };
}

/** Builds the client again after each change of its sources. */
function rebuildOnChange(current: string, deliver: (build: string) => void): void {
  const rebuild = async () => {
    try {
      const build = await buildClient();
      if (build === current) return;
      deliver(build);
      current = build;
      console.log(`${new Date().toLocaleTimeString()} Built anew: reload the page.`);
    } catch (error) {
      console.error(error instanceof Advice ? error.message : error);
    }
  };
  // Builds are chained, so two never run at the same time. `rebuild` catches its errors; a
  // rejected promise here would keep all later builds from running.
  let building = Promise.resolve();
  const folders = ['src', 'assets', 'public'].map((folder) => join(root, folder));
  onChange(folders, () => {
    building = building.then(rebuild);
  });
}

main(async () => {
  // The pattern comes first because `Number` alone would also take "1e3" or a blank. "65536"
  // passes it and fails the second test.
  if (!/^\d{1,5}$/.test(wishedPort) || Number(wishedPort) > 65_535) {
    throw new Advice(
      `PORT is "${wishedPort}", which is no number from 0 to 65535. Set another or leave it out.`,
    );
  }
  console.log('Preparing the browser client (the first time takes up to a minute)…');
  const client = makeClientLink();
  const build = await buildClient();
  client.pointTo(build);
  const service = await startService({
    port: Number(wishedPort),
    clientFolder: client.path,
    situation: 'everyday',
  });

  console.log('\nQuorel is running. Open both addresses side by side and sign in, each as one member:\n');
  for (const { host, who, member } of windows) {
    const { phone, email, password } = readyLogins[member];
    // The port is the service's own, as the wished one may be 0.
    const address = `http://${host}:${service.port}`.padEnd(22);
    console.log(`  ${address}  ${who} in Japan: ${email} or ${phone}, password ${password}`);
  }
  console.log(`\nCodes "sent" by SMS or e-mail: http://localhost:${service.port}/__local/codes`);
  console.log(
    'Changes of the client are built at once, those of the local service need a restart. Ctrl-C ends everything.',
  );
  rebuildOnChange(build, client.pointTo);
});
