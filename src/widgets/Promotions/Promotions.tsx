import { Gender } from '@/api/gender';
import { OneAtATime } from '@/components/Overlay/OneAtATime';
import { dailyPickupSelector } from '@/features/foregroundValidation/selectors';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { useAppSelector } from '@/store/hooks';

import { LikePromotionModal } from './LikePromotionModal';
import { SuperLikePromotionModal } from './SuperLikePromotionModal';

/** Whom the service proposes to women, over whatever screen is open; the daily pickup goes first. */
export function Promotions() {
  const isWoman = useAppSelector(myProfileGenderSelector) === Gender.Woman;
  const hasPickup = useAppSelector(dailyPickupSelector);
  if (!isWoman || hasPickup) return null;
  return (
    <OneAtATime>
      <LikePromotionModal />
      <SuperLikePromotionModal />
    </OneAtATime>
  );
}
