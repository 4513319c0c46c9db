import { Gender } from '@/api/gender';
import { setIsNeedCheckLackOfPoints } from '@/features/billing/actions';
import { sendDirectMessageRequested } from '@/features/directMessage/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { updateNeedRefreshMatchingList } from '@/features/messages/actions';
import { refreshProfileRequested } from '@/features/profileDetail/actions';
import { t, type TextParams } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { AlertButton } from '@/platform/alert/contract';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { WebPageDictionary } from '@/routes/webPages';
import { dispatch, getState } from '@/store/instance';

import { openChat } from './openChat';
import { stayHere } from './stayHere';

const text = (key: string, values?: TextParams) => t(`profileDetail.directMessageActionSheet.${key}`, values);
const inPayingDialog = (key: string) => t(`commonDialog.promotionPayingMember.${key}`);

/** Members of the VIP plan pay less; the plan takes a paid membership first. */
function showVipPlan({ noChargingMember }: Partial<MyProfile>): void {
  if (!noChargingMember) {
    return openBilling(WebPageDictionary.VipPresents1n, AccessFrom.DirectMessages);
  }
  showAlert(inPayingDialog('Title'), inPayingDialog('Message'), [
    { text: inPayingDialog('Close'), style: 'cancel' },
    {
      text: inPayingDialog('Detail'),
      onPress: () => openBilling(BillingWebPageDictionary.PurchaseNormalCharging, AccessFrom.DirectMessages),
    },
  ]);
}

/** Opens a chat at once, for points: so only after a yes. */
export function askForDirectMessage(userId: number, likeRate = 1, genreId?: number): void {
  stayHere();
  dispatch(refreshProfileRequested(userId));
  const me: Partial<MyProfile> = myProfileSelector(getState()) ?? {};
  const price = { DirectMessagePoint: me.isVip ? 3 : 10, likeRate };
  const isWoman = me.gender === Gender.Woman;
  const messageForMen = me.isVip ? 'MessageForManVip' : 'MessageForMan';
  const planButton: AlertButton = { text: text('CheckVipPlan'), onPress: () => showVipPlan(me) };
  showAlert(
    text('Title'),
    text(isWoman ? 'MessageForWoman' : messageForMen, price),
    [
      {
        text: text('SendDirectMessage'),
        onPress() {
          // Liked back meanwhile: the chat is there, and costs nothing.
          if (openChat(userId)) return;
          dispatch(sendDirectMessageRequested(userId, genreId));
          dispatch(updateNeedRefreshMatchingList());
          dispatch(setIsNeedCheckLackOfPoints('directMessage'));
        },
      },
      ...(isWoman || me.isVip ? [] : [planButton]),
      { text: t('common.Close'), style: 'cancel' },
    ],
    { cancelable: false },
  );
}
