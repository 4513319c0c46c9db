/** The service's catalogues of gifts. */
export const GiftType = {
  /** For chat rooms. */
  Message: 'message',
  UserProfile: 'user_profile',
} as const;
export type GiftType = (typeof GiftType)[keyof typeof GiftType];
