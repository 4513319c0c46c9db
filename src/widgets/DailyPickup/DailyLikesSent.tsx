import check from '@assets/icons/profile-detail/check.webp';

import { CompletionToast } from '@/components/CompletionToast/CompletionToast';
import { resetDailyLikeRecommendCompletion } from '@/features/dailyPickup/actions';
import { dailyLikeRecommendLikeCompletionSelector } from '@/features/dailyPickup/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Says at home that the day's likes have been sent. */
export function DailyLikesSent() {
  const dispatch = useAppDispatch();
  if (!useAppSelector(dailyLikeRecommendLikeCompletionSelector)) return null;
  return (
    <CompletionToast
      icon={check}
      message={t('dailyLikeRecommend.Completion')}
      verticalCentering
      onCompletion={() => dispatch(resetDailyLikeRecommendCompletion())}
    />
  );
}
