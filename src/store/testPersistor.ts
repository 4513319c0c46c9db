import { createStore, type UnknownAction } from 'redux';

import type { OtherWindows } from '@/platform/otherWindows/contract';

import { createPersistor, REHYDRATE, type Plan, type RehydrateAction } from './persistence';

export interface Slices {
  login: { token?: string; name: string };
  list: { rows: number[]; loading: boolean; words?: string };
}

export const initial: Slices = { login: { name: '' }, list: { rows: [], loading: false } };

const reducer = (state: Slices = initial, action: UnknownAction): Slices => {
  switch (action.type) {
    case REHYDRATE:
      return { ...state, ...((action as RehydrateAction).payload as Partial<Slices>) };
    case 'signedIn':
      return { ...state, login: { token: action.token as string, name: action.name as string } };
    case 'rows':
      return { ...state, list: { ...state.list, rows: action.rows as number[], loading: true } };
    case 'words':
      return { ...state, list: { ...state.list, words: action.words as string } };
    case 'loading':
      return { ...state, list: { ...state.list, loading: action.loading as boolean } };
    case 'reset':
      return initial;
    default:
      return state;
  }
};

const initialPlans: Record<string, Plan> = {
  login: { secrets: ['token'] },
  list: { memoryOnly: ['loading'] },
};

/** What a test changes here holds for itself. */
export const plans: Record<string, Plan> = {};
beforeEach(() => {
  for (const name of Object.keys(plans)) delete plans[name];
  Object.assign(plans, initialPlans);
});

/** A phone's two storages, whose reads can be made slow or failing. */
export function phone() {
  const plain = new Map<string, string>();
  const secure = new Map<string, string>();
  const writes: string[] = [];
  const trouble: { read?: () => Promise<never> } = {};
  return {
    plain,
    secure,
    writes,
    trouble,
    storage: {
      getItem: (key: string) => trouble.read?.() ?? Promise.resolve(plain.get(key) ?? null),
      setItem: async (key: string, value: string) => {
        writes.push(key);
        plain.set(key, value);
      },
      removeItem: async (key: string) => void plain.delete(key),
    },
    secrets: {
      get: async (key: string) => secure.get(key) ?? null,
      set: async (key: string, value: string) => void secure.set(key, value),
      remove: async (key: string) => void secure.delete(key),
    },
  };
}

const alone: OtherWindows = { tell: () => {}, onNews: () => {}, startAnew: () => {} };

export async function run({ storage, secrets }: ReturnType<typeof phone>, otherWindows = alone) {
  const store = createStore(reducer);
  const errors: unknown[] = [];
  let leave = () => {};
  const persistor = createPersistor(store, {
    storage,
    secrets,
    plans,
    otherWindows,
    report: (error) => errors.push(error),
    onLeavingForeground: (listener) => {
      leave = listener;
      return () => {};
    },
    quietMs: 20,
    readTimeoutMs: 30,
  });
  await persistor.start();
  return { store, persistor, errors, leave: () => leave() };
}
