import { mainPhotoOf } from '@/features/profileDetail/photos';
import { profileSelector } from '@/features/profileDetail/selectors';
import { navigateTo } from '@/routes/navigateTo';
import type { RouteParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';

type Listed = Pick<RouteParams['Chat'], 'userName' | 'age' | 'city' | 'transitionSource' | 'genreName'>;

/** Opens the chat with somebody whose profile is known, if the two have matched. What a list told goes first. */
export function openChat(userId: number, { userName, age, city, ...way }: Partial<Listed> = {}): boolean {
  const profile = profileSelector(userId)(getState());
  if (!profile?.roomId) return false;
  navigateTo(RouteName.Chat, {
    ...way,
    userId,
    userName: userName ?? profile.name,
    age: age ?? profile.age,
    city: city ?? profile.city,
    roomId: profile.roomId,
    profileImageUrl: mainPhotoOf(profile)?.imageUrl.uri,
    gender: profile.gender,
    incomingBlock: profile.incomingBlock,
    isYellowcard: profile.isYellowcard && !profile.isReadYellowcard,
  });
  return true;
}
