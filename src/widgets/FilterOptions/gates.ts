/*
 * Decides whether a filter is barred to the member, and builds the alert that leads to the remedy.
 * `useGate` applies `gateOf` to the member's own profile from the store; `alertOf` turns the
 * resulting gate into texts and a `leadOn`, which opens either the self-confirmation screens or a
 * billing page. Nothing opens before `leadOn` is called.
 */
import { Gender } from '@/api/gender';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import type { SearchFilterItem } from '@/features/searchFilter/catalogue';
import { alertTitleAndBody } from '@/features/searchFilter/filterTexts';
import { SearchFilterOptionsId as Id } from '@/features/searchFilter/records';
import { t } from '@/localization/translate';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';

/** What a member lacks to use a filter. */
export type Gate = 'gold' | 'selfConfirmation';

type Gated = Pick<SearchFilterItem, 'id' | 'isOnlyForGoldMember' | 'isOnlySelfConfirmed'>;

/**
 * The two gates exclude each other: gold is asked of men alone, self-confirmation of everybody
 * else. An item with both flags thus gives a man without gold 'gold', and never
 * 'selfConfirmation'. Without a profile nothing is barred.
 */
function gateOf(item: Gated, profile: MyProfile | undefined): Gate | undefined {
  if (!profile) return undefined;
  const isMan = profile.gender === Gender.Man;
  // Premium is enough for the free word alone; a man with it still meets the gate at other gold
  // filters.
  const isWordFree = item.id === Id.FreeWriting && profile.premiumChargingMember;
  if (item.isOnlyForGoldMember && isMan && !profile.goldChargingMember && !isWordFree) return 'gold';
  if (item.isOnlySelfConfirmed && !isMan && !profile.selfConfirmedByRawCameraAt) return 'selfConfirmation';
  return undefined;
}

export const useGate = (item: Gated): Gate | undefined =>
  useAppSelector((state) => gateOf(item, myProfileSelector(state)));

/**
 * A filter that isn't listed gives undefined, so `openBilling` is then told no place unless the
 * caller passes `from`.
 */
const accessFrom: Partial<Record<Id, AccessFrom>> = {
  [Id.FreeWriting]: AccessFrom.SearchFreeword,
  [Id.RegisteredWithin3days]: AccessFrom.search3days,
  [Id.LastLogin]: AccessFrom.searchLogin,
};

export interface GateAlert {
  alertHeader: string;
  alertBody: string;
  /** Leads to what the member lacks. */
  leadOn: () => void;
}

/** `from` tells the service where the member wanted to use it, if that isn't the search. */
export function alertOf(
  id: Id,
  gate: Gate,
  profile: MyProfile | undefined,
  from = accessFrom[id],
): GateAlert {
  if (gate === 'selfConfirmation') {
    return {
      alertHeader: t('searchFilter.alerts.selfCertification.Header'),
      alertBody: t('searchFilter.alerts.selfCertification.Body'),
      leadOn: () => navigateTo(RouteName.SelfCertificationNavigator),
    };
  }
  // Whoever pays the normal charge is led to gold; whoever doesn't, or has no profile here, is led
  // to the normal charge, even though the gate says 'gold'.
  const isPaid = profile?.normalChargingMember ?? false;
  const { header, body } = alertTitleAndBody(id, profile?.noChargingMember ?? false, isPaid);
  const { PurchaseGold, PurchaseNormalCharging } = BillingWebPageDictionary;
  return {
    alertHeader: header,
    alertBody: body,
    leadOn: () => openBilling(isPaid ? PurchaseGold : PurchaseNormalCharging, from),
  };
}
