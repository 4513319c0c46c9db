import { run } from '../lib/processes.ts';
import { Advice } from '../lib/project.ts';
import { gradleFault } from './androidLibraries.ts';

interface Linked {
  dependencies: Record<string, { platforms: { android?: { sourceDir: string } | null } }>;
}

/** Names the libraries that a native project would link and can't build, and why. */
export async function checkLibraries(): Promise<string[]> {
  const { code, output } = await run('expo-modules-autolinking', [
    'react-native-config',
    '--platform',
    'android',
    '--json',
  ]);
  if (code !== 0) throw new Advice(`The linked libraries could not be listed:\n${output}`);
  const { dependencies } = JSON.parse(output) as Linked;
  return Object.entries(dependencies).flatMap(([name, { platforms }]) => {
    const fault = platforms.android ? gradleFault(platforms.android.sourceDir) : undefined;
    return fault === undefined ? [] : [`${name} on Android: it ${fault}`];
  });
}
