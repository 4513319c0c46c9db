import { once } from 'node:events';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';

import { startService } from '../local-service/service.ts';
import { nativeSources, type Platform, renewProject } from './lib/nativeProject.ts';
import { start } from './lib/processes.ts';
import { Advice, main, readSettings, root } from './lib/project.ts';

/** An address under which both a simulator and a phone in the same network reach this machine. */
function ownAddress(): string {
  const addresses = Object.values(networkInterfaces()).flatMap((list) => list ?? []);
  return addresses.find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost';
}

/** Runs one of Expo's commands in sight of the developer, who may have to answer it. */
async function expo(...args: string[]): Promise<boolean> {
  const [code] = (await once(start('expo', args, { stdio: 'inherit' }), 'exit')) as [number | null];
  return code === 0;
}

/** `npm run ios` and `npm run android`: compiles the client and starts it on a phone or simulator. */
main(async () => {
  const [platform, ...options] = process.argv.slice(2) as [Platform, ...string[]];
  const service =
    readSettings().MAIN_API_URL === '' ? await startService({ port: 4000, host: '0.0.0.0' }) : undefined;
  if (service) {
    const origin = `http://${ownAddress()}:${service.port}`;
    console.log(
      `The client will talk to the local service at ${origin}, which this network can reach meanwhile.`,
    );
    Object.assign(process.env, {
      MAIN_API_URL: `${origin}/api`,
      MAIN_API_ID_URL: `${origin}/id/api`,
      WEB_SOCKET_API_URL: origin,
      QUOREL_MEMBER_URL: origin,
      QUOREL_WEB_URL: origin,
      QUOREL_HELP_URL: origin,
      QUOREL_STATIC_URL: origin,
    });
  }
  await renewProject(join(root, platform), await nativeSources(platform), async () => {
    if (!(await expo('prebuild', '--platform', platform, '--no-install')))
      throw new Advice('The native project could not be generated: see above.');
  });
  const isStarted = await expo(`run:${platform}`, ...options);
  await service?.stop();
  if (!isStarted) {
    const tools =
      platform === 'ios'
        ? 'a Mac with Xcode 26.4 or later, CocoaPods'
        : 'Android Studio with its SDK (ANDROID_HOME), a JDK 17 (JAVA_HOME)';
    throw new Advice(
      `The client could not be started. This needs ${tools}, Node.js 22.18 or later on this machine, and a phone or simulator.`,
    );
  }
});
