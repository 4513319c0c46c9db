/**
 * Every screen of the client, once: the navigators, links and `navigateTo` go by this table. A screen's code
 * is loaded when it is first opened.
 */
import { addKnownRoutes } from '@/routes/knownRoutes';
import { RouteName as R } from '@/routes/routeName';
import { Welcome } from '@/screens/Welcome/Welcome';
import { commonNavigatorScreenOption } from '@/widgets/StackHeader/commonNavigatorScreenOption';

import { bothOf, screen, type Entry, type Group } from './lazyScreen';
import { stack } from './stack';

const headerHidden = () => ({ headerShown: false });
/** As over the tabs. */
const withTitleInTheMiddle = () => ({ ...commonNavigatorScreenOption(), headerTitleAlign: 'center' }) as const;
/** Left by its own button only. An iPhone would close it by a swipe down: it is a sheet of the outermost stack. */
const notSwipedAway = () => ({ gestureEnabled: false });
const asModals = () => ({ ...commonNavigatorScreenOption(), presentation: 'modal' }) as const;

/** Drawn all at once, with options of their own in `MainBottomTab.tsx`; which there are depends on the member. */
export const bottomTabs = {
  [R.SearchResultWoman]: screen(() => import('@/screens/SearchResult/WomanResultTab'), 'WomanResultTab', {
    tabs: [R.SearchResultWomanRecommended, R.GenreList, R.SearchResultWomanNewUsers, R.SearchResultWomanNewestLogin],
  }),
  [R.SearchResultMan]: screen(() => import('@/screens/SearchResult/ManResultTab'), 'ManResultTab', {
    tabs: [R.SearchResultManRecommended, R.GenreList, R.SearchResultManNewestLogin, R.SearchResultManGoldVip],
  }),
  [R.BulletinBoard]: screen(() => import('@/screens/MeetUp/MeetUp'), 'MeetUp'),
  [R.Messages]: screen(() => import('@/screens/Messages/Messages'), 'Messages'),
  [R.Likes]: screen(() => import('@/screens/Likes/Likes'), 'Likes'),
  [R.FriendIntroduction]: screen(() => import('@/screens/FriendIntroduction/FriendIntroduction'), 'FriendIntroduction'),
  [R.MainUserProfile]: screen(() => import('@/screens/MainUserProfile/MainUserProfile'), 'MainUserProfile'),
} satisfies Group;

