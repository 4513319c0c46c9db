import dayjs from 'dayjs';

import { camel, requireRecord, wire } from '@/api/record';
import { bodyOf, parseReply, parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';
import { countrySelector } from '@/features/welcome/selectors';
import { getState } from '@/store/instance';

import type { ChatPage } from './actions';
import type { HeldMessage, Post } from './messages';
import {
  ChatMessage,
  ChatMessagesPage,
  PostChatMessageSucceeded,
  ReadCheckersStatus,
  UserSendingMessageCondition,
} from './records';

export const postChatMessage = ({ messageType, roomId, message, image, giftId, forceSend }: Post) =>
  memberRequest({
    path: '/v3/users/message_handler',
    tokenIn: 'body',
    quiet: true,
    json: {
      message_type: messageType,
      room_id: roomId,
      message,
      image,
      gift_id: giftId,
      force_send: forceSend ? 1 : 0,
      saveFirebase: 1,
    },
  });
export const parsePostChatMessageResponse = (reply: Reply) =>
  parseReply(reply, PostChatMessageSucceeded, (body) => body);

export const fetchChatMessages = (roomId: string, page: number) =>
  memberRequest({ path: '/v1/users/messages', query: { room_id: roomId, page }, quiet: true });

/** Times without a zone are the phone's own. */
const held = ({ created_at, room_id: _, receiver_user_id: __, ...message }: ChatMessage): HeldMessage => ({
  ...message,
  createdAt: dayjs(created_at).valueOf(),
});
export function parseFetchChatMessagesResponse(reply: Reply): ChatPage {
  const { loaded_page_index: pageNumber } = parseReply(reply, ChatMessagesPage, (body) => body);
  const { rows, sent } = parseRows(reply, 'response', ChatMessage, (row) => row);
  return { rows: rows.map(held), sent, pageNumber };
}

/** The service knows this address with two slashes only. */
export const fetchReadCheckersStatus = () => memberRequest({ path: '/v1//users/read_checkers/status' });
export const parseFetchReadCheckersStatusResponse = (reply: Reply) =>
  parseReply(reply, ReadCheckersStatus, (body) => body).read_checker_user;

export const readYellowCards = (targetUserId: number) =>
  memberRequest({
    path: '/v1/users/read_yellowcards',
    tokenIn: 'body',
    json: { target_user_id: targetUserId },
  });

export const getUserSendingMessageCondition = () =>
  memberRequest({ path: '/v1/users/sending_message_condition' });
export function parseUserSendingMessageConditionResponse(reply: Reply): UserSendingMessageCondition | null {
  const condition = bodyOf(reply).user_sending_message_condition ?? null;
  return condition && requireRecord(UserSendingMessageCondition, camel(wire(condition)));
}

export const updateUserSendingMessageCondition = (askEveryTime: boolean) =>
  memberRequest({
    path: '/v1/users/sending_message_condition',
    method: 'patch',
    tokenIn: 'body',
    json: { country: countrySelector(getState()), ask_every_time: askEveryTime },
  });

export const deleteChatImage = (messageId: number) =>
  memberRequest({
    path: '/v1/users/deleted_message_photo',
    tokenIn: 'body',
    json: { message_id: messageId },
  });
