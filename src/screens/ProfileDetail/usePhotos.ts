import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { mainPhotoOf } from '@/features/profileDetail/photos';
import type { ProfileDetailParams } from '@/routes/params';

import { cycleOf, uriOf, type StripItem } from './strip';
import type { ViewedMember } from './viewedMember';

/** Lists show smaller versions of the same photos. */
const fileOf = (source: ImageSourcePropType | null | undefined) => uriOf(source)?.split('?', 1)[0];

/** The list's picture, from the first moment on; the same one in full as soon as its address is known. */
function firstPhoto(member: ViewedMember, { imageUrl, userId }: ProfileDetailParams): ImageSourcePropType {
  const main = mainPhotoOf(member)?.imageUrl;
  if (main && (!uriOf(imageUrl) || fileOf(imageUrl) === fileOf(main))) return main;
  return imageUrl ?? getDefaultAvatarIcon({ gender: member.gender, age: member.age, userId });
}

/** Which of a member's photos stands in large, and what lies over it. */
export function usePhotos(member: ViewedMember, strip: readonly StripItem[], params: ProfileDetailParams) {
  const [pressed, setPressed] = useState<StripItem>();
  const chosen = strip.find(({ key }) => key === pressed?.key) ?? pressed;
  const first = firstPhoto(member, params);
  const source = chosen?.imageUrl ?? first;
  // A raw photo or movie stays covered until the service says that it stands open, whatever else is pressed.
  const warning = chosen?.unopened;
  const cycle = cycleOf(strip);
  const index = Math.max(
    cycle.findIndex(({ imageUrl }) => fileOf(imageUrl) === fileOf(source)),
    0,
  );
  return {
    source,
    /** For other places, which cover nothing. */
    free: warning ? first : source,
    warning,
    count: cycle.length,
    index,
    isShown: ({ imageUrl }: StripItem) => fileOf(imageUrl) === fileOf(source),
    show: setPressed,
    step(by: 1 | -1) {
      const next = cycle[(index + by + cycle.length) % cycle.length];
      if (next && !warning) setPressed(next);
    },
  };
}
