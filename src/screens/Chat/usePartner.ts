import { shallowEqual } from 'react-redux';

import { userIdSelector } from '@/features/login/selectors';
import { roomRowSelector } from '@/features/messages/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import type { ChatParams } from '@/routes/params';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import type { Partner } from '@/widgets/ChatHeader/openPartner';
import { chatScreenRouteParams } from '@/widgets/MessageListCell/openChat';

/** A room is named after its two members. */
const otherIn = (roomId: string, me: number | undefined) =>
  roomId
    .split('+')
    .map(Number)
    .find((id) => id > 0 && id !== me);

/** What is really told. */
const told = (facts: Partner = {}): Partner =>
  Object.fromEntries(
    Object.entries(facts).filter(([, fact]) => fact !== undefined && fact !== null && fact !== ''),
  );

/**
 * Whom the member talks to: what the screen before knew, then the row of the Talk tab, then the profile. A link
 * brings nothing but the room.
 */
export const partnerSelector =
  ({ roomId, ...params }: ChatParams) =>
  (state: RootState): Partner => {
    const row = roomRowSelector(roomId)(state);
    const { roomId: _, ...listed }: Partial<ChatParams> = row ? chatScreenRouteParams(row) : {};
    const me = userIdSelector(state);
    const userId = params.userId ?? listed.userId ?? (me && otherIn(roomId, me));
    const profile = userId ? profileSelector(userId)(state) : undefined;
    const viewed: Partner = {
      userName: profile?.name,
      profileImageUrl: profile?.images?.find(({ main }) => main)?.imageUrl.uri,
      gender: profile?.gender,
      age: profile?.age,
      city: profile?.city,
      isOfficialUser: profile?.isUserManager,
    };
    const partner = { ...told(viewed), ...told(listed), ...told(params), userId };
    // The partner may have changed their mind since the room was opened.
    return { ...partner, incomingBlock: profile?.incomingBlock ?? partner.incomingBlock };
  };

/** Stays the same object until something about the partner changes: each message is drawn with it. */
export const usePartner = (params: ChatParams): Partner =>
  useAppSelector(partnerSelector(params), shallowEqual);
