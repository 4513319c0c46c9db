import { Advice, main, readSettings } from '../lib/project.ts';
import { exportBundles } from './bundles.ts';
import { checkLibraries } from './libraries.ts';
import { checkNativeProjects } from './nativeProjects.ts';

/** One thing that a release rests on: the work names each fault it finds, and `proved` says what holds without any. */
interface Part {
  work: () => Promise<string[]>;
  proved: string;
}

const parts: Part[] = [
  { work: exportBundles, proved: 'The bundles are in dist/.' },
  {
    work: checkNativeProjects,
    proved: 'The native projects have their permission texts, URL scheme, icons and notification icon.',
  },
  {
    work: checkLibraries,
    proved: 'Every library of the Android project has a build script that Gradle can read.',
  },
];

main(async () => {
  readSettings();
  console.log('Building the release bundles and the native projects…');
  const faults = (await Promise.all(parts.map(({ work }) => work()))).flat();
  if (faults.length > 0)
    throw new Advice(`What was built won't do:\n${faults.map((fault) => `- ${fault}`).join('\n')}`);
  for (const { proved } of parts) console.log(proved);
});
