import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore, type UnknownAction } from 'redux';

import { rootReducer } from '@/store/rootReducer';

/** A state of a component that reads the store: these actions have brought the store there. */
export const withStore = (children: ReactNode, ...actions: readonly UnknownAction[]) =>
  function InStore() {
    const store = createStore(rootReducer);
    actions.forEach((action) => store.dispatch(action));
    return <Provider store={store}>{children}</Provider>;
  };
