import { ReviewStatus } from '@/api/reviewStatus';
import type { RootState } from '@/store/rootReducer';

import type { BannerImage } from './records';

const noBanners: BannerImage[] = [];

export const myProfileSelector = (state: RootState) => state.mainUserProfile.myProfile;
export const myProfileGenderSelector = (state: RootState) => myProfileSelector(state)?.gender ?? null;
export const mainImageSelector = (state: RootState) =>
  myProfileSelector(state)?.images.find((image) => image.isMain)?.imageUrl;
export const mainImageStatusSelector = (state: RootState) => mainImageSelector(state)?.status;
/** How far the proof of age has come. The profile knows the end of it, before the service is asked. */
export const ageStatusSelector = (state: RootState) =>
  state.ageCertification.latest ??
  (myProfileSelector(state)?.ageConfirmedAt ? ReviewStatus.Accepted : undefined);
export const requestingSelector = (state: RootState) => state.mainUserProfile.requesting;
/** The member may have bought a plan by now: whatever it would give them for nothing can't be sold yet. */
export const isPlanUnsureSelector = (state: RootState): boolean =>
  requestingSelector(state) || state.mainUserProfile.isOutdated === true;
export const succeededSelector = (state: RootState) => state.mainUserProfile.succeeded;
export const unreadNotificationCountSelector = (state: RootState) =>
  state.mainUserProfile.unreadNotificationCount ?? 0;
export const unreadVisitorCountSelector = (state: RootState) => state.mainUserProfile.unreadVisitorCount ?? 0;
export const bannerSelector = (state: RootState) => state.mainUserProfile.banners ?? noBanners;
export const isAlreadyLikedSelector = (state: RootState) => state.mainUserProfile.isAlreadyLiked;
export const visibleGoldMemberPrModalSelector = (state: RootState) =>
  state.mainUserProfile.visibleGoldMemberPrModal;
export const personalInfoSelector = (state: RootState) => state.login.personalInfo;
