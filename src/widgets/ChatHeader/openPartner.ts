import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { openAnother } from '@/routes/navigateTo';
import type { ChatParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { AlertForDeletedUser } from '@/widgets/CommonUserListCell/CommonUserListCell';

/** Whom a room is shared with, as far as it is known. */
export type Partner = Omit<ChatParams, 'roomId'>;

/** The partner's photo, or the picture of members without one. */
const partnerImage = ({ profileImageUrl, gender, age, userId }: Partner) =>
  profileImageUrl ? { uri: profileImageUrl } : getDefaultAvatarIcon({ gender, age, userId });

/** Opens the partner's profile on top of the room, so that the way back leads into it again. */
export function openPartner(partner: Partner): void {
  const { userId, userName, gender, age, city, isDeletedUser, isOfficialUser, isDisplayVipIcon } = partner;
  if (isDeletedUser) return AlertForDeletedUser();
  if (userId === undefined) return undefined;
  return openAnother(RouteName.ProfileDetail, {
    userId,
    name: userName,
    imageUrl: partnerImage(partner),
    gender,
    age,
    city,
    transitionSource: TransitionSource.Default,
    isOfficialUser,
    isDisplayVipIcon,
  });
}
