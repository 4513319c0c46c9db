import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { BillingWebPageDictionary, openBilling, type AccessFrom } from '@/routes/billingPages';
import { closeRoute } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';

/** Also from under a profile that lies over the room; nothing once it has gone. */
export const closeLive = (): void => closeRoute(RouteName.Live);

/** A purchase takes the member out of the room first. */
export function leaveFor(page: Parameters<typeof openBilling>[0], accessFrom?: AccessFrom): void {
  closeLive();
  openBilling(page, accessFrom);
}

export const offerCoins = (accessFrom?: AccessFrom): void =>
  showAlert(t('live.alerts.lackCoin.Title'), undefined, [
    { text: t('common.Cancel'), style: 'cancel' },
    { text: t('common.SeeMore'), onPress: () => leaveFor(BillingWebPageDictionary.PurchaseCoin, accessFrom) },
  ]);
