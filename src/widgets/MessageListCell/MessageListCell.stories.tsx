/*
 * Shows the list row in the states that change its look. One full row serves as the base, and each
 * story lays just the props over it that make its state, so a new required prop is filled in once.
 */
import { memberPicture } from '@/catalogue/samples';
import type { Stories } from '@/catalogue/stories';

import { MessageListCell, type MessageListCellProps } from './MessageListCell';

const row: MessageListCellProps = {
  userId: 1,
  nickname: '葵 Aoi',
  age: 27,
  location: '東京都 Tokyo',
  profileImageUrl: memberPicture(101).uri,
  gender: 'female',
  isOnline: true,
  isPrivate: false,
  isYellowcard: false,
  isOfficialUser: false,
  isVip: false,
  isInstantDating: false,
  isShowPin: false,
  roomId: '1+2',
  date: new Date().toISOString(),
  message:
    '週末はどこかへ行きましたか？ How was your weekend? Did you go anywhere nice, or did you stay at home?',
  messageType: 'text',
  unreadCount: 0,
};
/**
 * The props come after the base row and so win over it, null included: message: null empties the
 * preview instead of keeping the sample text.
 */
const cell = (props: Partial<MessageListCellProps>) =>
  function Cell() {
    return <MessageListCell {...row} {...props} />;
  };

export const stories: Stories = {
  conversation: cell({}),
  'unread, pinned, VIP': cell({ unreadCount: 120, isShowPin: true, isVip: true }),
  'new match': cell({ message: null, messageType: null, isOnline: false, isGold: true }),
  'missed call': cell({ message: null, messageType: 'voice_call', isPrivate: true }),
  'instant date': cell({ isInstantDating: true, profileImageUrl: null }),
  'the service': cell({ isOfficialUser: true, nickname: 'Quorel' }),
};
