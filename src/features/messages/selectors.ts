import type { RootState } from '@/store/rootReducer';

export const unreadMessageCountSelector = (state: RootState) => state.messages.unreadMessageCount;
