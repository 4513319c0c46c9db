import { markMessageAsReadRequested } from '@/features/messages/actions';
import type { Matches } from '@/features/messages/records';
import { navigateTo } from '@/routes/navigateTo';
import type { ChatParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { dispatch } from '@/store/instance';

/** What a chat room shows from the start: all that the row knows. */
export const chatScreenRouteParams = ({ match, profile }: Matches) =>
  ({
    userId: profile.user_id,
    userName: profile.name,
    gender: profile.sex_enum,
    roomId: match.room_id,
    profileImageUrl: profile.profile_image,
    age: profile.age,
    city: profile.prof_address,
    incomingBlock: match.incomming_block,
    uniqueKey: profile.unique_key,
    isYellowcard: profile.yellowcard && !profile.read_yellowcard,
    isOfficialUser: profile.user_manager,
    isDisplayVipIcon: profile.centurion_badge_display && profile.centurion_charging_member,
  }) satisfies ChatParams;

/** Opens a row's room. Its messages count as read at once. */
export function openChat(row: Matches): void {
  dispatch(markMessageAsReadRequested(row.match.room_id));
  navigateTo(RouteName.Chat, chatScreenRouteParams(row));
}
