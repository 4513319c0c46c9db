import { networkInterfaces } from 'node:os';

import { startService } from '../local-service/service.ts';
import { start } from './lib/processes.ts';
import { Advice, main, readSettings } from './lib/project.ts';

/** An address under which both a simulator and a phone in the same network reach this machine. */
function ownAddress(): string {
  const addresses = Object.values(networkInterfaces()).flatMap((list) => list ?? []);
  return addresses.find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost';
}

/** `npm run ios` and `npm run android`: compiles the client and starts it on a phone or simulator. */
main(async () => {
  const [platform, ...options] = process.argv.slice(2);
  const env = { ...process.env };
  const service =
    readSettings().MAIN_API_URL === '' ? await startService({ port: 4000, host: '0.0.0.0' }) : undefined;
  if (service) {
    const origin = `http://${ownAddress()}:${service.port}`;
    console.log(
      `The client will talk to the local service at ${origin}, which this network can reach meanwhile.`,
    );
    Object.assign(env, {
      MAIN_API_URL: `${origin}/api`,
      MAIN_API_ID_URL: `${origin}/id/api`,
      WEB_SOCKET_API_URL: origin,
      QUOREL_MEMBER_URL: origin,
      QUOREL_WEB_URL: origin,
      QUOREL_HELP_URL: origin,
      QUOREL_STATIC_URL: origin,
    });
  }
  const child = start('expo', [`run:${platform}`, ...options], { env, stdio: 'inherit' });
  const code = await new Promise<number | null>((resolve) => child.once('exit', resolve));
  await service?.stop();
  if (code !== 0) {
    const tools =
      platform === 'ios'
        ? 'a Mac with Xcode 26.4 or later'
        : 'Android Studio with its SDK (ANDROID_HOME), a JDK 17 (JAVA_HOME)';
    throw new Advice(`The client could not be started. This needs ${tools}, and a phone or simulator.`);
  }
});
