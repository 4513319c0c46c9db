import { useEffect } from 'react';

import header from '@assets/images/likes/like_promotion_modal_header.webp';

import { useNews } from '@/components/useNews';
import { visitorUserListModalDisplaySelector } from '@/features/foregroundValidation/selectors';
import { likeInSummaryRequested, likePrModalRequested, likeRequested } from '@/features/like/actions';
import { LikeInSummaryFromWhere } from '@/features/like/fromWhere';
import type { LikePrModalProfile } from '@/features/like/records';
import {
  isLikingInSummarySelector,
  isLikingSelector,
  likeInSummarySuccessSelector,
  likePrModalProfilesSelector,
} from '@/features/like/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import type { RootState } from '@/store/rootReducer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

import { PromotedMember } from './PromotedMember';
import { PromotionModal } from './PromotionModal';
import { useProposed } from './useProposed';

/** Known once the service has taken the like, wherever it was sent from: a refused one can be sent again. */
const isLikedSelector = (userId: number) => (state: RootState) => {
  const { hasOutgoingLike, hasOutgoingSuperLike } = profileSelector(userId)(state) ?? {};
  return Boolean(hasOutgoingLike || hasOutgoingSuperLike);
};

function Visitor({ member }: { member: LikePrModalProfile }) {
  const dispatch = useAppDispatch();
  const { userId, height, profJob, incommingRelation } = member;
  const isLiked = useAppSelector(isLikedSelector(userId));
  const isLiking = useAppSelector(isLikingSelector(userId));
  const step = incommingRelation ? 'Match' : 'Like';
  const done = incommingRelation ? 'Matched' : 'Liked';
  return (
    <PromotedMember
      member={member}
      imageUrl={member.imageUrl}
      detail={[height && `${height}cm`, profJob].filter(Boolean).join('  ')}
      action={t(`likeInSummary.buttons.${isLiked ? done : step}`)}
      color="quorelPink"
      isDone={isLiked}
      isBusy={isLiking}
      onPress={() => dispatch(likeRequested(userId))}
    />
  );
}

/** Shows a woman the men who visited her, to like them one by one or all at once. */
export function LikePromotionModal() {
  const dispatch = useAppDispatch();
  const isAllowed = useAppSelector(visitorUserListModalDisplaySelector);
  const { shown, isOpen, close } = useProposed(useAppSelector(likePrModalProfilesSelector));
  const isLikingAll = useAppSelector(isLikingInSummarySelector);
  const isAllLiked = useAppSelector((state) => shown.every(({ userId }) => isLikedSelector(userId)(state)));
  const isVisible = Boolean(isAllowed) && isOpen;
  // The next list doesn't open with the last one's success.
  const hasLikedAll = useNews(useAppSelector(likeInSummarySuccessSelector) !== undefined, isVisible);

  useEffect(() => {
    if (isAllowed) dispatch(likePrModalRequested());
  }, [isAllowed, dispatch]);

  const likeAll = () => {
    const left = shown.map(({ userId }) => userId).filter((userId) => !isLikedSelector(userId)(getState()));
    dispatch(likeInSummaryRequested(left, LikeInSummaryFromWhere.PromotionModal));
  };
  return (
    <PromotionModal
      name={t('promoteLikeModal.Title')}
      isVisible={isVisible}
      header={header}
      allText={t('promoteLikeModal.Button')}
      isAllDisabled={isAllLiked}
      isAllBusy={isLikingAll}
      onAll={likeAll}
      onClose={close}
      toast={hasLikedAll ? t('likeInSummary.ToastMessage') : undefined}
    >
      {shown.map((member) => (
        <Visitor key={member.userId} member={member} />
      ))}
    </PromotionModal>
  );
}
