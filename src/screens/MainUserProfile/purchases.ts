import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import { CountryCode } from '@/api/servers';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { AccessFrom, BillingWebPageDictionary } from '@/routes/billingPages';
import { entryTo, leadsSomewhere, purchase, type Entry } from '@/routes/entryTo';
import { RouteName } from '@/routes/routeName';

import { TestId } from './testId';

interface PurchaseEntry extends Entry {
  /** Its text is "mainUserProfile.<name>"; the plus membership has a logo in its place. */
  name?: string;
  testID?: string;
  /** Nothing is bought there. */
  isFree?: boolean;
}

interface Viewer {
  profile: Pick<MyProfile, 'gender' | 'quorelPlusMember'>;
  country?: CountryCode;
  /** How far her proofs have come; nothing until the service has told. */
  ageStatus?: string | null;
  selfStatus?: string | null;
}

const points: PurchaseEntry = {
  name: 'BuyPoints',
  ...purchase(BillingWebPageDictionary.PurchasePoints, AccessFrom.MypageBuy),
};
const coins: PurchaseEntry = {
  name: 'BuyCoins',
  // The service counts both places where coins are bought as one.
  ...purchase(BillingWebPageDictionary.PurchaseCoin, AccessFrom.MessageGiftModal),
};
const likes: PurchaseEntry = {
  name: 'ExchangeOfLikes',
  testID: TestId.ExchangeOfLikesButton,
  ...entryTo(RouteName.ExchangeOfLikes),
};
const cash: PurchaseEntry = { name: 'ExchangeOfCash', ...entryTo(RouteName.LiveCashExchangeNavigator) };
const plusMembership = purchase(BillingWebPageDictionary.PurchaseQuorelPlus);
const proofOfAge: PurchaseEntry = {
  name: 'AgeConfirmButton',
  isFree: true,
  ...entryTo(RouteName.AgeCertificationNavigator),
};
const proofOfIdentity: PurchaseEntry = {
  name: 'SelfConfirmButton',
  isFree: true,
  ...entryTo(RouteName.SelfCertificationNavigator),
};

const isMissing = (status: string) => status !== ReviewStatus.Accepted && status !== ReviewStatus.Pending;

/** The one thing that a woman can do next: join the plus membership, then prove her age, then who she is. */
function nextStep({ profile, country, ageStatus, selfStatus }: Viewer): PurchaseEntry[] {
  if (!profile.quorelPlusMember && country !== CountryCode.ID) return [plusMembership];
  if (!ageStatus) return [];
  if (isMissing(ageStatus)) return [proofOfAge];
  return selfStatus && isMissing(selfStatus) ? [proofOfIdentity] : [];
}

/** The row of buttons below the balances. */
export function purchasesOf(viewer: Viewer): PurchaseEntry[] {
  const all =
    viewer.profile.gender === Gender.Man
      ? [likes, points, coins]
      : [points, ...(viewer.country === CountryCode.ID ? [] : [cash]), ...nextStep(viewer)];
  return all.filter(leadsSomewhere);
}
