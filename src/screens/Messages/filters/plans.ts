/*
 * Decides whether a member may use a filter and, if not, which plan to offer. isEnabled is a pure
 * check on the item and profile it is given, whereas showPlanAlert reads the profile from the
 * store when called, lets offer pick the texts and page, and opens billing if the member agrees.
 */
import { Gender } from '@/api/gender';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import type { FilterItem } from '@/features/matchedUserFilterSetting/catalogue';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { getState } from '@/store/instance';

/** Whether the member has the plan that a filter takes. */
export function isEnabled({ goldVip, quorelPlus }: FilterItem, me: Partial<MyProfile> = {}): boolean {
  // Women meet the gold demand by gender, as men meet the plus demand below.
  const hasGold = me.gender === Gender.Woman || me.goldChargingMember || me.isVip;
  const hasPlus = me.gender === Gender.Man || me.quorelPlusMember;
  // A filter marked with both plans needs both conditions. For a man without gold or VIP, goldVip
  // gives undefined, which Boolean turns into false.
  return Boolean((!goldVip || hasGold) && (!quorelPlus || hasPlus));
}

/**
 * Gender is asked first, so noChargingMember plays no part for women. An empty profile ends at the
 * last offer.
 */
function offer(me: Partial<MyProfile> = {}) {
  const { PurchaseQuorelPlus, PurchaseNormalCharging, PremiumMen } = BillingWebPageDictionary;
  if (me.gender === Gender.Woman) return ['quorelPlusOnly', PurchaseQuorelPlus] as const;
  if (me.noChargingMember) return ['goldOnlyForFreeUser', PurchaseNormalCharging] as const;
  return ['goldOnlyForPaidUser', PremiumMen] as const;
}

/** Says which plan a filter takes, and leads there. */
export function showPlanAlert(onLeave?: () => void): void {
  const [texts, page] = offer(myProfileSelector(getState()));
  showAlert(t(`messageFilters.alert.${texts}.Title`), t(`messageFilters.alert.${texts}.Message`), [
    { text: t('messageFilters.alert.Close'), style: 'cancel' },
    {
      text: t('messageFilters.alert.SeeDetail'),
      // The caller's cleanup runs before billing opens.
      onPress: () => {
        onLeave?.();
        openBilling(page, AccessFrom.MessageFilters);
      },
    },
  ]);
}
