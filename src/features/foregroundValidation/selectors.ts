import { CountryCode } from '@/api/servers';
import { countrySelector } from '@/features/welcome/selectors';
import type { RootState } from '@/store/rootReducer';

const slice = (state: RootState) => state.foregroundValidation;

export const isValidatingSelector = (state: RootState) => slice(state).requesting;
export const loginBonusImageSelector = (state: RootState) => {
  const bonus = slice(state).loginBonus;
  return bonus?.result ? bonus.imageUrl : undefined;
};
export const isForceUpdateSelector = (state: RootState) => slice(state).isForceUpdate;
export const isForcePrivacyPolicySelector = (state: RootState) => slice(state).isForcePrivacyPolicy;
export const forcePrivacyPolicyDateSelector = (state: RootState) => slice(state).forcePrivacyPolicyDate;
export const isForceTermsOfServiceSelector = (state: RootState) => slice(state).isForceTermsOfService;
export const forceTermsOfServiceDateSelector = (state: RootState) => slice(state).forceTermsOfServiceDate;
/** Nobody has answered lately: what stands here may be of another day. */
export const hasValidationFailedSelector = (state: RootState) => slice(state).error !== undefined;
export const unlimitedFreeLikeStatusSelector = (state: RootState) => slice(state).unlimitedFreeLikeStatus;
export const visitorUserListModalDisplaySelector = (state: RootState) =>
  slice(state).visitorUserListModalDisplay;
/** In Indonesia there is no deck that could end the waiting for it. */
export const dailyPickupSelector = (state: RootState) =>
  slice(state).dailyPickup && countrySelector(state)?.country_code !== CountryCode.ID;
export const featureFlagsSelector = (state: RootState) => slice(state).featureFlags;
export const doneDailyLikeRecommendSelector = (state: RootState) =>
  slice(state).doneDailyLikeRecommend ?? false;

export const featureFlagSelector = (name: string) => (state: RootState) =>
  featureFlagsSelector(state)?.find((flag) => flag.name === name)?.enabled ?? false;
/** A member to whom the service shows less of what it sells. */
export const isPearSelector = (state: RootState) => slice(state).isPear ?? false;
