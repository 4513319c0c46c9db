import { readyLogins, type ReadyMember } from '../local-service/ready-members.ts';
import { startService } from '../local-service/service.ts';
import { buildClient } from './lib/client.ts';
import { Advice, main } from './lib/project.ts';

const wishedPort = process.env.PORT || '4000';

/** Two host names of the same service: a browser keeps a login for each, so that both members can be open at once. */
const windows: { host: string; who: string; member: ReadyMember }[] = [
  { host: 'localhost', who: 'a woman', member: 'japaneseWoman' },
  { host: '127.0.0.1', who: 'a man', member: 'japaneseMan' },
];

main(async () => {
  if (!/^\d{1,5}$/.test(wishedPort) || Number(wishedPort) > 65_535) {
    throw new Advice(
      `PORT is "${wishedPort}", which is no number from 0 to 65535. Set another or leave it out.`,
    );
  }
  console.log('Preparing the browser client… (about a minute the first time)');
  const clientFolder = await buildClient();
  const service = await startService({ port: Number(wishedPort), clientFolder });

  console.log('\nQuorel is running. Open both addresses side by side and sign in, each as one member:\n');
  for (const { host, who, member } of windows) {
    const { phone, email, password } = readyLogins[member];
    console.log(
      `  http://${host}:${service.port}`.padEnd(28),
      `as ${who}: Japan, ${email} or ${phone}, password ${password}`,
    );
  }
  console.log(`\nCodes "sent" by SMS or e-mail: http://localhost:${service.port}/__local/codes`);
  console.log('Ctrl-C ends it.');
});
