import { useState } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { mainPhotoOf } from '@/features/profileDetail/photos';
import type { ProfileDetailParams } from '@/routes/params';

import type { RawMedium } from './RawMediaWarning';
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
  const [chosen, setChosen] = useState<ImageSourcePropType>();
  /** The raw photo or movie that is asked for. */
  const [warning, setWarning] = useState<RawMedium>();
  const source = chosen ?? firstPhoto(member, params);
  const cycle = cycleOf(strip);
  const index = Math.max(
    cycle.findIndex(({ imageUrl }) => fileOf(imageUrl) === fileOf(source)),
    0,
  );
  return {
    source,
    warning,
    count: cycle.length,
    index,
    isShown: ({ imageUrl }: StripItem) => fileOf(imageUrl) === fileOf(source),
    show(imageUrl: ImageSourcePropType, raw?: RawMedium) {
      setChosen(imageUrl);
      setWarning(raw);
    },
    step(by: 1 | -1) {
      const next = cycle[(index + by + cycle.length) % cycle.length];
      if (next && !warning) setChosen(next.imageUrl);
    },
    uncover: () => setWarning(undefined),
  };
}
