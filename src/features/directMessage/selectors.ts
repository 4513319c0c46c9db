import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => Boolean(state.directMessage.requesting);
/** The latest direct message has opened the chat with this member, and with nobody else. */
export const isDirectlyMatchedSelector =
  (userId: number) =>
  ({ directMessage }: RootState): boolean =>
    Boolean(directMessage.completion) && directMessage.targetUserId === userId;
