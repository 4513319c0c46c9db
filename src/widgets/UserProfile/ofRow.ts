import { isDisplayVipIcon } from '@/features/searchResult/api';
import type { UserListRow } from '@/features/searchResult/records';

import type { UserProfileProps } from './props';

/** What a cell shows of a member as the service's lists describe them. */
export const ofRow = (profile: UserListRow['profile']) =>
  ({
    userId: profile.user_id,
    name: profile.name,
    isOnline: profile.online,
    imageUrl: profile.profile_image ? { uri: profile.profile_image } : null,
    age: profile.age,
    city: profile.prof_address,
    isVip: isDisplayVipIcon(profile),
    isOnlyForGoldMembers: profile.gold_charging_member,
    isYellowcard: profile.yellowcard,
    isNewUser: profile.just_started,
    bottomText: profile.tweet,
    isSearchResult: true,
  }) satisfies Partial<UserProfileProps>;
