/*
 * Lets the closing card be looked at as three kinds of member see it. Each story puts its viewer
 * into the store and then opens the card, which picks its offer from there.
 */
import { useState } from 'react';

import { Gender } from '@/api/gender';
import type { Stories } from '@/catalogue/stories';
import { TextButton } from '@/components/TextButton/TextButton';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { t } from '@/localization/translate';
import { useAppDispatch } from '@/store/hooks';

import { CloseOverviewModal } from './CloseOverviewModal';
import { PositionType } from './positions';

/**
 * The partial profile holds just the fields that decide the offer.
 */
const seenBy = (viewer: Partial<MyProfile>) =>
  function Overview() {
    const dispatch = useAppDispatch();
    const [isVisible, setVisible] = useState(false);
    const open = () => {
      // The profile goes in before the card opens, so the card shows this viewer's offer from the
      // start.
      dispatch(fetchMyProfileSuccess(viewer as MyProfile));
      setVisible(true);
    };
    return (
      <>
        <TextButton text={t('common.SeeMore')} onPress={open} />
        <CloseOverviewModal
          visible={isVisible}
          positionType={PositionType.UserList}
          onPressCloseButton={() => setVisible(false)}
        />
      </>
    );
  };

export const stories: Stories = {
  'a man without a plan': seenBy({ gender: Gender.Man, noChargingMember: true }),
  'a man with a plan': seenBy({ gender: Gender.Man }),
  'a woman': seenBy({ gender: Gender.Woman }),
};
