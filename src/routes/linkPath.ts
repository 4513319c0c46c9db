/*
 * Ties routes to the links that open them: a path under the app's own scheme and, for many of
 * them, the matching page of the web site. In linking.ts the deep links become the screen paths
 * that React Navigation compares a link with, and the same text decides which parameters a screen
 * may receive. Computed keys from RouteName let the compiler refuse a route that doesn't exist,
 * while Partial allows routes that have no entry. The const assertion keeps each path as a literal
 * type, and satisfies checks the shape of an entry without widening it.
 */
import { RouteName } from './routeName';

export interface LinkPath {
  /** What follows "quorel://". A segment with ":" is a parameter, one that ends in "?" may be missing. */
  deepLink: string;
  /** The same place on the service's web site, without the leading "/". */
  universalLink?: string;
}

/** The client's vocabulary of links, shared with the service, its pushes and its web site letter for letter. */
export const linkPath = {
  [RouteName.SearchResultWomanRecommended]: {
    deepLink: 'search-list-woman',
    universalLink: 'users/woman_recommended',
  },
  [RouteName.SearchResultWomanNewUsers]: { deepLink: 'open-new-user-list', universalLink: 'users/woman_new' },
  [RouteName.SearchResultWomanNewestLogin]: {
    deepLink: 'open-newest-list',
    universalLink: 'users/woman_new_login',
  },
  [RouteName.SearchResultMan]: { deepLink: 'search-list-man', universalLink: 'users/man' },
  [RouteName.BulletinBoard]: { deepLink: 'bulletin-board', universalLink: 'users/bulletin_boards' },
  [RouteName.GenreList]: { deepLink: 'genre-list', universalLink: 'users/genre_list' },
  [RouteName.Likes]: { deepLink: 'incomming-relation', universalLink: 'users/incomming/relations' },
  [RouteName.Messages]: { deepLink: 'messages', universalLink: 'users/messages/have_messaged' },
  [RouteName.FriendIntroduction]: {
    deepLink: 'friend-introduction',
    universalLink: 'users/friend_sintroduction',
  },
  [RouteName.MainUserProfile]: { deepLink: 'dashboard', universalLink: 'users/me' },
  [RouteName.BlockList]: { deepLink: 'setting-hide-block-user', universalLink: 'users/outcomming/blocks' },
  [RouteName.Chat]: { deepLink: 'chat/:roomId' },
  [RouteName.SearchFilter]: { deepLink: 'user-search-input', universalLink: 'users/search' },
  [RouteName.MeetUpSearchFilter]: { deepLink: 'meetup-filter' },
  [RouteName.ProfileDetail]: { deepLink: 'userprofile/:userId' },
  [RouteName.ExchangeOfLikes]: { deepLink: 'point-exchange', universalLink: 'users/points' },
  [RouteName.Notification]: { deepLink: 'notifications', universalLink: 'users/notices' },
  [RouteName.NotificationDetail]: { deepLink: 'notifications-detail/:id' },
  [RouteName.NotificationSettings]: {
    deepLink: 'setting-notifications',
    universalLink: 'users/configuration/notify_setting',
  },
  [RouteName.SettingEmail]: { deepLink: 'setting-change-email' },
  [RouteName.FavoriteList]: {
    deepLink: 'outgoing-favorite-list',
    universalLink: 'users/outcomming/favorites',
  },
  [RouteName.Visitors]: { deepLink: 'footprint', universalLink: 'users/incomming/foot_prints' },
  [RouteName.MeetUpPost]: { deepLink: 'bulletin-board-post', universalLink: 'users/bulletin_boards/new' },
  [RouteName.InstantDatePost]: { deepLink: 'instant-date-post' },
  [RouteName.PrivateMode]: {
    deepLink: 'setting-private-mode',
    universalLink: 'users/configuration/privatemode_setting',
  },
  [RouteName.ProfileVisibilitySetting]: {
    deepLink: 'setting-profile-visibility',
    universalLink: 'users/configuration/profile_visibility_setting',
  },
  [RouteName.PasscodeLockSetting]: {
    deepLink: 'setting-passcode-lock',
    universalLink: 'users/configuration/passcode_lock_setting',
  },
  [RouteName.FootprintSetting]: {
    deepLink: 'setting-footprint',
    universalLink: 'users/configuration/footprint_setting',
  },
  [RouteName.FromYou]: { deepLink: 'outgoing-relation-list', universalLink: 'users/outcomming/relations' },
  [RouteName.ScheduleList]: { deepLink: 'appointments' },
  [RouteName.MemoList]: { deepLink: 'memolist' },
  [RouteName.MessageTemplate]: {
    deepLink: 'setting-message-template',
    universalLink: 'users/configuration/message_template',
  },
  [RouteName.BlockPhone]: { deepLink: 'setting-block-phones' },
  [RouteName.EditUserProfileNavigator]: {
    deepLink: 'userprofile-edit',
    universalLink: 'users/me/profile/edit',
  },
  [RouteName.AgeCertificationNavigator]: {
    deepLink: 'input-age-certification',
    universalLink: 'users/age_certification/incomplete',
  },
  [RouteName.ForceLikeList]: { deepLink: 'open-recommend-user-list' },
  [RouteName.Billing]: {
    deepLink: 'open-webview-pay/:url/:deeplinkTitle?',
    universalLink: 'webpages/pay_:url',
  },
  [RouteName.WebPage]: { deepLink: 'open-webview/:url/:deeplinkTitle?', universalLink: 'webpages/:url' },
  [RouteName.LiveList]: { deepLink: 'live-list', universalLink: 'live/live_list' },
  [RouteName.PreLiveExplanation]: {
    deepLink: 'prelive-explanation',
    universalLink: 'live/prelive_explanation',
  },
  [RouteName.IncomeCertificationNavigator]: { deepLink: 'open-income-certification' },
  [RouteName.SelfCertificationNavigator]: { deepLink: 'open-self-certification' },
  [RouteName.EditOtherProfile]: { deepLink: 'userprofile-edit-other' },
  [RouteName.BoostLp]: { deepLink: 'boost-lp' },
} as const satisfies Partial<Record<RouteName, LinkPath>>;
