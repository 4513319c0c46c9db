import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { BillingWebPageDictionary, openBilling, type AccessFrom } from '@/routes/billingPages';
import { WebPageDictionary } from '@/routes/webPages';
import { getState } from '@/store/instance';

const text = (key: string) => t(`commonDialog.promotionPayingMember.${key}`);

/**
 * Leads a man to the plan that opens what he asked for: free members learn first that they have to pay,
 * gold members can only rise to VIP.
 */
export function offerPlans(accessFrom: AccessFrom): void {
  const me = myProfileSelector(getState());
  if (me?.noChargingMember) {
    showAlert(text('Title'), text('Message'), [
      { text: text('Close'), style: 'cancel' },
      {
        text: text('Detail'),
        onPress: () => openBilling(BillingWebPageDictionary.PurchaseNormalCharging, accessFrom),
      },
    ]);
  } else if (me?.goldChargingMember) {
    openBilling(WebPageDictionary.VipPresents1n, accessFrom);
  } else {
    openBilling(BillingWebPageDictionary.PremiumMen, accessFrom);
  }
}
