import { shallowEqual } from 'react-redux';

import { userIdSelector } from '@/features/login/selectors';
import { roomRowSelector } from '@/features/messages/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { isDisplayVipIcon } from '@/features/searchResult/api';
import type { ChatParams } from '@/routes/params';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import type { Partner } from '@/widgets/ChatHeader/openPartner';

/** A room is named after its two members. */
const otherIn = (roomId: string, me: number | undefined) =>
  roomId
    .split('+')
    .map(Number)
    .find((id) => id > 0 && id !== me);

/**
 * Whom the member talks to: what the screen before knew, then the row of the Talk tab, then the profile. A link
 * brings nothing but the room.
 */
export const partnerSelector =
  ({ roomId, ...params }: ChatParams) =>
  (state: RootState): Partner => {
    const row = roomRowSelector(roomId)(state);
    const me = userIdSelector(state);
    const userId = params.userId ?? row?.profile.user_id ?? (me && otherIn(roomId, me));
    const listed = row?.profile.user_id === userId ? row?.profile : undefined;
    const profile = userId ? profileSelector(userId)(state) : undefined;
    const photo = profile?.images?.find(({ main }) => main)?.imageUrl.uri;
    return {
      userId: userId || undefined,
      userName: params.userName ?? listed?.name ?? profile?.name,
      profileImageUrl: params.profileImageUrl ?? listed?.profile_image ?? photo,
      gender: params.gender ?? listed?.sex_enum ?? profile?.gender,
      age: params.age ?? listed?.age ?? profile?.age,
      city: params.city ?? listed?.prof_address ?? profile?.city,
      uniqueKey: params.uniqueKey || listed?.unique_key || undefined,
      // The newest of what is known: the partner may have changed their mind.
      incomingBlock: profile?.incomingBlock ?? params.incomingBlock ?? row?.match.incomming_block ?? false,
      isYellowcard: params.isYellowcard ?? (listed?.yellowcard && !listed.read_yellowcard) ?? false,
      isDeletedUser: params.isDeletedUser ?? Boolean(listed?.deleted_at),
      isOfficialUser: params.isOfficialUser ?? listed?.user_manager ?? profile?.isUserManager ?? false,
      isDisplayVipIcon: params.isDisplayVipIcon ?? (listed && isDisplayVipIcon(listed)),
    };
  };

/** Stays the same object until something about the partner changes: each message is drawn with it. */
export const usePartner = (params: ChatParams): Partner =>
  useAppSelector(partnerSelector(params), shallowEqual);
