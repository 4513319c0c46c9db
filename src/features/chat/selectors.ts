import type { RootState } from '@/store/rootReducer';

import type { NumberedPost } from './messages';
import { emptyRoom } from './reducer';

export const chatRoomSelector = (roomId: string) => (state: RootState) =>
  state.chat.rooms[roomId] ?? emptyRoom;
export const chatMessagesSelector = (roomId: string) => (state: RootState) =>
  chatRoomSelector(roomId)(state).messages;
export const openRoomIdSelector = (state: RootState) => state.chat.openRoomId;
export const isChatActiveSelector = (state: RootState) => openRoomIdSelector(state) !== undefined;
/** Something got no answer, and nobody has looked since whether it stands in the room. */
export const isRoomUnsureSelector = (roomId: string) => (state: RootState) =>
  chatRoomSelector(roomId)(state).lost.some(({ sending }) => !sending?.isMissing);
/**
 * What stands in the input may have arrived, in whole or in part. Even what the room didn't show a while ago may be there by
 * now; what goes out as it was is looked for by its post.
 */
export const isInputUnsureSelector = (roomId: string) => (state: RootState) => {
  const { text, returned = [] } = state.chat.drafts[roomId] ?? {};
  const isPart = (content: string | null) =>
    content !== null && content !== text && returned.includes(content);
  return (
    isRoomUnsureSelector(roomId)(state) ||
    chatRoomSelector(roomId)(state).lost.some(({ type, content }) => type === 'text' && isPart(content))
  );
};
/** It has turned up in the room, after it was told as not sent. */
export const isShownSelector =
  ({ roomId, temporaryId: number }: NumberedPost) =>
  (state: RootState) =>
    chatMessagesSelector(roomId)(state).some(({ temporaryId }) => temporaryId === number);
/** Nothing before the member has touched the input. */
export const chatTextSelector = (roomId: string) => (state: RootState) => state.chat.drafts[roomId]?.text;
export const isDeletingImageSelector = (messageId: number) => (state: RootState) =>
  state.chat.deletingImages.includes(messageId);
export const isCanCheckReadStatusSelector = (state: RootState) => state.chat.isCanCheckReadStatus;
export const isVisibleChatAttachButtonsSelector = (state: RootState) => state.chat.isVisibleChatAttachButtons;
export const isVisibleCallButtonsViewSelector = (state: RootState) => state.chat.isVisibleCallButtonsView;
export const userSendingMessageConditionSelector = (state: RootState) =>
  state.chat.userSendingMessageCondition;
