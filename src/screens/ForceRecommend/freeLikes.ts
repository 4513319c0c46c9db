import { Gender } from '@/api/gender';
import type { RecommendedMember } from '@/features/forceRecommend/records';
import {
  minimumNumberOfNeedLikeForFemale,
  minimumNumberOfNeedLikeForMale,
} from '@/features/forceRecommend/thresholds';

/** So many likes at once are enough for the button that likes all. */
const mostAtOnce = 10;
/** With fewer members in all, a further page brings nobody new. */
const fewestForMore = 15;

interface Standing {
  gender?: string | null;
  users: readonly RecommendedMember[];
  likedIds: readonly number[];
  totalCount: number;
  isFetching: boolean;
}

/** What a newcomer has liked, and what that allows. */
export function freeLikesOf({ gender, users, likedIds, totalCount, isFetching }: Standing) {
  const isMan = gender === Gender.Man;
  // After a restart, only the rows remember.
  const liked = new Set([
    ...likedIds,
    ...users.filter(({ outgoingLike }) => outgoingLike).map(({ userId }) => userId),
  ]);
  const unliked = users.map(({ userId }) => userId).filter((userId) => !liked.has(userId));
  const allLikeDisabled = liked.size === mostAtOnce || unliked.length === 0;
  const canFetchMore = totalCount >= fewestForMore && !allLikeDisabled;
  const needed = isMan ? minimumNumberOfNeedLikeForMale : minimumNumberOfNeedLikeForFemale;
  return {
    isMan,
    unliked,
    allLikeDisabled,
    canFetchMore,
    needed,
    // Nobody is kept here for likes that can't be sent.
    canStart: liked.size >= needed || (!isFetching && unliked.length === 0 && !canFetchMore),
  };
}
