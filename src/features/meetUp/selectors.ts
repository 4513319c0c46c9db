import type { RootState } from '@/store/rootReducer';

export const isFocusedSelector = (state: RootState) => state.meetUpReducer.isFocused;
