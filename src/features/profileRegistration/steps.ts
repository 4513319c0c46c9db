/** Where a new member stands on the way to a complete profile; the service keeps the number. */
export const Step = {
  PointPresent: 1,
  ProfilePictureRegistration: 2,
  BasicProfileRegistration: 3,
  AboutYouRegistration: 4,
  OtherProfileRegistration: 5,
  SelfIntroductionRegistration: 6,
  Finish: 99,
} as const;
export type Step = (typeof Step)[keyof typeof Step];

/** The first and the last step with a screen of their own. */
export const ProfileRegistrationStartStep = Step.ProfilePictureRegistration;
export const ProfileRegistrationEndStep = Step.SelfIntroductionRegistration;
