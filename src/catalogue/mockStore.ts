import { createStore } from 'redux';

import { attachStore } from '@/store/instance';
import { rootReducer } from '@/store/rootReducer';

/** For components that read the store: nobody is signed in, and nothing is sent or kept. */
export const mockStore = createStore(rootReducer);
attachStore(mockStore);
