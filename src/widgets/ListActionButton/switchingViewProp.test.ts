/*
 * Pins down which text the button offers for a given set of facts, and above all which fact wins
 * when several hold. The rows are plain data for a single parametrised test.
 */
import { RelationType } from '@/features/freeLike/records';

import { switchingViewProp, type ListedMember } from './switchingViewProp';

/**
 * A room alone would offer a message, yet with a free like the text is “Like”, even with the past
 * messages flag set.
 */
const cases: [facts: Partial<ListedMember>, free: RelationType | undefined, left: boolean, text: string][] = [
  [{}, undefined, false, 'Like'],
  [{ likeRate: 2 }, undefined, false, 'Like ×2'],
  [{ outgoingLike: true }, undefined, false, 'Look at me'],
  [{ outgoingLike: true, outgoingSuperLike: true }, undefined, false, '“Look at me” sent'],
  [{ incomingLike: true, outgoingSuperLike: true }, undefined, false, 'Match'],
  [{ incomingLike: true, roomId: 'room' }, undefined, false, 'Send a message'],
  [{ isDeletedUser: true, roomId: 'room' }, undefined, false, 'Remove from favorites'],
  [{ isDeletedUser: true, roomId: 'room' }, undefined, true, 'Past messages'],
  [{ roomId: 'room' }, RelationType.TodayRecommend, true, 'Like'],
  [{ outgoingLike: true }, RelationType.TodayRecommend, false, 'Liked'],
];

test.each(cases)('%j (free like: %s, left: %s) offers "%s"', (facts, free, left, text) => {
  expect(switchingViewProp({ userId: 7, name: 'Aoi', ...facts }, free, left).text).toBe(text);
});
