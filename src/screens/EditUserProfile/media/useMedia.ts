import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { fetchMyProfileRequested, uploadProfileImage } from '@/features/editProfile/actions';
import {
  areMediaKnownSelector,
  editProfileFetchRequestingSelector,
  myProfileSelector,
} from '@/features/editProfile/selectors';
import { myProfileSelector as shownProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { useAppSelector } from '@/store/hooks';
import { currentLogin, dispatch, getState } from '@/store/instance';

import type { Target } from './useGuide';

/**
 * Runs what changes pictures or movies. While it isn't certain which there are, it looks at the profile instead:
 * acting on a guess would hit the neighbour, or put a new main picture beside the one that there is.
 */
export function onceKnown(act: () => void): void {
  if (areMediaKnownSelector(getState())) act();
  // On a slow line, asking anew would never come to an end.
  else if (!editProfileFetchRequestingSelector(getState())) dispatch(fetchMyProfileRequested());
}

/** Stands in for the own picture. */
export function useOwnAvatar() {
  const profile = useAppSelector(myProfileSelector);
  const me = useAppSelector(shownProfileSelector);
  return getDefaultAvatarIcon({
    gender: profile?.sex ?? me?.gender,
    age: profile?.age ?? me?.age,
    userId: me?.userId,
  });
}

/** What a picker gives, unless somebody else has signed in meanwhile. */
export function forThisMember<Picked>(take: (picked: Picked) => void) {
  const login = currentLogin();
  return (picked: Picked) => {
    if (currentLogin() === login) take(picked);
  };
}

/** Sends a picture to the place that was chosen before it was picked. */
export const sendPicture = ({ slot }: Target, isRaw?: boolean) =>
  forThisMember(({ mime, data }: PickedImage) => {
    const text = t('editUserProfile.darkIndicatorText.Update');
    dispatch(uploadProfileImage(`data:${mime};base64,${data}`, slot, text, isRaw));
  });
