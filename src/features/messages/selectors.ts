import type { RootState } from '@/store/rootReducer';

import type { MessageFilterType } from './lists';

export const messageFilterTypeSelector = (state: RootState) => state.messages.messageFilterType;
/** A list with its paging. */
export const dataSetSelector = (filterType: MessageFilterType) => (state: RootState) =>
  state.messages.dataSet[filterType];
export const pinnedSelector = (state: RootState) => state.messages.pinned;
export const pinnedMessagesSelector = (state: RootState) => state.messages.pinned.messages;
export const hasNewMatchSelector = (state: RootState) => state.messages.hasNewMatch;
export const unreadMessageCountSelector = (state: RootState) => state.messages.unreadMessageCount ?? 0;

export const inputSearchKeywordsSelector = (state: RootState) => state.messages.inputSearchKeywords;
export const countKeywordSelector = (state: RootState) => state.messages.keywordCount;
/** The messages of one match that hold the keywords, with their paging. */
export const eachUserSelector = (state: RootState) => state.messages.eachUser;
/** The row of a chat room, whichever list holds it. */
export const roomRowSelector =
  (roomId: string) =>
  ({ messages: { dataSet, pinned } }: RootState) => {
    for (const { messages } of [pinned, ...Object.values(dataSet)]) {
      const row = messages.find(({ match }) => match.room_id === roomId);
      if (row) return row;
    }
    return undefined;
  };
