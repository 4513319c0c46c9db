import { Gender } from '@/api/gender';
import { incomingCallSelector } from '@/features/calls/selectors';
import type { Calls } from '@/features/calls/records';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { useAppSelector } from '@/store/hooks';

interface OtherParty {
  userId: number;
  name: string;
  gender: Gender;
  age?: number | null;
  /** Nothing for a member without a picture. */
  imageUrl?: string | null;
}

/** Whom the member talks to: as their profile or the announced call has it, else as the call itself does. */
export function useOtherParty({ callObject, callConnection }: Calls): OtherParty {
  const { userId, targetUserId, oppositeUserName, oppositeUserProfileImage } = callObject;
  const isCaller = callConnection.role === 'publisher';
  const called = useAppSelector(profileSelector(targetUserId));
  const caller = useAppSelector(incomingCallSelector)?.profile;
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  // Somebody else may have called since.
  const announced = caller?.userId === userId ? caller : undefined;
  const known = isCaller ? called : announced;
  return {
    userId: isCaller ? targetUserId : userId,
    name: known?.name ?? oppositeUserName,
    gender: known?.gender ?? (isMan ? Gender.Woman : Gender.Man),
    age: known?.age,
    imageUrl: oppositeUserProfileImage || announced?.profileImage,
  };
}
