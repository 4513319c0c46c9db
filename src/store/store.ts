import { applyMiddleware, createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { onAppStateChange } from '@/platform/appState/appState';
import { crashReports } from '@/platform/crashReports/crashReports';
import { otherWindows } from '@/platform/otherWindows/otherWindows';
import { secrets } from '@/platform/secrets/secrets';
import { storage } from '@/platform/storage/storage';
import { resetStore } from '@/workflow/resetStore';
import { untilLoaded } from '@/workflow/untilLoaded';

import { attachStore } from './instance';
import { patientChannel } from './patientChannel';
import { createPersistor } from './persistence';
import { rootReducer } from './rootReducer';
import { plans } from './snapshots';

const { channel, release } = patientChannel();
const workflows = createSagaMiddleware({
  channel,
  onError: (error, { sagaStack }) => crashReports.report(error, { sagaStack }),
});

export const store = createStore(rootReducer, applyMiddleware(workflows));
attachStore(store);

export const persistor = createPersistor(store, {
  storage,
  secrets,
  plans,
  otherWindows,
  onLeavingForeground: (listener) => onAppStateChange((state) => state !== 'active' && listener()),
  report: (error) => crashReports.report(error),
});

let starting: Promise<void> | undefined;

/** The workflows are a third of the client's code, and a visitor's first screen needs none of them. */
export function startWorkflows(): Promise<void> {
  return (starting ??= untilLoaded(() => import('./rootSaga')).then(({ rootSaga }) => {
    workflows.run(rootSaga);
    release();
  }));
}

/** Ends once the stored state stands in the store. */
export const restored = persistor.start().then(() => {
  const { login, mainUserProfile } = store.getState();
  // A backup brings a member's data to a new phone, but never the login that belongs to it.
  if (!login.token && mainUserProfile.myProfile) store.dispatch(resetStore());
});

export default store;
