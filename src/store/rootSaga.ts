import { spawn, take } from 'typed-redux-saga';
import type { Action } from 'redux';

import { PrivacyPolicyAgreementSaga } from '@/features/agreements/saga';
import { AdvertisementSaga } from '@/features/advertisement/saga';
import {
  RequestSaga as AgeCertificationStatusSaga,
  UploadSaga as AgeCertificationUploadSaga,
} from '@/features/ageCertification/saga';
import { AdjustSaga } from '@/features/adjust/saga';
import { BillingSaga } from '@/features/billing/saga';
import { BlockSaga } from '@/features/block/saga';
import { BlockListSaga } from '@/features/blockList/saga';
import { PostBlockPhoneSaga } from '@/features/blockPhone/saga';
import { BlockPhoneListSaga } from '@/features/blockPhoneList/saga';
import { BoostSaga } from '@/features/boost/saga';
import { BulkMessageSaga } from '@/features/bulkMessage/saga';
import { ChangePasswordSaga } from '@/features/changePassword/saga';
import { ChangePhoneNumberSaga } from '@/features/changePhoneNumber/saga';
import { CallsSaga } from '@/features/calls/saga';
import { chatSaga } from '@/features/chat/saga';
import { dailyPickupSaga } from '@/features/dailyPickup/saga';
import { DateAreaSaga } from '@/features/dateArea/saga';
import { DeviceInfoSaga } from '@/features/deviceInfo/saga';
import { DirectMessageSaga } from '@/features/directMessage/saga';
import { EditBankSaga } from '@/features/editBank/saga';
import { EditIconSaga } from '@/features/editIcon/saga';
import { EditProfileSaga } from '@/features/editProfile/saga';
import { ErrorInterceptorSaga } from '@/features/errorInterceptor/saga';
import { ExchangeOfLikesSaga } from '@/features/exchangeOfLikes/saga';
import { ExampleSentenceSaga } from '@/features/exampleSentence/saga';
import { FavoriteSaga } from '@/features/favorite/saga';
import { FavoriteFolderSaga } from '@/features/favoriteFolder/saga';
import { FavoriteListSaga } from '@/features/favoriteList/saga';
import { FootprintSettingSaga } from '@/features/footprintSetting/saga';
import { ForceLikeSaga } from '@/features/forceLike/saga';
import { ForegroundValidationSaga } from '@/features/foregroundValidation/saga';
import { ForgotPasswordSaga } from '@/features/forgotPassword/saga';
import { ForceRecommendSaga } from '@/features/forceRecommend/saga';
import { FreeLikeSaga } from '@/features/freeLike/saga';
import { LikeSaga } from '@/features/like/saga';
import { FriendInvitationSaga } from '@/features/friendInvitation/saga';
import { FriendInvitesSaga } from '@/features/friendInvites/saga';
import { FromYouSaga } from '@/features/fromYou/saga';
import { GenreDetailSaga } from '@/features/genreDetail/saga';
import { GenreListSaga } from '@/features/genreList/saga';
import { GiftModalSaga } from '@/features/giftModal/saga';
import {
  RequestSaga as IncomeCertificationStatusSaga,
  UploadSaga as IncomeCertificationUploadSaga,
} from '@/features/incomeCertification/saga';
import { KarteSaga } from '@/features/karte/saga';
import { LikesSaga } from '@/features/likes/saga';
import { LiveSaga } from '@/features/live/saga';
import { LiveCashExchangeSaga } from '@/features/liveCashExchange/saga';
import { LiveCastsNofitySaga } from '@/features/liveCastNotify/saga';
import { LiveListSaga } from '@/features/liveList/saga';
import { LiveCastsRankingsSaga } from '@/features/liveRanking/saga';
import { LoginSaga } from '@/features/login/saga';
import { LookAtMeSaga } from '@/features/lookAtMe/saga';
import { ManagePointsSaga } from '@/features/managePoints/saga';
import { MeetUpSaga } from '@/features/meetUp/saga';
import { MeetUpPostSaga } from '@/features/meetUpPost/saga';
import { MigrationSaga } from '@/features/migration/saga';
import { MissionListSaga } from '@/features/missionList/saga';
import { MyPageSaga } from '@/features/mainUserProfile/saga';
import { MyProfileSage } from '@/features/myProfile/saga';
import { SearchFilterSaga as MatchedUserFilterSaga } from '@/features/matchedUserFilterSetting/saga';
import { messagesSaga } from '@/features/messages/saga';
import { MemoSaga } from '@/features/memo/saga';
import { MemoListSaga } from '@/features/memoList/saga';
import { MessageHiddenUsersSaga } from '@/features/messageHiddenUsers/saga';
import { MessageTemplateSaga } from '@/features/messageTemplate/saga';
import { NetInfoSaga } from '@/features/netInfo/saga';
import { NotificationsSaga } from '@/features/notification/saga';
import { NotificationDetailSaga } from '@/features/notificationDetail/saga';
import NotificationSettingsSaga from '@/features/notificationSettings/saga';
import { PickedUpDataSaga } from '@/features/pickedUpData/saga';
import { ChangePrivateModeSettingSaga } from '@/features/privateModeSetting/saga';
import { ProfileDetailSaga } from '@/features/profileDetail/saga';
import { ProfileMovieSaga } from '@/features/profileMovie/saga';
import { ProfileMovieGallerySaga } from '@/features/profileMovies/saga';
import { ProfileRegistrationSaga } from '@/features/profileRegistration/saga';
import { ProfileVisibilitySettingSaga } from '@/features/profileVisibilitySetting/saga';
import { pushNotificationSaga } from '@/features/pushNotification/saga';
import { RegisterSaga } from '@/features/register/saga';
import { ResearchSaga } from '@/features/research/saga';
import { ReviewSaga } from '@/features/review/saga';
import { ScheduleSaga } from '@/features/schedule/saga';
import { ScheduleListSaga } from '@/features/scheduleList/saga';
import { SchedulePostSaga } from '@/features/schedulePost/saga';
import { SearchFilterSaga } from '@/features/searchFilter/saga';
import { UsersFetchSaga } from '@/features/searchResult/saga';
import { ScreenshotMonitoringSaga } from '@/features/screenshotMonitoring/saga';
import { RequestSaga as SelfCertificationSaga } from '@/features/selfCertification/saga';
import { SettingEmailSaga } from '@/features/settingEmail/saga';
import { SkipSaga } from '@/features/skip/saga';
import { StartLiveNotificationSaga } from '@/features/startLiveNotification/saga';
import { UnlimitedFreeLikeSaga } from '@/features/unlimitedFreeLike/saga';
import { UnreadCountsSaga } from '@/features/unreadCounts/saga';
import { ViolationsSaga } from '@/features/violations/saga';
import { ViolationsSubmissionSaga } from '@/features/violationSubmission/saga';
import { VisitorsSaga } from '@/features/visitors/saga';
import { WelcomeSaga } from '@/features/welcome/saga';
import { WithdrawalSaga } from '@/features/withdrawal/saga';
import { crashReports } from '@/platform/crashReports/crashReports';

