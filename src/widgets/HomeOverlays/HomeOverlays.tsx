import { OneAtATime } from '@/components/Overlay/OneAtATime';
import { showSelector } from '@/features/friendInvitation/selectors';
import { useAppSelector } from '@/store/hooks';
import { FeverTimeModal } from '@/widgets/FreeLikeTime/FeverTimeModal';
import { FriendInvitation } from '@/widgets/FriendInvitation/FriendInvitation';
import { IDFAModal } from '@/widgets/IDFAModal/IDFAModal';
import { ProfileRegistrationEntry } from '@/widgets/ProfileRegistrationEntry/ProfileRegistrationEntry';
import { StartUpModal } from '@/widgets/StartUpModal/StartUpModal';

/** What awaits members at home, one after another. Stands once, in the tab that comes first. */
export const HomeOverlays = () => (
  <OneAtATime>
    <StartUpModal />
    <IDFAModal />
    <FriendInvitation visible={useAppSelector(showSelector)} />
    <ProfileRegistrationEntry />
    <FeverTimeModal />
  </OneAtATime>
);
