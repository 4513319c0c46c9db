/** Which of the own pictures are shown where, and at which address. */
import { ReviewStatus } from '@/api/reviewStatus';

import type { ProfileImage } from './records';

type Pictures = readonly ProfileImage[] | undefined;

/** Of a picture that was turned down, the one that stood there before. */
export function getAcceptedImageUri(picture: ProfileImage | undefined): string | undefined {
  if (!picture) return undefined;
  const { value, wasAccepted } = picture.image;
  return (picture.approvableStatus === ReviewStatus.Rejected && wasAccepted) || value || undefined;
}

/** Of the picture straight from the camera, the latest one unless an accepted one stands. */
export function getRawMediaImageUri(picture: ProfileImage | undefined): string | undefined {
  if (!picture) return undefined;
  const { value, wasAccepted } = picture.image;
  return (picture.approvableStatus === ReviewStatus.Accepted ? wasAccepted : value) || undefined;
}

/** What the service took away no longer counts, though it keeps its place. */
export const isBlanked = (picture: ProfileImage | undefined) =>
  picture?.approvableStatus === ReviewStatus.Blanked;

export const mainPictureOf = (pictures: Pictures) => pictures?.find(({ main }) => main);
export const hasMainPicture = (pictures: Pictures) =>
  Boolean(pictures?.some((picture) => picture.main && !isBlanked(picture)));

/** Those beside the main one: what is under review comes first, the others in their order. */
export function parseSubImages(pictures: Pictures = []): ProfileImage[] {
  const others = pictures.filter(({ main }) => !main);
  const isPending = ({ approvableStatus }: ProfileImage) => approvableStatus === ReviewStatus.Pending;
  return [
    ...others.filter(isPending),
    ...others.filter((picture) => !isPending(picture)).sort((one, other) => one.sortOrder - other.sortOrder),
  ];
}

export const parseSubImage = (pictures: Pictures, sortOrder: number) =>
  pictures?.find((picture) => !picture.main && picture.sortOrder === sortOrder);
