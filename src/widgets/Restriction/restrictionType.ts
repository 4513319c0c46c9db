import type { RootState } from '@/store/rootReducer';

/** What the service asks of a member before they may go on. */
export const RestrictionType = {
  ageCertificationRequired: 'ageCertificationRequired',
  selfCertificationRequired: 'selfCertificationRequired',
  Pending: 'pending',
} as const;
export type RestrictionType = (typeof RestrictionType)[keyof typeof RestrictionType];

/** However the service joins the words of a restriction, here they are in camel case. Nothing, if it names none. */
export const toRestrictionType = (told: string | null | undefined): string | undefined =>
  told?.trim().replace(/[-_\s]+(.)?/g, (_, letter: string | undefined) => letter?.toUpperCase() ?? '') ||
  undefined;

export const restrictionTypeSelector = (state: RootState) =>
  toRestrictionType(state.mainUserProfile.myProfile?.userRestrictionType);
