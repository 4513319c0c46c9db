import { applyMiddleware, createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { onAppStateChange } from '@/platform/appState/appState';
import { crashReports } from '@/platform/crashReports/crashReports';
import { secrets } from '@/platform/secrets/secrets';
import { storage } from '@/platform/storage/storage';
import { resetStore } from '@/workflow/resetStore';

import { attachStore } from './instance';
import { createPersistor } from './persistence';
import { rootReducer } from './rootReducer';
import { rootSaga } from './rootSaga';
import { plans } from './snapshots';

const workflows = createSagaMiddleware({
  onError: (error, { sagaStack }) => crashReports.report(error, { sagaStack }),
});

export const store = createStore(rootReducer, applyMiddleware(workflows));
attachStore(store);

export const persistor = createPersistor(store, {
  storage,
  secrets,
  plans,
  onLeavingForeground: (listener) => onAppStateChange((state) => state !== 'active' && listener()),
  report: (error) => crashReports.report(error),
});

// The root workflow must already wait when the stored state comes back.
workflows.run(rootSaga);

/** Ends once the stored state stands in the store. */
export const restored = persistor.start().then(() => {
  const { login, mainUserProfile } = store.getState();
  // A backup brings a member's data to a new phone, but never the login that belongs to it.
  if (!login.token && mainUserProfile.myProfile) store.dispatch(resetStore());
});

export default store;
