import { combineReducers, type Reducer, type UnknownAction } from 'redux';

import { advertisementReducer } from '@/features/advertisement/reducer';
import { ageCertificationReducer } from '@/features/ageCertification/reducer';
import { agreementsReducer } from '@/features/agreements/reducer';
import { billingReducer } from '@/features/billing/reducer';
import { blockReducer } from '@/features/block/reducer';
import { blockListReducer } from '@/features/blockList/reducer';
import { blockPhoneReducer } from '@/features/blockPhone/reducer';
import { blockPhoneListReducer } from '@/features/blockPhoneList/reducer';
import { boostReducer } from '@/features/boost/reducer';
import { bulkMessageReducer } from '@/features/bulkMessage/reducer';
import { changePasswordReducer } from '@/features/changePassword/reducer';
import { changePhoneNumberReducer } from '@/features/changePhoneNumber/reducer';
import { callsReducer } from '@/features/calls/reducer';
import { chatReducer } from '@/features/chat/reducer';
import { codePushReducer } from '@/features/codePush/reducer';
import { dailyPickupReducer } from '@/features/dailyPickup/reducer';
import { dateAreaReducer } from '@/features/dateArea/reducer';
import { deviceInfoReducer } from '@/features/deviceInfo/reducer';
import { directMessageReducer } from '@/features/directMessage/reducer';
import { draftsReducer } from '@/features/drafts/reducer';
import { editBankReducer } from '@/features/editBank/reducer';
import { editIconReducer } from '@/features/editIcon/reducer';
import { editProfileReducer } from '@/features/editProfile/reducer';
import { errorInterceptorReducer } from '@/features/errorInterceptor/reducer';
import { foregroundValidationReducer } from '@/features/foregroundValidation/reducer';
import { forgotPasswordReducer } from '@/features/forgotPassword/reducer';
import { likeReducer } from '@/features/like/reducer';
import { exampleSentenceReducer } from '@/features/exampleSentence/reducer';
import { exchangeOfLikesReducer } from '@/features/exchangeOfLikes/reducer';
import { favoriteReducer } from '@/features/favorite/reducer';
import { favoriteFolderReducer } from '@/features/favoriteFolder/reducer';
import { favoriteListReducer } from '@/features/favoriteList/reducer';
import { firstMatchReducer } from '@/features/firstMatch/reducer';
import { footprintSettingReducer } from '@/features/footprintSetting/reducer';
import { forceLikeReducer } from '@/features/forceLike/reducer';
import { forceRecommendReducer } from '@/features/forceRecommend/reducer';
import { freeLikeReducer } from '@/features/freeLike/reducer';
import { friendInvitationReducer } from '@/features/friendInvitation/reducer';
import { friendInvitesReducer } from '@/features/friendInvites/reducer';
import { fromYouReducer } from '@/features/fromYou/reducer';
import { genreDetailReducer } from '@/features/genreDetail/reducer';
import { genreListReducer } from '@/features/genreList/reducer';
import { giftModalReducer } from '@/features/giftModal/reducer';
import { incomeCertificationReducer } from '@/features/incomeCertification/reducer';
import { liveReducer } from '@/features/live/reducer';
import { liveCashExchangeReducer } from '@/features/liveCashExchange/reducer';
import { liveCastNotifyReducer } from '@/features/liveCastNotify/reducer';
import { liveListReducer } from '@/features/liveList/reducer';
import { liveRankingReducer } from '@/features/liveRanking/reducer';
import { likesReducer } from '@/features/likes/reducer';
import { loginReducer } from '@/features/login/reducer';
import { lookAtMeReducer } from '@/features/lookAtMe/reducer';
import { mainUserProfileReducer } from '@/features/mainUserProfile/reducer';
import { managePointsReducer } from '@/features/managePoints/reducer';
import { meetUpReducer } from '@/features/meetUp/reducer';
import { meetUpPostReducer } from '@/features/meetUpPost/reducer';
import { meetUpSelectedFiltersReducer } from '@/features/meetUpSelectedFilters/reducer';
import { missionListReducer } from '@/features/missionList/reducer';
import { matchedUserFilterSettingReducer } from '@/features/matchedUserFilterSetting/reducer';
import { messagesReducer } from '@/features/messages/reducer';
import { memoReducer } from '@/features/memo/reducer';
import { memoListReducer } from '@/features/memoList/reducer';
import { messageHiddenUsersReducer } from '@/features/messageHiddenUsers/reducer';
import { messageTemplateReducer } from '@/features/messageTemplate/reducer';
import { migrationReducer } from '@/features/migration/reducer';
import { myProfileReducer } from '@/features/myProfile/reducer';
import { netInfoReducer } from '@/features/netInfo/reducer';
import { notificationReducer } from '@/features/notification/reducer';
import { notificationDetailReducer } from '@/features/notificationDetail/reducer';
import { notificationSettingsReducer } from '@/features/notificationSettings/reducer';
import { numberScreenReducer } from '@/features/numberScreen/reducer';
import { pickedUpDataReducer } from '@/features/pickedUpData/reducer';
import { profileDetailReducer } from '@/features/profileDetail/reducer';
import { profileMovieReducer } from '@/features/profileMovie/reducer';
import { profileMoviesReducer } from '@/features/profileMovies/reducer';
import { privateModeSettingReducer } from '@/features/privateModeSetting/reducer';
import { profileRegistrationReducer } from '@/features/profileRegistration/reducer';
import { profileVisibilitySettingReducer } from '@/features/profileVisibilitySetting/reducer';
import { pushNotificationReducer } from '@/features/pushNotification/reducer';
import { signupReducer } from '@/features/register/reducer';
import { researchReducer } from '@/features/research/reducer';
import { reviewReducer } from '@/features/review/reducer';
import { scheduleReducer } from '@/features/schedule/reducer';
import { scheduleListReducer } from '@/features/scheduleList/reducer';
import { schedulePostReducer } from '@/features/schedulePost/reducer';
import { searchFilterReducer } from '@/features/searchFilter/reducer';
import { searchResultReducer } from '@/features/searchResult/reducer';
import { selfCertificationReducer } from '@/features/selfCertification/reducer';
import { settingEmailReducer } from '@/features/settingEmail/reducer';
import { skipReducer } from '@/features/skip/reducer';
import { startLiveNotificationReducer } from '@/features/startLiveNotification/reducer';
import { unlimitedFreeLikeReducer } from '@/features/unlimitedFreeLike/reducer';
import { violationsReducer } from '@/features/violations/reducer';
import { violationSubmissionReducer } from '@/features/violationSubmission/reducer';
import { visitorsReducer } from '@/features/visitors/reducer';
import { welcomeReducer } from '@/features/welcome/reducer';
import { withdrawalReducer } from '@/features/withdrawal/reducer';
import { yellowCardPenaltyUserModalReducer } from '@/features/yellowCardPenaltyUserModal/reducer';
import { ActionType } from '@/workflow/resetStore';

