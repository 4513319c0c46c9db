/*
 * Describes the Talk tab to the bottomTab helper, with a badge computed from the whole state.
 */
import message from '@assets/icons/bottom_tab/message.webp';

import { unreadMessageCountSelector } from '@/features/messages/selectors';
import type { RootState } from '@/store/rootReducer';
import { bottomTab } from '@/widgets/BottomTab/bottomTab';

import { TestID } from './testId';

/**
 * 0 gives an empty text, 99 gives "99" and 100 gives "99+".
 */
export function talkBadge(state: RootState): string {
  const unread = unreadMessageCountSelector(state);
  return unread > 99 ? '99+' : unread > 0 ? String(unread) : '';
}

export const MessagesOptions = bottomTab({
  image: message,
  name: 'main.tab.Talk',
  badge: talkBadge,
  iconTestID: TestID.MessagesTabIcon,
});
