import { Gender } from '@/api/gender';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { BillingWebPageDictionary } from '@/routes/billingPages';
import type { WebPage } from '@/routes/webPages';

type Member = Pick<
  MyProfile,
  'gender' | 'quorelPlusMember' | 'goldChargingMember' | 'isVip' | 'noChargingMember'
>;

/** What a member needs before the service hides their profile; the texts stand below "alert". */
interface MissingPlan {
  title: string;
  message: string;
  page: WebPage;
}

/** Nothing for women with the plus membership, and for men with gold or VIP. */
export function missingPlan(member: Member): MissingPlan | undefined {
  if (member.gender === Gender.Woman) {
    if (member.quorelPlusMember) return undefined;
    return {
      title: 'TitleSetVisibility',
      message: 'MessageQuorelPlusNeeded',
      page: BillingWebPageDictionary.PurchaseQuorelPlus,
    };
  }
  if (member.goldChargingMember || member.isVip) return undefined;
  return member.noChargingMember
    ? {
        title: 'TitleGoldMemberExclusive',
        message: 'MessagePaidMembershipNeeded',
        page: BillingWebPageDictionary.PurchaseNormalCharging,
      }
    : {
        title: 'TitleSetVisibility',
        message: 'MessageGoldMembershipNeeded',
        page: BillingWebPageDictionary.PremiumMen,
      };
}