import { REHYDRATE, type RehydrateAction } from './persistence';

/** Every slice of the store; grouped and ordered by the feature area that owns it. */
const slices = combineReducers({
  // The shell
  migration: migrationReducer,
  foregroundValidation: foregroundValidationReducer,
  agreements: agreementsReducer,
  netInfo: netInfoReducer,
  errorInterceptor: errorInterceptorReducer,
  codePush: codePushReducer,
  drafts: draftsReducer,
  // Signing up and in
  login: loginReducer,
  register: signupReducer,
  welcome: welcomeReducer,
  forgotPassword: forgotPasswordReducer,
  changePhoneNumber: changePhoneNumberReducer,
  changePassword: changePasswordReducer,
  settingEmail: settingEmailReducer,
  // The member's own profile
  mainUserProfile: mainUserProfileReducer,
  editProfile: editProfileReducer,
  missionList: missionListReducer,
  friendInvites: friendInvitesReducer,
  friendInvitation: friendInvitationReducer,
  // What members prove
  ageCertification: ageCertificationReducer,
  selfCertification: selfCertificationReducer,
  incomeCertification: incomeCertificationReducer,
  // Completing a new profile
  profileRegistration: profileRegistrationReducer,
  myProfile: myProfileReducer,
  exampleSentence: exampleSentenceReducer,
  // Search
  searchFilter: searchFilterReducer,
  searchResult: searchResultReducer,
  genreList: genreListReducer,
  genreDetail: genreDetailReducer,
  // Other members
  profileDetail: profileDetailReducer,
  pickedUpData: pickedUpDataReducer,
  research: researchReducer,
  profileMovies: profileMoviesReducer,
  profileMovie: profileMovieReducer,
  // Advertisements
  advertisement: advertisementReducer,
  // Likes
  like: likeReducer,
  lookAtMe: lookAtMeReducer,
  directMessage: directMessageReducer,
  freeLike: freeLikeReducer,
  firstMatch: firstMatchReducer,
  likes: likesReducer,
  skip: skipReducer,
  fromYou: fromYouReducer,
  forceLike: forceLikeReducer,
  exchangeOfLikes: exchangeOfLikesReducer,
  editBank: editBankReducer,
  live: liveReducer,
  liveCashExchange: liveCashExchangeReducer,
  liveList: liveListReducer,
  liveRanking: liveRankingReducer,
  liveCastNotify: liveCastNotifyReducer,
  startLiveNotification: startLiveNotificationReducer,
  unlimitedFreeLike: unlimitedFreeLikeReducer,
  // Free likes of the first day and of every day
  forceRecommend: forceRecommendReducer,
  dailyPickup: dailyPickupReducer,
  // Favorites and visitors
  favorite: favoriteReducer,
  favoriteFolder: favoriteFolderReducer,
  favoriteReducer: favoriteListReducer,
  visitors: visitorsReducer,
  // Messages
  messages: messagesReducer,
  chat: chatReducer,
  giftModal: giftModalReducer,
  messageTemplate: messageTemplateReducer,
  yellowCardPenaltyUserModal: yellowCardPenaltyUserModalReducer,
  matchedUserFilterSetting: matchedUserFilterSettingReducer,
  bulkMessage: bulkMessageReducer,
  messageHiddenUsers: messageHiddenUsersReducer,
  memo: memoReducer,
  memoList: memoListReducer,
  // Dates between two members
  schedule: scheduleReducer,
  schedulePost: schedulePostReducer,
  scheduleList: scheduleListReducer,
  review: reviewReducer,
  // Meeting up
  meetUpReducer,
  meetUpPost: meetUpPostReducer,
  meetUpSelectedFilters: meetUpSelectedFiltersReducer,
  dateArea: dateAreaReducer,
  // Points and boost
  billing: billingReducer,
  boost: boostReducer,
  managePoints: managePointsReducer,
  // Notifications and the device
  pushNotification: pushNotificationReducer,
  deviceInfo: deviceInfoReducer,
  // Safety
  block: blockReducer,
  blockList: blockListReducer,
  violations: violationsReducer,
  violationSubmission: violationSubmissionReducer,
  blockPhone: blockPhoneReducer,
  blockPhoneList: blockPhoneListReducer,
  notification: notificationReducer,
  notificationDetail: notificationDetailReducer,
  notificationSettings: notificationSettingsReducer,
  // Calls
  calls: callsReducer,
  // Settings
  footprintSetting: footprintSettingReducer,
  numberScreen: numberScreenReducer,
  editIcon: editIconReducer,
  privateModeSetting: privateModeSettingReducer,
  profileVisibilitySetting: profileVisibilitySettingReducer,
  withdrawal: withdrawalReducer,
});

export type RootState = ReturnType<typeof slices>;

type Incoming = Parameters<typeof slices>[0];

function incomingState(state: RootState | undefined, action: UnknownAction): Incoming {
  if (action.type === ActionType.ResetStore) {
    // Nothing of the member stays but the device's own push token.
    return { pushNotification: { deviceToken: state?.pushNotification.deviceToken } } as Incoming;
  }
  if (action.type === REHYDRATE) return { ...state, ...(action as RehydrateAction).payload } as Incoming;
  return state;
}

export const rootReducer: Reducer<RootState, UnknownAction> = (state, action) =>
  slices(incomingState(state, action), action);
