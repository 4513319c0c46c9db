/*
 * Describes My Page's bottom tab, with a badge worked out from the store.
 */
import mypage from '@assets/icons/bottom_tab/mypage.webp';

import { unreadNotificationCountSelector } from '@/features/mainUserProfile/selectors';
import type { RootState } from '@/store/rootReducer';
import { bottomTab } from '@/widgets/BottomTab/bottomTab';

/**
 * A mark, not a number: 1 and 50 unread both give "N".
 */
export const myPageBadge = (state: RootState) => (unreadNotificationCountSelector(state) === 0 ? '' : 'N');

export const MainUserProfileOptions = bottomTab({
  image: mypage,
  name: 'main.tab.MyPage',
  badge: myPageBadge,
});
