import { use, useState } from 'react';

import { readYellowCardsRequested } from '@/features/chat/actions';
import { openLink } from '@/platform/links/links';
import { universalLinkDomain } from '@/routes/serviceAddress';
import { useAppDispatch } from '@/store/hooks';

import { RoomContext } from './Room';
import { YellowCardPenaltyUserModal } from './YellowCardPenaltyUserModal';

/** Shown once in each visit of a room whose partner has a yellow card that the member hasn't read. */
export function YellowCardWarning() {
  const { partner } = use(RoomContext);
  const dispatch = useAppDispatch();
  const [isClosed, setClosed] = useState(false);
  const close = (isRead: boolean) => {
    if (isRead && partner.userId) dispatch(readYellowCardsRequested(partner.userId));
    setClosed(true);
  };
  return (
    <YellowCardPenaltyUserModal
      visible={Boolean(partner.isYellowcard) && !isClosed}
      onPressCloseButton={close}
      onPressDetailButton={() =>
        void openLink(`${universalLinkDomain}/webpages/yellowcard/`).catch(() => undefined)
      }
    />
  );
}
