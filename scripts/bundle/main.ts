/*
 * Runs the four parts of a release check at the same time and puts their faults into one message.
 * The sentences on what holds are printed only when no part found any fault.
 */
import { Advice, main, readSettings } from '../lib/project.ts';
import { exportPhones, exportWebsite } from './bundles.ts';
import { checkNativeProjects } from './nativeProjects.ts';
import { checkUpdates } from './updates.ts';

/** One thing that a release rests on: the work names each fault it finds, and `proved` says what holds without any. */
interface Part {
  work: () => Promise<string[]>;
  proved: string;
}

const parts: Part[] = [
  { work: exportWebsite, proved: 'The bundles are in dist/.' },
  {
    work: exportPhones,
    proved:
      'On both phones the client starts, signs a member in and draws the home, as far as its JavaScript goes.',
  },
  {
    work: checkNativeProjects,
    proved:
      "The native projects have what members and stores expect of them, and no library's known fault keeps them from being compiled.",
  },
  { work: checkUpdates, proved: 'Updates over the air reach the clients that they were made for.' },
];

main(async () => {
  readSettings();
  console.log('Building the release bundles and the native projects…');
  // The faults keep the order of the parts, whichever ends first. A part that throws instead of
  // returning its faults rejects the whole, and the faults of the others aren't listed.
  const faults = (await Promise.all(parts.map(({ work }) => work()))).flat();
  if (faults.length > 0)
    throw new Advice(`What was built won't do:\n${faults.map((fault) => `- ${fault}`).join('\n')}`);
  for (const { proved } of parts) console.log(proved);
});
