/*
 * Supplies the bottom tab's icon and label key.
 */
import invite from '@assets/icons/bottom_tab/friend_invite.webp';

import { bottomTab } from '@/widgets/BottomTab/bottomTab';

export const FriendIntroductionOptions = bottomTab({ image: invite, name: 'main.tab.ReferFriend' });
