/*
 * Decides where a tap on a member in a list leads: to their live, to their profile, or to an alert
 * that offers a plan. The viewer's own profile is read from the store at that moment and weighed
 * together with the screen of the list. If the viewer is turned away, the same two facts choose
 * the alert's texts and the billing page. The choice between live and profile comes only after
 * that check.
 */
import { Gender } from '@/api/gender';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';

import type { MemberInList } from './props';

/** From these lists everybody may open members. */
const openLists: readonly (RouteName | undefined)[] = [
  RouteName.SearchResultWomanRecommended,
  RouteName.SearchResultManRecommended,
  RouteName.GenreDetail,
  RouteName.LiveList,
];

/**
 * Tells billing from which list the viewer came. For a list that has no entry here, `openBilling`
 * gets undefined as the origin.
 */
const origins: Partial<Record<RouteName, AccessFrom>> = {
  [RouteName.SearchResultWomanNewUsers]: AccessFrom.UserListNew,
  [RouteName.SearchResultWomanNewestLogin]: AccessFrom.UserListLogin,
  [RouteName.SearchResultManNewestLogin]: AccessFrom.UserListLogin,
  [RouteName.SearchResultManGoldVip]: AccessFrom.UserListGoldvip,
};

/**
 * Partial, since the store may have no profile yet: `openMember` then passes an empty object, and
 * each field reads as undefined.
 */
type Viewer = Partial<MyProfile>;

/**
 * One of the three is enough. `quorelPlusMember` counts for women only, `goldChargingMember` for
 * either gender. With an empty profile just the open lists remain.
 */
const mayOpen = (viewer: Viewer, list: RouteName | undefined): boolean =>
  Boolean(viewer.gender === Gender.Woman && viewer.quorelPlusMember) ||
  Boolean(viewer.goldChargingMember) ||
  openLists.includes(list);

/**
 * Returns the ends of translation keys; `offerPlan` adds the prefix. The order matters: the two
 * lists of men are settled by the screen alone, before the viewer's plan is looked at. On the list
 * of new women a viewer with normal charging gets `paidMemberNewUsers.Header` and
 * `paidMemberNewUsers.Body`; one without it falls through to `noChargingMember`.
 */
function alertTexts(viewer: Viewer, list: RouteName | undefined): { header: string; body: string } {
  const texts = (alert: string, body = 'Body') => ({ header: `${alert}.Header`, body: `${alert}.${body}` });
  if (list === RouteName.SearchResultManNewestLogin) return texts('noChargingWoman', 'LoginTabBody');
  if (list === RouteName.SearchResultManGoldVip) return texts('noChargingWoman', 'GoldVipTabBody');
  if (!viewer.noChargingMember && viewer.normalChargingMember) {
    if (list === RouteName.SearchResultWomanNewUsers) return texts('paidMemberNewUsers');
    if (list === RouteName.SearchResultWomanNewestLogin) return texts('paidMemberNewestLogin');
  }
  return texts('noChargingMember');
}

function offerPlan(viewer: Viewer, list: RouteName | undefined): void {
  const { header, body } = alertTexts(viewer, list);
  // Whoever isn't known to be a man gets the first page, an empty profile included. A man is
  // offered the next step up: gold if he has normal charging, otherwise normal charging.
  const page =
    viewer.gender !== Gender.Man
      ? BillingWebPageDictionary.PurchaseQuorelPlus
      : viewer.normalChargingMember
        ? BillingWebPageDictionary.PurchaseGold
        : BillingWebPageDictionary.PurchaseNormalCharging;
  showAlert(
    t(`mainUserProfile.alerts.${header}`),
    t(`mainUserProfile.alerts.${body}`),
    [
      { text: t('common.Close'), style: 'cancel' },
      { text: t('common.SeeMore'), onPress: () => openBilling(page, list && origins[list]) },
    ],
    { cancelable: false },
  );
}

/** Opens a member from a list, or tells which plan that takes. */
export function openMember(member: MemberInList): void {
  // Asked at the tap: no cell has to follow the member's plan.
  const viewer: Viewer = myProfileSelector(getState()) ?? {};
  // `parentRouteName` and `liveCastUniqueKey` are taken out so that the spread below doesn't carry
  // them into the profile's parameters. `isVip` gets its default here because it is passed on
  // under two names.
  const { parentRouteName, isVip = false, genreId, genreName, liveCastUniqueKey, ...summary } = member;
  if (!mayOpen(viewer, parentRouteName)) return offerPlan(viewer, parentRouteName);
  // Both are needed: a cell of the live list without a key opens the profile instead.
  if (summary.searchResultsReducerKey === 'live' && liveCastUniqueKey) {
    const { userId, name: userName, city, age } = summary;
    return navigateTo(RouteName.Live, { userId, userName, city, age, uniqueKey: liveCastUniqueKey });
  }
  return navigateTo(RouteName.ProfileDetail, {
    ...summary,
    isVip,
    isDisplayVipIcon: isVip,
    transitionSource:
      parentRouteName === RouteName.GenreDetail ? TransitionSource.Genre : TransitionSource.Default,
    genreId,
    genreName,
  });
}
