import { z } from 'zod';

import { GeneralProfileRecord } from '@/api/profileRecords';
import { record } from '@/api/record';

export const LoginBonusSchema = record('LoginBonus', () =>
  z.object({ result: z.boolean(), imageUrl: z.object({ uri: z.string() }).nullable() }),
);

export const FeatureFlag = record('FeatureFlag', () => z.object({ enabled: z.boolean(), name: z.string() }));

export const ForegroundValidateSuccessSchema = record('ForegroundValidateSuccess', () =>
  z.object({
    loginBonus: LoginBonusSchema.schema(),
    isForceUpdate: z.boolean(),
    isForcePrivacyPolicy: z.boolean(),
    forcePrivacyPolicyDate: z.string(),
    isForceTermsOfService: z.boolean(),
    forceTermsOfServiceDate: z.string(),
    isPear: z.boolean(),
    unlimitedFreeLikeStatus: z.boolean(),
    newsFlash: z.boolean(),
    visitorUserListModalDisplay: z.boolean(),
    dailyPickup: z.boolean(),
    featureFlags: z.array(FeatureFlag.schema()),
    doneDailyLikeRecommend: z.boolean(),
    userRestrictionType: z.string().nullable(),
  }),
);
export type ForegroundValidateSuccess = z.infer<ReturnType<typeof ForegroundValidateSuccessSchema.schema>>;

export const NewsFlash = record('NewsFlash', () =>
  z.object({ id: z.number(), newsType: z.string(), profile: GeneralProfileRecord.schema() }),
);

export const NewsFlashSuccessSchema = record('NewsFlashSuccess', () =>
  z.object({ result: z.literal(true), message: z.string(), response: z.array(NewsFlash.schema()) }),
);
