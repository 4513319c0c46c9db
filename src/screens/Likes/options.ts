import heart from '@assets/icons/bottom_tab/heart.webp';

import { unreadLikesCountSelector } from '@/features/likes/selectors';
import type { RootState } from '@/store/rootReducer';
import { bottomTab } from '@/widgets/BottomTab/bottomTab';

import { TestId } from './testId';

export const likesBadge = (state: RootState) => (unreadLikesCountSelector(state) > 0 ? 'N' : '');

export const LikesOptions = bottomTab({
  image: heart,
  name: 'main.tab.Like',
  badge: likesBadge,
  buttonTestID: TestId.LikesBottomMenuButton,
});
