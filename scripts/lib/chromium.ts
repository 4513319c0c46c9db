/*
 * Finds a browser program and returns its path. It tries the CHROMIUM variable first, then the
 * folders of PATH and a few usual places, and last an installation with apt-get, for root on
 * Debian alone. Where none of these gives a browser, it throws an Advice.
 */
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { run } from './processes.ts';
import { Advice } from './project.ts';

const names = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'microsoft-edge',
];
const usualPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

/**
 * accessSync throws for a missing file as well as for one that may not be executed, so both count
 * as no browser.
 */
const canRun = (path: string) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/**
 * Folders come before names: a google-chrome in the first folder of PATH wins over a chromium in
 * the second.
 */
function search(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return [...folders.flatMap((folder) => names.map((name) => join(folder, name))), ...usualPlaces].find(
    canRun,
  );
}

/**
 * The browser that draws the client for the journeys and measurements: the one that CHROMIUM names, else
 * the machine's own. A bare Debian machine gets one, with the letters that Japanese needs.
 */
export async function findChromium(): Promise<string> {
  const named = process.env.CHROMIUM;
  if (named) {
    // A path that can't be run ends the search here instead of falling back to another browser. An
    // empty variable counts as unset.
    if (canRun(named)) return named;
    throw new Advice(
      `CHROMIUM names "${named}", which is no program that can be run. Give it the path of a Chromium.`,
    );
  }
  const present = search();
  if (present) return present;
  if (existsSync('/etc/debian_version') && process.getuid?.() === 0) {
    const packages = ['chromium', 'fonts-noto-cjk', 'fonts-noto-color-emoji'];
    console.log(`Installing ${packages.join(', ')}…`);
    const environment = { DEBIAN_FRONTEND: 'noninteractive' };
    await run('apt-get', ['update', '-qq'], environment);
    const { code, output } = await run(
      'apt-get',
      ['install', '-y', '-qq', '--no-install-recommends', ...packages],
      environment,
    );
    // What can be found decides, not apt-get's exit code, which only goes into the message.
    const installed = search();
    if (installed) return installed;
    throw new Advice(`Chromium could not be installed (apt-get ended with ${code}):\n${output.slice(-2000)}`);
  }
  throw new Advice(
    'No Chromium was found. Install Chromium or Chrome (on Debian: "sudo apt-get install chromium fonts-noto-cjk fonts-noto-color-emoji"), or set CHROMIUM to the path of one.',
  );
}
