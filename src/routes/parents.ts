import { RouteName as R } from './routeName';

/** The navigators above a route, outermost first. Routes of the root stack itself have none. */
const children: [parents: RouteNames, routes: RouteNames][] = [
  [[R.RegistrationStack], [R.Registration, R.ResetPhone]],
  [[R.WebPageStack], [R.WebPage, R.BoostLp]],
  [[R.BillingStack], [R.Billing]],
  [[R.ScheduleStack], [R.Schedule]],
  [
    [R.MainStack, R.BottomTabNavigator],
    [
      R.SearchResultWoman,
      R.SearchResultMan,
      R.BulletinBoard,
      R.Likes,
      R.Messages,
      R.FriendIntroduction,
      R.MainUserProfile,
    ],
  ],
  [
    [R.MainStack, R.BottomTabNavigator, R.SearchResultWoman],
    [
      R.SearchResultWomanRecommended,
      R.SearchResultWomanNewUsers,
      R.SearchResultWomanNewestLogin,
      R.GenreList,
    ],
  ],
  [
    [R.MainStack, R.BottomTabNavigator, R.SearchResultMan],
    [R.SearchResultManRecommended, R.SearchResultManNewestLogin, R.SearchResultManGoldVip],
  ],
  [
    [R.MainStack],
    [
      R.BottomTabNavigator,
      R.ProfileDetail,
      R.Settings,
      R.ExchangeOfLikes,
      R.Notification,
      R.MovieView,
      R.NotificationDetail,
      R.NotificationSettings,
      R.SettingEmail,
      R.GenreDetail,
      R.FavoriteList,
      R.Visitors,
      R.MeetUpPost,
      R.InstantDatePost,
      R.PrivateMode,
      R.FootprintSetting,
      R.ProfileVisibilitySetting,
      R.PasscodeLockSetting,
      R.FromYou,
      R.Violations,
      R.ViolationsMenu,
      R.ForceLikeList,
      R.SkipList,
      R.ViolationsSubmission,
      R.ViolationsSubmissionSuccess,
      R.Memo,
      R.MemoList,
      R.ScheduleList,
      R.EditIcon,
      R.BlockPhone,
      R.BlockPhoneList,
      R.BlockList,
      R.ChangePassword,
      R.ConfirmPhoneNumber,
      R.InputPhoneNumber,
      R.InputAuthenticationCode,
      R.Chat,
      R.MessageHiddenUsers,
      R.WithdrawalList,
      R.AccessibilitySetting,
      R.MessageSearchEachUserResult,
      R.Live,
      R.LiveList,
      R.PreLiveExplanation,
      R.LiveCashExchangeNavigator,
      R.LiveRanking,
      R.EditBankNavigator,
      R.EditOtherProfile,
      R.LiveCastNotificationUserList,
      R.MissionList,
      R.SafetyCenter,
      R.SendBulkMessage,
    ],
  ],
];

type RouteNames = readonly R[];

const table = new Map<string, RouteNames>(
  children.flatMap(([parents, routes]) => routes.map((route) => [route, parents] as const)),
);

export const parentsOf = (route: string): RouteNames => table.get(route) ?? [];