/** Opened over the tabs, with a header. */
export const mainStack: Group = {
  [R.BottomTabNavigator]: screen(() => import('./MainBottomTab'), 'MainBottomTab', { screens: bottomTabs }),

  // Members
  [R.ProfileDetail]: screen(() => import('@/screens/ProfileDetail/ProfileDetail'), 'ProfileDetail'),
  [R.MovieView]: screen(() => import('@/screens/MovieView/MovieView'), 'MovieView'),
  [R.GenreDetail]: screen(() => import('@/screens/GenreDetail/GenreDetail'), 'GenreDetail'),
  [R.FavoriteList]: screen(() => import('@/screens/FavoriteList/FavoriteListContainer'), 'FavoriteListContainer'),
  [R.Visitors]: screen(() => import('@/screens/Visitors/Visitors'), 'Visitors'),

  // Likes
  [R.FromYou]: screen(() => import('@/screens/FromYou/FromYou'), 'FromYou'),
  [R.SkipList]: screen(() => import('@/screens/SkipList/SkipList'), 'SkipList'),
  [R.ForceLikeList]: screen(() => import('@/screens/ForceLikeList/ForceLikeList'), 'ForceLikeList'),
  [R.ExchangeOfLikes]: screen(() => import('@/screens/ExchangeOfLikes/ExchangeOfLikes'), 'ExchangeOfLikes'),

  // Talk
  [R.Chat]: screen(() => import('@/screens/Chat/Chat'), 'Chat'),
  [R.MessageSearchEachUserResult]: screen(() => import('@/screens/MessageSearchEachUserResult/MessageSearchEachUserResult'), 'MessageSearchEachUserResult'),
  [R.SendBulkMessage]: screen(() => import('@/screens/SendBulkMessage/SendBulkMessage'), 'SendBulkMessage'),
  [R.Memo]: screen(() => import('@/screens/Memo/Memo'), 'Memo'),
  [R.MemoList]: screen(() => import('@/screens/MemoList/MemoList'), 'MemoList'),
  [R.MessageHiddenUsers]: screen(() => import('@/screens/MessageHiddenUsers/MessageHiddenUsers'), 'MessageHiddenUsers'),

  // Dates
  [R.MeetUpPost]: screen(() => import('@/screens/MeetUpPost/MeetUpPost'), 'MeetUpPost'),
  [R.InstantDatePost]: screen(() => import('@/screens/InstantDatePost/InstantDatePost'), 'InstantDatePost'),
  [R.ScheduleList]: screen(() => import('@/screens/ScheduleList/ScheduleList'), 'ScheduleList', { tabs: [R.FutureScheduleList, R.PastScheduleList] }),

  // The member's own
  [R.Notification]: screen(() => import('@/screens/Notification/Notification'), 'Notification'),
  [R.NotificationDetail]: screen(() => import('@/screens/NotificationDetail/NotificationDetail'), 'NotificationDetail'),
  [R.MissionList]: screen(() => import('@/screens/MissionList/MissionList'), 'MissionList', { options: 'MissonListOptions' }),
  [R.EditOtherProfile]: screen(() => import('@/screens/EditUserProfile/items/EditOtherProfileView'), 'EditOtherProfileView'),

  // Lives
  [R.LiveRanking]: screen(() => import('@/screens/LiveRanking/LiveRanking'), 'LiveRanking'),
  [R.LiveCastNotificationUserList]: screen(() => import('@/screens/LiveCastNotificationUserList/LiveCastNotificationUserList'), 'LiveCastNotificationUserList'),
  [R.LiveList]: screen(() => import('@/screens/LiveList/LiveList'), 'LiveList'),
  [R.PreLiveExplanation]: screen(() => import('@/screens/PreLiveExplanation/PreLiveExplanation'), 'PreLiveExplanation'),
  [R.Live]: stack(
    {
      [R.LiveBase]: screen(() => import('@/screens/Live/Live'), 'Live'),
      [R.ProfileDetailFromLive]: screen(() => import('@/screens/ProfileDetail/ProfileDetail'), 'ProfileDetail'),
    },
    asModals,
  ),

  // A woman's earnings
  [R.LiveCashExchangeNavigator]: stack(
    {
      [R.LiveCashExchange]: screen(() => import('@/screens/LiveCashExchange/LiveCashExchange'), 'LiveCashExchange'),
      [R.LiveCashExchangeInput]: screen(() => import('@/screens/LiveCashExchange/ExchangeInput'), 'ExchangeInput'),
      [R.LiveCashExchangeConfirm]: screen(() => import('@/screens/LiveCashExchange/ExchangeConfirm'), 'ExchangeConfirm'),
    },
    withTitleInTheMiddle,
  ),
  [R.EditBankNavigator]: stack(
    {
      [R.EditBankList]: screen(() => import('@/screens/LiveCashExchange/bank/BankList'), 'BankList'),
      [R.EditBankBranchList]: screen(() => import('@/screens/LiveCashExchange/bank/BankBranchList'), 'BankBranchList'),
      [R.EditBankAccount]: screen(() => import('@/screens/LiveCashExchange/bank/BankAccountList'), 'BankAccountList'),
      [R.EditBank]: screen(() => import('@/screens/LiveCashExchange/bank/EditBank'), 'EditBank'),
    },
    withTitleInTheMiddle,
  ),

  // Safety
  [R.SafetyCenter]: screen(() => import('@/screens/SafetyCenter/SafetyCenter'), 'SafetyCenter'),
  [R.Violations]: screen(() => import('@/screens/Violations/Violations'), 'Violations'),
  [R.ViolationsMenu]: screen(() => import('@/screens/Violations/ViolationsMenu'), 'ViolationsMenu'),
  [R.ViolationsSubmission]: screen(() => import('@/screens/Violations/ViolationsSubmission'), 'ViolationsSubmission'),
  [R.ViolationsSubmissionSuccess]: screen(() => import('@/screens/Violations/ViolationsSubmissionSuccess'), 'ViolationsSubmissionSuccess'),
  [R.BlockList]: screen(() => import('@/screens/BlockList/BlockList'), 'BlockList'),
  [R.BlockPhone]: screen(() => import('@/screens/BlockPhone/BlockPhone'), 'BlockPhone'),
  [R.BlockPhoneList]: screen(() => import('@/screens/BlockPhone/BlockPhoneList'), 'BlockPhoneList'),

  // Settings
  [R.Settings]: screen(() => import('@/screens/Settings/Settings'), 'Settings'),
  [R.AccessibilitySetting]: screen(() => import('@/screens/AccessibilitySetting/AccessibilitySetting'), 'AccessibilitySetting'),
  [R.FootprintSetting]: screen(() => import('@/screens/FootprintSetting/FootprintSetting'), 'FootprintSetting'),
  [R.EditIcon]: screen(() => import('@/screens/EditIcon/EditIcon'), 'EditIcon'),
  [R.NotificationSettings]: screen(() => import('@/screens/NotificationSettings/NotificationSettings'), 'NotificationSettings'),
  [R.PrivateMode]: screen(() => import('@/screens/PrivateMode/PrivateMode'), 'PrivateMode'),
  [R.ProfileVisibilitySetting]: screen(() => import('@/screens/ProfileVisibilitySetting/ProfileVisibilitySetting'), 'ProfileVisibilitySetting'),
  [R.PasscodeLockSetting]: screen(() => import('@/screens/PasscodeLockSetting/PasscodeLockSetting'), 'PasscodeLockSetting'),
  [R.WithdrawalList]: screen(() => import('@/screens/WithdrawalList/WithdrawalList'), 'WithdrawalList'),
  [R.ChangePassword]: screen(() => import('@/screens/InputPassword/InputPassword'), 'InputPassword'),
  [R.ConfirmPhoneNumber]: screen(() => import('@/screens/ConfirmPhoneNumber/ConfirmPhoneNumber'), 'ConfirmPhoneNumber'),
  [R.InputPhoneNumber]: screen(() => import('@/screens/InputPhoneNumber/InputPhoneNumber'), 'InputPhoneNumber'),
  [R.InputAuthenticationCode]: screen(() => import('@/screens/InputAuthenticationCode/InputAuthenticationCode'), 'InputAuthenticationCode'),
  [R.SettingEmail]: screen(() => import('@/screens/SettingEmail/SettingEmail'), 'SettingEmail'),
};

