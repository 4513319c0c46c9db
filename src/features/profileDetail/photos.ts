import { ImageRole } from './imageRole';
import type { Image, Profile } from './records';

type Photo = Pick<Image, 'main' | 'imageRole' | 'imageUrl'>;
type Relation = Partial<Pick<Profile, 'hasIncomingLike' | 'roomId'>>;

/** Whether the viewer may see a photo that its owner keeps for these members. */
export function SubImageShowable({ hasIncomingLike, roomId }: Relation, role: string): boolean {
  if (role === ImageRole.ShowPublic) return true;
  if (role === ImageRole.RelationUserOnly) return Boolean(hasIncomingLike || roomId);
  return role === ImageRole.MatchingUserOnly && Boolean(roomId);
}

/** The photo that stands for a member wherever the viewer goes on from the profile. */
export function mainPhotoOf({ images = [], ...relation }: Relation & { images?: readonly Photo[] } = {}) {
  return (
    images.find(({ main }) => main) ?? images.find(({ imageRole }) => SubImageShowable(relation, imageRole))
  );
}
