/*
 * Sets out one preview of the list button for each relation a listed member can have to the
 * reader. Each starts from the same bare member and adds only the facts that make its case.
 */
import type { Stories } from '@/catalogue/stories';
import { RelationType } from '@/features/freeLike/records';

import { Button } from './Button';
import type { ListedMember } from './switchingViewProp';

const member = { userId: 1, name: 'Aoi' };
/**
 * Returns a function rather than an element, so nothing is rendered until a story is opened. The
 * relation is spread last and wins over the bare member.
 */
const standing = (relation: Partial<ListedMember>) => () => <Button profile={{ ...member, ...relation }} />;

export const stories: Stories = {
  'a stranger': standing({}),
  'a stranger whose like costs three': standing({ likeRate: 3 }),
  'liked me': standing({ incomingLike: true }),
  'liked by me': standing({ outgoingLike: true }),
  'super-liked by me': standing({ outgoingSuperLike: true }),
  matched: standing({ roomId: '1' }),
  'has left': standing({ isDeletedUser: true }),
  'liked for free': () => (
    <Button profile={{ ...member, outgoingLike: true }} freeLikeRelationType={RelationType.ForceRelation} />
  ),
};
