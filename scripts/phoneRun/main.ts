import { setTimeout } from 'node:timers/promises';

import { readyLogins } from '../../local-service/ready-members.ts';
import { startService } from '../../local-service/service.ts';
import { ask } from '../lib/processes.ts';
import { main, quietExpo } from '../lib/project.ts';
import { startPhone } from './phone.ts';
import { stackReader } from './stacks.ts';

/** For one screen, also on a machine that builds everything else beside it. */
const patienceInMs = 90_000;

/** With keys, outside services start, too, and crash reports tell what the client catches by itself. */
const keys = {
  BUGSNAG_API_KEY: '0123456789abcdef0123456789abcdef',
  KARTE_APP_KEY: 'proof',
  ADJUST_KEY: 'proof',
  AGORA_APP_ID: 'proof',
  APPLOVEMAX_SDK_KEY: 'proof',
  APPLOVEMAX_UNIT_ID_ANDROID: 'proof',
  APPLOVEMAX_UNIT_ID_IOS: 'proof',
};

/**
 * `node scripts/run.js scripts/phoneRun/main.ts BUNDLE` signs a member in and names whatever went wrong until the home
 * stands there.
 */
main(async () => {
  const bundle = process.argv[2]!;
  const platform = bundle.includes('/ios/') ? 'ios' : 'android';
  const { address } = await startService({ situation: 'everyday' });
  const manifest = await ask('expo', ['config', '--json', '--type', 'public'], {
    ...quietExpo,
    ...keys,
    MAIN_API_URL: `${address}/api`,
    MAIN_API_ID_URL: `${address}/id/api`,
    WEB_SOCKET_API_URL: address,
    QUOREL_MEMBER_URL: address,
    QUOREL_WEB_URL: address,
  });

  const faults = new Set<string>();
  const read = stackReader(bundle);
  const report = (fault: string) => void faults.add(read(fault));
  process.on('uncaughtException', (error) => report(`uncaught: ${error?.stack ?? String(error)}`));

  try {
    const views = await startPhone({ platform, bundle, manifest, report });
    const until = async (text: RegExp) => {
      const end = performance.now() + patienceInMs;
      while (!views.texts().some((line) => text.test(line))) {
        if (performance.now() > end)
          throw new Error(`${text} never came; there is: ${views.texts().join(' | ')}`);
        await setTimeout(50);
      }
      // Nobody's finger is quicker.
      await setTimeout(200);
    };
    await until(/^アカウントをお持ちの方はこちら$/);
    await views.press('アカウントをお持ちの方はこちら');
    await until(/^電話番号またはメールアドレスを入力$/);
    views.type('電話番号またはメールアドレスを入力', readyLogins.japaneseWoman.email);
    views.type('パスワードを入力(半角英数字8文字以上)', readyLogins.japaneseWoman.password);
    await setTimeout(200);
    await views.press('ログイン');
    await until(/^\d+歳, 東京都/);
  } catch (error) {
    report(String((error as Error).stack));
  }
  for (const fault of faults) console.log(`${platform}: ${fault}`);
  process.exit(faults.size > 0 ? 1 : 0);
});
