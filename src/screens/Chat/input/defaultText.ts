import type { ChatRoom } from '@/features/chat/reducer';
import { chatRoomSelector, chatTextSelector } from '@/features/chat/selectors';
import { targetUserMessageCount } from '@/features/chat/messages';
import { convertMessageTemplate } from '@/features/messageTemplate/partnerName';
import type { MessageTemplate } from '@/features/messageTemplate/records';
import { messageTemplatesSelector } from '@/features/messageTemplate/selectors';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import type { RootState } from '@/store/rootReducer';
import type { Partner } from '@/widgets/ChatHeader/openPartner';

import type { Room } from '../Room';

/** Says where the member has found the partner. */
export function chatMessagePrefix(source: TransitionSource | undefined, genreName?: string): string {
  if (source === TransitionSource.MeetUp) return t('chat.messagePrefix.MeetUp');
  return source === TransitionSource.Genre && genreName ? t('chat.messagePrefix.Genre', { genreName }) : '';
}

/** How many of the room's messages the member has sent, those on their way included. */
export const ownMessageCount = ({ messages }: Pick<ChatRoom, 'messages'>, partnerId: number): number =>
  messages.length - targetUserMessageCount(partnerId, messages);

/** What stands in the input before the member types: for a first message, the template that is meant for it. */
export function defaultText(
  room: Pick<ChatRoom, 'messages' | 'knownTo'>,
  { userId = 0, userName, transitionSource, genreName }: Partner,
  templates: readonly MessageTemplate[] = [],
): string {
  const prefix = chatMessagePrefix(transitionSource, genreName);
  const isFirst = room.knownTo !== undefined && ownMessageCount(room, userId) === 0;
  const template = (isFirst && templates.find(({ isAutoApplied }) => isAutoApplied)?.body) || '';
  // It waits for the name that it has room for: a push opens the room before anything is known of the partner.
  const isNameMissing = !userName && convertMessageTemplate(template, '') !== template;
  return prefix + (isNameMissing ? '' : convertMessageTemplate(template, userName ?? ''));
}

/** What stands in the input: what the member has typed, else a beginning for a first message. */
export const inputTextSelector =
  ({ roomId, partner }: Room) =>
  (state: RootState): string =>
    chatTextSelector(roomId)(state) ??
    defaultText(chatRoomSelector(roomId)(state), partner, messageTemplatesSelector(state));
