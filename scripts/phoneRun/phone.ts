import { readFileSync } from 'node:fs';
import { createContext, Script } from 'node:vm';

import { expoAnswers, expoGlobal, expoModule } from './expo.ts';
import { type Platform, readNativeSources } from './nativeSources.ts';
import { reactNativeAnswers } from './reactNative.ts';
import { scheduler } from './scheduler.ts';
import { type Answers, type Report, standIn, watched } from './standIn.ts';
import { Views } from './views.ts';
import { workletAnswers } from './worklets.ts';

interface Start {
  platform: Platform;
  bundle: string;
  /** The client's configuration as JSON, which each build carries. */
  manifest: string;
  report: Report;
}

/** Modules that are asked for and not needed: the other system's, and those of tools for development. */
const doneWithout = {
  android: [
    'EXDevLauncher',
    'ExpoGo',
    'ExpoObserve',
    'LinkingManager',
    'RNEdgeToEdge',
    'AccessibilityManager',
    'RNKRTCoreModule',
    'FrameRateLogger',
    'KeyboardObserver',
    'IsScreenCapturedIos',
  ],
  ios: [
    'EXDevLauncher',
    'ExpoGo',
    'ExpoObserve',
    'NativeUnimoduleProxy',
    'NativeModulesProxy',
    'IntentAndroid',
  ],
};

/** Makes each module when it is first asked for; `make` answers with null or undefined where the build has none. */
function lazily(make: (name: string) => object | null | undefined): object {
  const made = new Map<string, object | null | undefined>();
  return new Proxy(
    {},
    {
      get(_, name) {
        if (typeof name !== 'string') return undefined;
        if (!made.has(name)) made.set(name, make(name));
        return made.get(name);
      },
    },
  );
}

/** Starts the client's bundle among the globals that a phone has, and without those of Node.js. */
export async function startPhone({ platform, bundle, manifest, report }: Start): Promise<Views> {
  const native = await readNativeSources(platform);
  const membersOf = (module: string) => {
    const members = native.membersOf(module);
    if (!members && !doneWithout[platform].includes(module))
      report(new Error(`there is no native module "${module}"`).stack!);
    return members;
  };
  const views = new Views((kind) => native.hasView(kind) || report(`there is no native view "${kind}"`));
  const callable = new Map<string, () => { emit: (event: string, body: unknown) => void }>();
  const phone = createContext({}) as Record<string, unknown>;
  const answers: Record<string, Answers> = {
    ...reactNativeAnswers(platform, report, (event, body) =>
      callable.get('RCTDeviceEventEmitter')?.().emit(event, body),
    ),
    ...workletAnswers(phone),
    NativeDOMCxx: { getParentNode: views.parentOf },
  };
  const answersOfExpo = expoAnswers(manifest);

  Object.assign(phone, {
    // What Hermes brings beyond the language itself.
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {} },
    atob,
    btoa,
    TextEncoder,
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    requestAnimationFrame: (work: (time: number) => void) => setTimeout(() => work(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (text: string, level: number) => level >= 3 && report(`console.error: ${text}`),
    nativeRuntimeScheduler: scheduler,
    nativeFabricUIManager: views.uiManager,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, module: never) => void callable.set(name, module),
    // Views without a spec are asked for by name, among general answers that nobody needs here.
    RN$LegacyInterop_UIManager_getConstants: () =>
      lazily((name) =>
        /^(?!.*ViewManager)[A-Z]/.test(name) && native.hasView(name) ? { NativeProps: {} } : null,
      ),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    nativeModuleProxy: lazily((name) => {
      const members = membersOf(name);
      if (!members) return null;
      const module = standIn({ name, members, exactly: true, answers: answers[name] }, report);
      return watched(name, module, /^[a-z]/, report);
    }),
    expo: expoGlobal(
      lazily((name) => {
        const members = membersOf(name);
        return members && expoModule(name, members, report, answersOfExpo[name]);
      }),
    ),
  });

  new Script(readFileSync(bundle, 'utf8'), { filename: 'client.js' }).runInContext(phone);
  const { runApplication } = phone.RN$AppRegistry as { runApplication: (...values: unknown[]) => void };
  runApplication('main', { rootTag: 1, initialProps: {}, fabric: true }, 1);
  return views;
}
