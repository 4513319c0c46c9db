/** Plans, points and coins are sold on the service's own pages, which the screen `Billing` shows. */
import { navigateTo } from './navigateTo';
import { RouteName } from './routeName';
import { page, type WebPage } from './webPages';

/** The paths are as the site spells them, the last blank of one included. */
export const BillingWebPageDictionary = {
  PurchasePoints: page('webPage.PurchasePoints', 'webpages/buy_points'),
  PurchaseNormalCharging: page('webPage.PurchaseNormalCharging', 'webpages/pay'),
  PurchaseGold: page('webPage.PurchaseGold', 'webpages/premium'),
  PayGold: page('webPage.PurchaseGold', 'webpages/pay_gold'),
  PurchaseCoin: page('webPage.PurchaseCoin', 'webpages/buy_coins'),
  PurchaseVip: page('webPage.PurchaseVip', 'webpages/vip_presents_1-n'),
  PurchaseQuorelClub: page('webPage.PurchaseQuorelClub', 'webpages/quorelclub '),
  PurchasePointsLtModal: page('webPage.PurchasePoints', 'webpages/buy_points_lt_modal'),
  PurchaseQuorelPlus: page('webPage.DefaultHeaderTitle', 'webpages/quorel_plus'),
  PremiumMen: page('webPage.PremiumMen', '/webpages/premium_men'),
} as const;

/** Tells the service from where in the client one of its pages was opened. */
export const AccessFrom = {
  MypageStatus: 'mypage_status',
  UserSearch: 'user_search',
  MessageSend: 'message_send',
  MessageBlur: 'message_blur',
  MessageAppointment: 'message_appointment',
  BeforeGold: 'before_gold',
  UserListNew: 'user_list_new',
  UserListLogin: 'user_list_login',
  UserListGoldvip: 'user_list_goldvip',
  MypagePrModal: 'mypage_pr_modal',
  MypageUpperLeft: 'mypage_upper_left',
  LiveMessageSend: 'live_message_send',
  ReviewBlur: 'review_blur',
  MypageBuy: 'mypage_buy',
  MypageHowTo: 'mypage_how_to',
  LiveMypageBuy: 'live_mypage_buy',
  GiftSend: 'gift_send',
  TopBanner: 'topbanner',
  PickupData: 'pickup_data',
  ProfileVideos: 'profile_videos',
  DirectMessages: 'direct_messages',
  SearchFreeword: 'search_freeword',
  search3days: 'search_3days',
  searchLogin: 'search_login',
  MessageReadcheck: 'message_readcheck',
  MessageGiftModal: 'message_gift_modal',
  SearchRawCamera: 'search_raw_camera',
  OpenRawCamera: 'open_raw_camera',
  MessageFilters: 'message_filters',
  BlacklistAges: 'blacklist_ages',
  UserList: 'user_list',
  MessageTopBanner: 'message_topbanner',
  MypageBanners: 'mypage_banners',
  Notifications: 'notifications',
  MessageDetail: 'message_detail',
  ApplovinUserList: 'applovin_user_list',
  ApplovinBulletinBoard: 'applovin_bulletin_board',
  ApplovinIncommingRelation: 'applovin_incomming_relation',
  ApplovinFriendIntroduction: 'applovin_friend_introduction',
  FeedbackStatistics: 'feedback_statistics',
} as const;
/**
 * The union of the values above, not of their keys: `'gift_send'` fits, `'GiftSend'` doesn't. It
 * rests on the `as const` of the object, without which it would widen to `string` and let a
 * misspelt origin through. A new entry in the object joins the type by itself, and the type can
 * share the object's name because the two are looked up separately.
 */
export type AccessFrom = (typeof AccessFrom)[keyof typeof AccessFrom];

/**
 * Goes to the one route `Billing` whatever the page is; the page itself travels as a parameter.
 * Without an origin the key `accessFrom` is left out altogether instead of being set to undefined,
 * so `purchase` can hand on its own optional argument unchecked. For example, `PurchaseCoin` with
 * `AccessFrom.GiftSend` gives that page plus `accessFrom: 'gift_send'`, and `PurchaseCoin` alone
 * gives an object with `billingWebPage` as its single key.
 */
export const openBilling = (billingWebPage: WebPage, accessFrom?: AccessFrom): void =>
  navigateTo(RouteName.Billing, accessFrom ? { billingWebPage, accessFrom } : { billingWebPage });
