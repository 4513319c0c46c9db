import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { OneAtATime } from '@/components/Overlay/OneAtATime';
import { useNews } from '@/components/useNews';
import { wait } from '@/components/wait';
import { isAlreadyLikedSelector } from '@/features/mainUserProfile/selectors';
import { device } from '@/platform/device/device';
import { permissions } from '@/platform/permissions/permissions';
import { useAppSelector } from '@/store/hooks';

import { PromoteNotificationModal } from './PromoteNotificationModal';

/** The heart on the photo is seen first. */
const heartMs = 900;

/** Whoever has sent their first like awaits an answer: an iPhone that was never asked for notifications is asked now. */
export function FirstLikePrompt({ isActive }: { isActive: boolean }) {
  const hasLiked = useNews(useAppSelector(isAlreadyLikedSelector), isActive);
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    if (!hasLiked || device.os !== 'ios') return;
    Promise.all([permissions.check('notifications'), wait(heartMs)]).then(
      ([status]) => setOpen(status === 'denied'),
      () => undefined,
    );
  }, [hasLiked]);
  // Whoever has gone on meanwhile may be in the middle of a sentence, and is asked after the way back.
  const isInFront = useIsFocused();
  const close = () => setOpen(false);
  return (
    <OneAtATime>
      <PromoteNotificationModal
        visible={isOpen && isInFront}
        onPressLaterButton={close}
        onPressOkButton={close}
      />
    </OneAtATime>
  );
}