import { REHYDRATE, type RehydrateAction } from './persistence';

/** Every feature's root workflow; grouped and ordered by the feature area that owns it. */
const features = [
  ErrorInterceptorSaga,
  NetInfoSaga,
  ForegroundValidationSaga,
  PrivacyPolicyAgreementSaga,
  LoginSaga,
  MigrationSaga,
  WelcomeSaga,
  RegisterSaga,
  ForgotPasswordSaga,
  ChangePhoneNumberSaga,
  ChangePasswordSaga,
  SettingEmailSaga,
  MyPageSaga,
  MissionListSaga,
  EditProfileSaga,
  AgeCertificationStatusSaga,
  AgeCertificationUploadSaga,
  SelfCertificationSaga,
  IncomeCertificationStatusSaga,
  IncomeCertificationUploadSaga,
  FriendInvitesSaga,
  LikesSaga,
  SkipSaga,
  FromYouSaga,
  ForceLikeSaga,
  ExchangeOfLikesSaga,
  FavoriteSaga,
  FavoriteFolderSaga,
  FavoriteListSaga,
  VisitorsSaga,
  messagesSaga,
  UnreadCountsSaga,
  chatSaga,
  GiftModalSaga,
  MessageTemplateSaga,
  BulkMessageSaga,
  MatchedUserFilterSaga,
  MessageHiddenUsersSaga,
  MemoSaga,
  MemoListSaga,
  ScheduleSaga,
  SchedulePostSaga,
  ScheduleListSaga,
  ReviewSaga,
  FriendInvitationSaga,
  ProfileRegistrationSaga,
  MyProfileSage,
  ExampleSentenceSaga,
  SearchFilterSaga,
  UsersFetchSaga,
  GenreListSaga,
  GenreDetailSaga,
  ProfileDetailSaga,
  PickedUpDataSaga,
  ResearchSaga,
  ProfileMovieGallerySaga,
  ProfileMovieSaga,
  AdvertisementSaga,
  LikeSaga,
  LookAtMeSaga,
  DirectMessageSaga,
  FreeLikeSaga,
  UnlimitedFreeLikeSaga,
  ForceRecommendSaga,
  dailyPickupSaga,
  MeetUpSaga,
  MeetUpPostSaga,
  DateAreaSaga,
  BillingSaga,
  BoostSaga,
  ManagePointsSaga,
  DeviceInfoSaga,
  pushNotificationSaga,
  NotificationsSaga,
  NotificationDetailSaga,
  NotificationSettingsSaga,
  CallsSaga,
  EditBankSaga,
  LiveSaga,
  LiveCashExchangeSaga,
  LiveListSaga,
  LiveCastsRankingsSaga,
  LiveCastsNofitySaga,
  StartLiveNotificationSaga,
  AdjustSaga,
  KarteSaga,
  BlockSaga,
  BlockListSaga,
  ViolationsSaga,
  ViolationsSubmissionSaga,
  PostBlockPhoneSaga,
  BlockPhoneListSaga,
  ScreenshotMonitoringSaga,
  EditIconSaga,
  FootprintSettingSaga,
  ChangePrivateModeSettingSaga,
  ProfileVisibilitySettingSaga,
  WithdrawalSaga,
];

const isRestored = (action: Action) =>
  action.type === REHYDRATE && (action as RehydrateAction).key === 'root';

/**
 * Starts all features once the stored state, the login among it, is back: whatever asks the service
 * something at start finds its token.
 */
export function* rootSaga() {
  yield* take(isRestored);
  for (const feature of features) {
    // Each stands by itself: one that fails takes no other with it.
    yield* spawn(function* () {
      try {
        yield* feature();
      } catch (error) {
        crashReports.report(error, { workflow: feature.name });
      }
    });
  }
}
