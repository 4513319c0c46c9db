import type { Answers } from './standIn.ts';

/** Worklets run on a thread of their own, which isn't here: they are taken and never run. */
const taken = new Proxy(
  {},
  {
    get:
      (_, member) =>
      (...values: unknown[]) => ({ member, values }),
  },
);

/** The modules of the libraries for motion: each installs a global that takes its worklets. */
export const workletAnswers = (phone: Record<string, unknown>): Record<string, Answers> => ({
  WorkletsModule: {
    installTurboModule: () => Boolean((phone.__workletsModuleProxy = taken)),
    start: () => true,
  },
  ReanimatedModule: { installTurboModule: () => Boolean((phone.__reanimatedModuleProxy = taken)) },
});
