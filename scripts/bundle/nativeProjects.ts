import { globSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { inCopy } from '../lib/copy.ts';
import { run } from '../lib/processes.ts';
import { Advice, quietExpo } from '../lib/project.ts';
import { androidFaults } from './androidProject.ts';
import { iosFaults } from './iosProject.ts';
import { libraryFaults } from './libraries.ts';

/** The generated projects, by the files in them. */
export interface Generated {
  /** The text of the first file that the pattern finds, or an empty one. */
  read: (pattern: string) => string;
  has: (pattern: string) => boolean;
}

/** What depends on a setting has to find its place in the projects, whether or not this build has any. */
const settings = {
  BUGSNAG_API_KEY: 'proof',
  KARTE_APP_KEY: 'proof',
  QUOREL_WEB_URL: 'https://web.example',
  UPDATES_URL: 'https://updates.example',
  GOOGLE_SERVICES_FILE: 'google-services.json',
};

/** Generates the native projects in a copy: nothing of them stays in the project, which always makes them anew. */
export const checkNativeProjects = () =>
  inCopy(async (copy) => {
    writeFileSync(join(copy, settings.GOOGLE_SERVICES_FILE), '{}');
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
    // The libraries come last: generating the projects mends some of them.
    return [...iosFaults(generated), ...androidFaults(generated), ...(await libraryFaults(generated))];
  });
