import type { CrashReports } from './contract';
import { scrub, scrubbed, toError } from './scrub';

/** In a browser the console is where reports are read. */
export const crashReports: CrashReports = {
  start: () => undefined,
  report(error, context) {
    const { name, message, stack } = toError(error);
    // oxlint-disable-next-line no-console -- see above
    console.error(scrub(`Reported ${name}: ${message}`), scrubbed(context ?? {}), scrub(stack ?? ''));
  },
  setUser: () => undefined,
  breadcrumb: () => undefined,
};
