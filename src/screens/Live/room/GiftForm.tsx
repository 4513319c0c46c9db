/*
 * Shows the gift sheet while the store says it is open, and turns a choice into a request to send
 * that gift.
 */
import { changeGiftFormVisible, postCommentRequested } from '@/features/live/actions';
import { giftsSelector, visibleGiftFormSelector } from '@/features/live/selectors';
import { t } from '@/localization/translate';
import { AccessFrom } from '@/routes/billingPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { GiftSheet } from '@/widgets/GiftSheet/GiftSheet';

import { offerCoins } from '../closing';
import { GiftsOnTheirWay } from '../GiftsOnTheirWay';

/**
 * Only opens an alert; the room is left when the member chooses to see more there.
 */
const buyCoins = () => offerCoins(AccessFrom.GiftSend);

/** A viewer picks a gift, and it is sent at once. The service says whether the coins suffice. */
export function GiftForm({ uniqueKey }: { uniqueKey: string }) {
  const dispatch = useAppDispatch();
  const close = () => dispatch(changeGiftFormVisible(false));
  return (
    <GiftSheet
      isVisible={useAppSelector(visibleGiftFormSelector)}
      name={t('chat.Gift')}
      gifts={useAppSelector(giftsSelector)}
      onChoose={(liveCastGiftId) => {
        // The sheet closes without waiting for an answer. Closing goes through the store, since
        // the button that opens the sheet is in another component.
        dispatch(postCommentRequested(uniqueKey, { liveCastGiftId }, buyCoins));
        close();
      }}
      below={<GiftsOnTheirWay />}
      onDismiss={close}
    />
  );
}
