/** What the service has switched on for all members; their clients ask at each start. */
export interface Switches {
  forceVersionUp: boolean;
  forcePrivacyPolicy: boolean;
  forceTermsOfService: boolean;
  loginBonus: boolean;
  unlimitedFreeLikes: boolean;
  /** The day's deck opens by itself. */
  dailyPickup: boolean;
  /** The day's free likes wait. */
  dailyLikes: boolean;
  /** Members who are here for longer have missions, too. */
  missions: boolean;
  /** There is somebody to recommend to whoever has just signed up. */
  recommendations: boolean;
  /** Women are shown whom they could like, or super-like. */
  visitorModal: boolean;
  superLikeModal: boolean;
  pear: boolean;
  advertisements: boolean;
  featureFlags: { name: string; enabled: boolean }[];
}

export const usualSwitches = (): Switches => ({
  forceVersionUp: false,
  forcePrivacyPolicy: false,
  forceTermsOfService: false,
  loginBonus: false,
  unlimitedFreeLikes: false,
  dailyPickup: false,
  dailyLikes: false,
  missions: false,
  recommendations: true,
  visitorModal: false,
  superLikeModal: false,
  pear: false,
  advertisements: false,
  featureFlags: [],
});