/** Over everything: the own profile, item by item. */
const profileEditing = stack(
  {
    [R.EditProfileHomeStackNavigator]: stack(
      {
        [R.EditUserProfile]: screen(() => import('@/screens/EditUserProfile/EditUserProfile'), 'EditUserProfile'),
        [R.SubImageDisplaySetting]: screen(() => import('@/screens/EditUserProfile/media/DisplaySettings'), 'DisplaySettings'),
      },
      asModals,
    ),
    [R.EditTweet]: screen(() => import('@/screens/EditUserProfile/texts/EditTweet'), 'EditTweet'),
    [R.EditIntroduction]: screen(() => import('@/screens/EditUserProfile/texts/EditIntroduction'), 'EditIntroduction'),
    [R.EditBasicProfile]: stack(
      {
        [R.EditBasicProfileHome]: screen(() => import('@/screens/EditUserProfile/items/EditBasicProfileView'), 'EditBasicProfileView'),
        [R.EditNickname]: screen(() => import('@/screens/EditUserProfile/texts/EditNickname'), 'EditNickname'),
        [R.EditAge]: screen(() => import('@/screens/EditUserProfile/EditAge'), 'EditAge'),
      },
      commonNavigatorScreenOption,
    ),
    [R.EditOtherProfile]: stack(
      {
        [R.EditOtherProfileHome]: screen(() => import('@/screens/EditUserProfile/items/EditOtherProfileView'), 'EditOtherProfileView'),
        [R.EditDream]: screen(() => import('@/screens/EditUserProfile/texts/EditDream'), 'EditDream'),
        [R.EditHobby]: screen(() => import('@/screens/EditUserProfile/texts/EditHobby'), 'EditHobby'),
      },
      commonNavigatorScreenOption,
    ),
    [R.ProfileDetail]: screen(() => import('@/screens/ProfileDetail/ProfileDetail'), 'ProfileDetail'),
    [R.ExampleUserProfileDetail]: screen(() => import('@/screens/ProfileDetail/ProfileDetail'), 'ProfileDetail'),
  },
  commonNavigatorScreenOption,
);

