import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { run } from '../lib/processes.ts';
import { Advice, quietExpo } from '../lib/project.ts';
import { androidFaults } from './androidProject.ts';
import { inCopy } from '../lib/copy.ts';
import { iosFaults } from './iosProject.ts';

/** The generated projects, by the files in them. */
export interface Generated {
  /** The text of the first file that the pattern finds, or an empty one. */
  read: (pattern: string) => string;
  has: (pattern: string) => boolean;
}

/** Services that start with the native project have to find their place in it, whether or not there is a key. */
const settings = { BUGSNAG_API_KEY: 'proof', KARTE_APP_KEY: 'proof' };

/** Generates the native projects in a copy: nothing of them stays in the project, which always makes them anew. */
export const checkNativeProjects = () =>
  inCopy(async (copy) => {
    const { code, output: log } = await run('expo', ['prebuild', '--no-install', copy], {
      ...quietExpo,
      ...settings,
    });
    if (code !== 0) throw new Advice(`The native projects could not be generated:\n${log}`);
    const find = (pattern: string) => globSync(pattern, { cwd: copy });
    const generated: Generated = {
      read: (pattern) => {
        const [file] = find(pattern);
        return file === undefined ? '' : readFileSync(join(copy, file), 'utf8');
      },
      has: (pattern) => find(pattern).length > 0,
    };
    return [...iosFaults(generated), ...androidFaults(generated)];
  });
