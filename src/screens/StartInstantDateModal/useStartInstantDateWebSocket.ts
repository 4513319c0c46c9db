import { useEffect } from 'react';

import { Gender } from '@/api/gender';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { uniqueKeySelector } from '@/features/login/selectors';
import {
  addStartInstantDate,
  fetchAssociationUserIdsRequested,
  fetchInstantDatesRequested,
} from '@/features/meetUp/offers/actions';
import { parseInstantDate } from '@/features/meetUp/offers/api';
import { askForMissingWishes, askForOffers } from '@/features/meetUp/offers/askForOffers';
import { onAppStateChange } from '@/platform/appState/appState';
import { useRoom } from '@/realtime/useRoom';
import { useWebSocket } from '@/realtime/useWebSocket';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** Every woman hears the same room. */
const room = '_start_instant_date';

/**
 * Hears of each offer that a man makes, for as long as a woman's tabs are there. What was offered before, and while
 * nobody could hear, comes from the service's list.
 */
export function useStartInstantDateWebSocket(): void {
  const dispatch = useAppDispatch();
  const isWoman = useAppSelector((state) => myProfileSelector(state)?.gender === Gender.Woman);
  const age = useAppSelector((state) => myProfileSelector(state)?.age);
  const uniqueKey = useAppSelector(uniqueKeySelector);

  useEffect(() => {
    if (!isWoman) return undefined;
    askForOffers();
    return onAppStateChange((state) => state === 'active' && askForOffers());
  }, [isWoman]);

  // A like may be an answer to hers: then the two have matched.
  useWebSocket(isWoman ? uniqueKey : undefined, {
    onMessage: ({ newRelation }) => newRelation !== undefined && dispatch(fetchAssociationUserIdsRequested()),
  });

  useRoom(isWoman ? room : undefined, {
    onMessage(message) {
      const offer = parseInstantDate(message);
      if (offer && !(age !== undefined && offer.profile.blacklistAges.includes(age))) {
        dispatch(addStartInstantDate(offer));
        askForMissingWishes();
      }
    },
    onJoined(isAgain) {
      if (isAgain) return askForOffers();
      // The first time, too: what was offered since the list was fetched hasn't reached her. The phone may have begun
      // without a line.
      askForMissingWishes();
      dispatch(fetchInstantDatesRequested());
    },
  });
}