/** The day's deck, and the members on its cards. */
export const pickupStack: Group = {
  [R.DailyPickup]: screen(() => import('@/screens/DailyPickup/DailyPickup'), 'DailyPickup'),
  [R.DailyPickupProfileDetail]: screen(() => import('@/screens/ProfileDetail/ProfileDetail'), 'ProfileDetail'),
};

/** The root stack. Each standing has screens of its own, and only theirs are set up. */
export const standings = {
  signedIn: {
    [R.MainStack]: screen(() => import('./MainStackNavigator'), 'MainStackNavigator', { screens: mainStack }),
    [R.BillingStack]: stack({
      [R.Billing]: screen(() => import('@/screens/Billing/Billing'), 'Billing'),
    }),
    [R.EditUserProfileNavigator]: profileEditing,
    [R.EditAppealTag]: screen(() => import('@/screens/EditAppealTag/EditAppealTag'), 'EditAppealTag'),
    [R.PasscodeLockStack]: stack({ [R.PasscodeLock]: screen(() => import('@/screens/PinScreen/PasscodeNumberPad'), 'PasscodeNumberPad', { options: 'PasscodeOptions' }) }, commonNavigatorScreenOption),
    [R.SearchFilter]: screen(() => import('@/screens/SearchFilter/SearchFilter'), 'SearchFilter'),
    [R.MeetUpSearchFilter]: screen(() => import('@/screens/MeetUpSearchFilter/MeetUpSearchFilter'), 'MeetUpSearchFilter'),
    [R.MessageTemplate]: screen(() => import('@/screens/MessageTemplate/MessageTemplate'), 'MessageTemplate'),
    [R.ScheduleStack]: stack({ [R.Schedule]: screen(() => import('@/screens/Schedule/Schedule'), 'Schedule') }, commonNavigatorScreenOption),

    // Great moments
    [R.Match]: screen(() => import('@/screens/Match/Match'), 'Match'),
    [R.FirstLike]: screen(() => import('@/screens/FirstLike/FirstLike'), 'FirstLike'),

    // Free likes. After a restart they are there before their code is, and no header may lead past them.
    [R.ForceRecommend]: {
      ...stack(
        {
          [R.ForceRecommendTop]: screen(() => import('@/screens/ForceRecommend/ForceRecommend'), 'ForceRecommend'),
          [R.ForceProfileDetail]: screen(() => import('@/screens/ProfileDetail/ProfileDetail'), 'ProfileDetail'),
        },
        headerHidden,
      ),
      options: notSwipedAway,
    },
    [R.DailyPickupNavigator]: {
      ...screen(() => import('./DailyPickupNavigator'), 'DailyPickupNavigator', { screens: pickupStack }),
      options: notSwipedAway,
    },
    [R.DailyLikeRecommendNavigator]: stack(
      {
        [R.DailyLikeRecommend]: screen(() => import('@/screens/DailyLikeRecommend/DailyLikeRecommend'), 'DailyLikeRecommend'),
        [R.DailyLikeRecommendProfileDetail]: screen(() => import('@/screens/ProfileDetail/ProfileDetail'), 'ProfileDetail'),
      },
      headerHidden,
    ),

    // Completing a new profile
    [R.ProfileRegistration]: screen(() => import('@/screens/ProfileRegistration/ProfileRegistration'), 'ProfileRegistration'),
    [R.ExampleSentence]: screen(() => import('@/screens/ExampleSentence/ExampleSentence'), 'ExampleSentence'),
    [R.CustomIconPresent]: screen(() => import('@/screens/CustomIconPresent/CustomIconPresent'), 'CustomIconPresent'),

    // Proofs of age, identity and income
    [R.AgeCertificationNavigator]: stack(
      {
        [R.AgeCertification]: screen(() => import('@/screens/AgeCertification/AgeCertification'), 'AgeCertification'),
        [R.AgeCertificationConfirm]: screen(() => import('@/screens/AgeCertification/AgeCertificationConfirm'), 'AgeCertificationConfirm'),
      },
      commonNavigatorScreenOption,
    ),
    [R.SelfCertificationNavigator]: stack(
      {
        [R.SelfCertificationIntro]: screen(() => import('@/screens/SelfCertification/SelfCertification'), 'SelfCertification'),
        [R.SelfCertificationSelect]: screen(() => import('@/screens/SelfCertification/SelfCertificationSelect'), 'SelfCertificationSelect'),
        [R.SelfCertificationConfirm]: screen(() => import('@/screens/SelfCertification/SelfCertificationConfirm'), 'SelfCertificationConfirm'),
      },
      commonNavigatorScreenOption,
    ),
    [R.SelfCertificationFemaleNavigator]: stack(
      {
        [R.SelfCertificationIntro]: screen(() => import('@/screens/SelfCertification/SelfCertificationFemale'), 'SelfCertificationFemale'),
        [R.SelfCertificationSelect]: screen(() => import('@/screens/SelfCertification/SelfCertificationSelect'), 'SelfCertificationSelect'),
        [R.SelfCertificationConfirm]: screen(() => import('@/screens/SelfCertification/SelfCertificationConfirm'), 'SelfCertificationConfirm'),
      },
      commonNavigatorScreenOption,
    ),
    [R.IncomeCertificationNavigator]: stack(
      {
        [R.IncomeCertification]: screen(() => import('@/screens/IncomeCertification/IncomeCertification'), 'IncomeCertification'),
        [R.IncomeCertificationConfirm]: screen(() => import('@/screens/IncomeCertification/IncomeCertificationConfirm'), 'IncomeCertificationConfirm'),
      },
      commonNavigatorScreenOption,
    ),
  },
  signedOut: {
    [R.Welcome]: screen(async () => ({ Welcome }), 'Welcome'), // Visitors wait for no second file.
    [R.RegistrationStack]: stack(
      {
        [R.Registration]: screen(() => import('@/screens/Registration/Registration'), 'Registration'),
        [R.ResetPhone]: screen(() => import('@/screens/Registration/ResetPhone'), 'ResetPhone'),
      },
      headerHidden,
    ),
    [R.Login]: screen(() => import('@/screens/Login/Login'), 'Login'),
    [R.ForgotPassword]: screen(() => import('@/screens/Login/ForgotPassword'), 'ForgotPassword'),
    [R.ExampleUserListStack]: screen(() => import('@/screens/DummyUserList/DummyUserList'), 'DummyUserList'),
  },
  locked: { [R.PasscodeLock]: screen(() => import('@/screens/PinScreen/PinScreen'), 'PinScreen') },
  banned: {
    [R.ForcedWithdrawal]: screen(() => import('@/screens/ForcedWithdrawal/ForcedWithdrawal'), 'ForcedWithdrawal'),
  },
} satisfies Record<string, Group>;

/** For members of every standing. */
export const forEverybody: Group = {
  [R.WebPageStack]: stack({
    [R.WebPage]: screen(() => import('@/screens/WebPage/WebPage'), 'WebPage'),
    [R.BoostLp]: screen(() => import('@/screens/BoostLp/BoostLp'), 'BoostLp'),
  }),
};

/** Whoever names a stack means the screen that it begins with. */
function wayInto(way: readonly string[], { first, screens }: Entry): readonly string[] {
  const inside = first && screens?.[first];
  return inside ? wayInto([...way, first], inside) : way;
}

function enter(group: Group, parents: readonly string[] = [], loadParents?: Entry['load']): void {
  for (const [name, entry] of Object.entries(group)) {
    const way = [...parents, name];
    const load = () => bothOf(loadParents?.(), entry.load());
    addKnownRoutes([name], () => ({ way: wayInto(way, entry), load }));
    addKnownRoutes(entry.tabs ?? [], (tab) => ({ way: [...way, tab], load }));
    enter(entry.screens ?? {}, way, load);
  }
}
[...Object.values(standings), forEverybody].forEach((group) => enter(group));
