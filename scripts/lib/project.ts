import { join } from 'node:path';

import { type BuildSettings, readBuildSettings, readNativeSettings } from '../build-settings.ts';

export const root = join(import.meta.dirname, '../..');

/** For Expo's tools: no questions, no telemetry, nothing that needs the internet. */
export const quietExpo = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1', EXPO_NO_GIT_STATUS: '1' };

/** A problem that the person at the keyboard can solve: printed as one sentence, without a stack. */
export class Advice extends Error {}

export function readSettings(): BuildSettings {
  try {
    // Expo reads them, too, but says what is wrong in the midst of a stack.
    readNativeSettings(process.env);
    return readBuildSettings(process.env);
  } catch (error) {
    throw new Advice((error as Error).message);
  }
}

/** Runs a command's main function and ends the process with its result. */
export function main(work: () => Promise<number | void>): void {
  work().then(
    (code) => {
      process.exitCode = code ?? 0;
    },
    (error: unknown) => {
      console.error(error instanceof Advice ? error.message : error);
      process.exit(1);
    },
  );
}
