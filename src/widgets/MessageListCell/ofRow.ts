import type { Matches } from '@/features/messages/records';

import type { MessageListCellProps } from './MessageListCell';

/** What the cell shows of a row of the Talk tab's lists. */
export const ofRow = ({ match, profile, is_private, pinned = false }: Matches) =>
  ({
    userId: profile.user_id,
    nickname: profile.name,
    age: profile.age,
    location: profile.prof_address,
    profileImageUrl: profile.profile_image,
    gender: profile.sex_enum,
    isOnline: profile.online,
    isPrivate: is_private,
    isYellowcard: profile.yellowcard,
    isOfficialUser: profile.user_manager,
    isVip: profile.centurion_badge_display && profile.centurion_charging_member,
    isGold: profile.gold_charging_member,
    isInstantDating: match.is_instant_dating,
    isShowPin: pinned,
    roomId: match.room_id,
    date: match.last_updated_at,
    message: match.message,
    messageType: match.message_type,
    isOwnMessage: match.lastest_message_sender_is_mine,
    unreadCount: match.unread_count,
  }) satisfies MessageListCellProps;
