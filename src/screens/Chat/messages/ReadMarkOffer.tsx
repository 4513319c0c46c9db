/*
 * Draws a badge beside a message and, on a tap, opens an alert whose second button leads to a
 * billing page. The badge follows the store through a subscription, while the tap reads the store
 * once, so texts and destination fit the profile of that moment.
 */
import { use } from 'react';

import badge from '@assets/icons/chat/chat_recommend_gold_member.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import type { HeldMessage } from '@/features/chat/messages';
import { chatMessagesSelector } from '@/features/chat/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

import { styles } from './cellStyles';
import { RoomContext } from '../Room';

/** Tells which plan shows what the partner has read. */
function offerReadMarks(): void {
  // A profile that is not there gives false, and with it the Gold texts. With `noChargingMember`
  // set, the title comes from `commonDialog.promotionPayingMember.Title`, otherwise from
  // `chat.alert.recommendGold.Title`.
  const hasNoPlan = Boolean(myProfileSelector(getState())?.noChargingMember);
  const text = (key: string) =>
    t(`${hasNoPlan ? 'commonDialog.promotionPayingMember' : 'chat.alert.recommendGold'}.${key}`);
  const { PurchaseGold, PurchaseNormalCharging } = BillingWebPageDictionary;
  showAlert(text('Title'), text('Message'), [
    { text: hasNoPlan ? text('Close') : t('common.Close'), style: 'cancel' },
    {
      text: text(hasNoPlan ? 'Detail' : 'SeeMore'),
      onPress: () =>
        openBilling(hasNoPlan ? PurchaseNormalCharging : PurchaseGold, AccessFrom.MessageReadcheck),
    },
  ]);
}

/** Stands beside the room's newest message when it is the member's own and their plan has no read marks. */
export function ReadMarkOffer({ message }: { message: HeldMessage }) {
  const { roomId } = use(RoomContext);
  // Compares by identity, so `message` must be the very object that the store holds first. The
  // result is a boolean: a new message redraws this component only if its answer changes.
  const isOffered = useAppSelector((state) => {
    const me = myProfileSelector(state);
    return !me?.goldChargingMember && !me?.isVip && chatMessagesSelector(roomId)(state)[0] === message;
  });
  if (!isOffered) return null;
  return (
    <Pressable accessibilityLabel={t('chat.SeeReadMark')} hitSlop={6} onPress={offerReadMarks}>
      <Image source={badge} resizeMode="contain" style={styles.offer} />
    </Pressable>
  );
}
