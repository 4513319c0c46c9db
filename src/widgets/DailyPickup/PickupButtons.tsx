import skip from '@assets/icons/profile-detail/skip.webp';

import { CircleButton } from '@/components/CircleButton/CircleButton';
import { LikeButton } from '@/components/LikeButton/LikeButton';
import { skipRequestingSelector } from '@/features/dailyPickup/selectors';
import { requestingSelector as isFreeLikingSelector } from '@/features/freeLike/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

interface PickupButtonsProps {
  onSkip: () => void;
  onLike: () => void;
}

/** The two answers to a member of the day: below the card, and at the foot of the profile. */
export function PickupButtons({ onSkip, onLike }: PickupButtonsProps) {
  const isSkipping = useAppSelector(skipRequestingSelector);
  const isLiking = useAppSelector(isFreeLikingSelector);
  return (
    <>
      <CircleButton
        icon={skip}
        name={t('dailyPickup.Skip')}
        disabled={isLiking}
        loading={isSkipping}
        onPress={onSkip}
      />
      <LikeButton disabled={isSkipping} loading={isLiking} onPress={onLike} />
    </>
  );
}
