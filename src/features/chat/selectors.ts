import type { RootState } from '@/store/rootReducer';

import { parted } from './drafts';
import { emptyRoom } from './reducer';

export const chatRoomSelector = (roomId: string) => (state: RootState) =>
  state.chat.rooms[roomId] ?? emptyRoom;
export const chatMessagesSelector = (roomId: string) => (state: RootState) =>
  chatRoomSelector(roomId)(state).messages;
export const openRoomIdSelector = (state: RootState) => state.chat.openRoomId;
export const isChatActiveSelector = (state: RootState) => openRoomIdSelector(state) !== undefined;
/** The messages that a text from the room's input goes out as. */
export const partedTextSelector = (roomId: string, text: string) => (state: RootState) =>
  parted(
    { ...state.chat.drafts[roomId], text },
    chatRoomSelector(roomId)(state)
      .lost.filter(({ sending }) => !sending?.isMissing)
      .map(({ content }) => content),
  );
/** Nothing before the member has touched the input. */
export const chatTextSelector = (roomId: string) => (state: RootState) => state.chat.drafts[roomId]?.text;
export const isDeletingImageSelector = (messageId: number) => (state: RootState) =>
  state.chat.deletingImages.includes(messageId);
export const isCanCheckReadStatusSelector = (state: RootState) => state.chat.isCanCheckReadStatus;
export const isVisibleChatAttachButtonsSelector = (state: RootState) => state.chat.isVisibleChatAttachButtons;
export const isVisibleCallButtonsViewSelector = (state: RootState) => state.chat.isVisibleCallButtonsView;
export const userSendingMessageConditionSelector = (state: RootState) =>
  state.chat.userSendingMessageCondition;
