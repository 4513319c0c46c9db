import { randomUUID } from 'node:crypto';
import { EventEmitter } from 'node:events';

import type { Members } from './declarations.ts';
import { type Answers, type Report, standIn, watched } from './standIn.ts';

class Emitter extends EventEmitter {
  // @ts-expect-error -- Expo's answers with the way to end it.
  override addListener(event: string, listener: () => void) {
    this.on(event, listener);
    return { remove: () => this.off(event, listener) };
  }
}
class SharedObject extends Emitter {
  release() {}
}

/** The global `expo`: the classes that Expo's modules are made of, and the modules themselves. */
export const expoGlobal = (modules: object) => ({
  EventEmitter: Emitter,
  NativeModule: class extends Emitter {},
  SharedObject,
  SharedRef: class extends SharedObject {},
  modules,
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  uuidv4: randomUUID,
});

/** One of Expo's modules with its classes, whose functions may be called with anything. */
export function expoModule(name: string, members: Members, report: Report, answers: Answers = {}): object {
  const free: Members = new Map([...members].map(([key, member]) => [key, { ...member, takes: undefined }]));
  const classes = [...members].flatMap(([key, { isClass }]) => {
    if (!isClass) return [];
    class Shared extends SharedObject {}
    Object.assign(
      Shared.prototype,
      standIn({ name: key, members: free, answers: answers[key] as Answers }, report),
    );
    return [[key, Shared]];
  });
  const module = Object.assign(
    new Emitter(),
    standIn({ name, members, answers }, report),
    Object.fromEntries(classes),
  );
  // Constants of the other system are read, too, and never needed.
  return watched(name, module, /Async$|^(get|set|add|remove)[A-Z]/, report);
}

const granted = async () => ({ status: 'granted', granted: true });

/** What Expo's modules answer where the client needs more than nothing. */
export function expoAnswers(manifest: string): Record<string, Answers> {
  return {
    // The way to modules before the present one; none is left on it.
    NativeModulesProxy: { exportedMethods: {}, modulesConstants: {} },
    ExponentConstants: { manifest, executionEnvironment: 'bare' },
    ExpoUpdates: { isUsingEmbeddedAssets: true },
    // An empty database.
    ExpoSQLite: {
      defaultDatabaseDirectory: '/data',
      NativeStatement: {
        runAsync: async () => ({ firstRowValues: [] }),
        getColumnNamesAsync: async () => [],
      },
    },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
    ExpoLocalization: { getLocales: () => [{ languageTag: 'ja-JP', languageCode: 'ja', regionCode: 'JP' }] },
  };
}
