import { useEffect } from 'react';

import { Gender } from '@/api/gender';
import { useNews } from '@/components/useNews';
import { superLikePrModalRequested } from '@/features/like/actions';
import type { SuperLikePrModalProfile } from '@/features/like/records';
import { enableSuperLikeModalSelector, superLikePrModalProfilesSelector } from '@/features/like/selectors';
import {
  changeLookAtMeFormVisible,
  changeLookAtMeSummaryFormVisible,
  resetLookAtMe,
} from '@/features/lookAtMe/actions';
import {
  completionSelector,
  isSuperLikingSelector,
  lookAtMeFormPropSelector,
  requestingSelector,
  superLikeSummaryCompletionSelector,
  visibleSelector,
} from '@/features/lookAtMe/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { superLikePromotionHeaderSource } from '@/localization/localizedImages';
import type { RootState } from '@/store/rootReducer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

import { PromotedMember } from './PromotedMember';
import { PromotionModal } from './PromotionModal';
import { useProposed } from './useProposed';

const from = 'super_like_promotion';

const isSuperLikedSelector = (userId: number) => (state: RootState) =>
  Boolean(profileSelector(userId)(state)?.hasOutgoingSuperLike);

const photoOf = (member?: SuperLikePrModalProfile) =>
  member?.mainImage ? { uri: member.mainImage } : undefined;

function Candidate({ member, hasAll }: { member: SuperLikePrModalProfile; hasAll: boolean }) {
  const dispatch = useAppDispatch();
  const { userId, profJob, profAnnualIncome } = member;
  const isDone = useAppSelector(isSuperLikedSelector(userId)) || hasAll;
  const isBusy = useAppSelector(isSuperLikingSelector(userId));
  return (
    <PromotedMember
      member={member}
      imageUrl={member.mainImage}
      detail={[profJob, profAnnualIncome].filter(Boolean).join(' ')}
      action={t(`likeInSummary.buttons.${isDone ? 'SuperLiked' : 'SuperLike'}`)}
      color="lookAtMeRed"
      isDone={isDone}
      isBusy={isBusy}
      onPress={() =>
        dispatch(changeLookAtMeFormVisible(userId, photoOf(member), Gender.Man, undefined, from))
      }
    />
  );
}

/** Shows a woman men to whom she may send a super like for nothing, one by one or with one message for all. */
export function SuperLikePromotionModal() {
  const dispatch = useAppDispatch();
  const isAllowed = useAppSelector(enableSuperLikeModalSelector);
  const { shown, isOpen, close } = useProposed(useAppSelector(superLikePrModalProfilesSelector));
  // The next list doesn't open with the last one's success.
  const hasAll = useNews(useAppSelector(superLikeSummaryCompletionSelector), isAllowed && isOpen);
  const isBusy = useAppSelector(requestingSelector);
  const isEachDone = useAppSelector((state) =>
    shown.every(({ userId }) => isSuperLikedSelector(userId)(state)),
  );
  // Lists announce a super like that has arrived; those sent here are announced here.
  const isOwnNews = useAppSelector(
    (state) =>
      completionSelector(state) && !visibleSelector(state) && lookAtMeFormPropSelector(state)?.from === from,
  );

  useEffect(() => void dispatch(superLikePrModalRequested()), [dispatch]);
  useEffect(() => {
    if (isOwnNews) dispatch(resetLookAtMe());
  }, [isOwnNews, dispatch]);

  const writeToAll = () => {
    const left = shown.filter(({ userId }) => !isSuperLikedSelector(userId)(getState()));
    const ids = left.map(({ userId }) => userId);
    dispatch(changeLookAtMeSummaryFormVisible(ids, photoOf(left[0]), Gender.Man));
  };
  return (
    <PromotionModal
      name={t('promoteSuperLikeModal.Title')}
      isVisible={isAllowed && isOpen && !isEachDone}
      header={superLikePromotionHeaderSource}
      allText={t('promoteSuperLikeModal.Button')}
      isAllDisabled={isEachDone || hasAll}
      isAllBusy={isBusy}
      onAll={writeToAll}
      onClose={() => {
        close();
        dispatch(resetLookAtMe());
      }}
      toast={hasAll ? t('likeInSummary.SuperLikeToastMessage') : undefined}
    >
      {shown.map((member) => (
        <Candidate key={member.userId} member={member} hasAll={hasAll} />
      ))}
    </PromotionModal>
  );
}
