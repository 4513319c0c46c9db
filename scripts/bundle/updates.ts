import { ask } from '../lib/processes.ts';
import { quietExpo } from '../lib/project.ts';
import { missing } from './missing.ts';

/** An update reaches only clients of its own runtime version, so that one may not depend on what each update changes. */
export async function checkUpdates(): Promise<string[]> {
  const builds = [
    { CODE_BUNDLE_ID: '1' },
    { CODE_BUNDLE_ID: '2' },
    // Its native code starts one service more.
    { BUGSNAG_API_KEY: 'proof' },
  ];
  const versions = builds.map(async (settings) => {
    const answer = await ask('expo-updates', ['runtimeversion:resolve', '--platform', 'android'], {
      ...quietExpo,
      UPDATES_URL: 'https://updates.example',
      BUGSNAG_API_KEY: '',
      ...settings,
    });
    return (JSON.parse(answer) as { runtimeVersion: string | null }).runtimeVersion;
  });
  const [version, next, other] = await Promise.all(versions);
  return missing({
    'a runtime version for updates over the air': Boolean(version),
    'a runtime version that stays the same from one update to the next': version === next,
    'a runtime version of its own for other native code': version !== other,
  });
}
