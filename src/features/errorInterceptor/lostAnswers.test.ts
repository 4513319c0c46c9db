/** What members pay for or can do only once, when the service did it and its answer never came. */
import { uploadRequested } from '@/features/ageCertification/actions';
import { UploadSaga } from '@/features/ageCertification/saga';
import { operateBlockRequested, Operator as Block } from '@/features/block/actions';
import { BlockSaga } from '@/features/block/saga';
import { postBlockPhoneActionRequested } from '@/features/blockPhone/actions';
import { PostBlockPhoneSaga } from '@/features/blockPhone/saga';
import { deleteBlockedPhoneRequested } from '@/features/blockPhoneList/actions';
import { BlockPhoneListSaga } from '@/features/blockPhoneList/saga';
import { boostRequested } from '@/features/boost/actions';
import { BoostSaga } from '@/features/boost/saga';
import { updateCallAllowRequest } from '@/features/calls/actions';
import { CallsSaga } from '@/features/calls/saga';
import { sendBulkMessagesRequested } from '@/features/bulkMessage/actions';
import { BulkMessageSaga } from '@/features/bulkMessage/saga';
import { fetchMyProfileSuccess, uploadProfileImage } from '@/features/editProfile/actions';
import { parseMyProfileResponse } from '@/features/editProfile/api';
import { EditProfileSaga } from '@/features/editProfile/saga';
import { operateFavoriteRequested, Operator as Favorite } from '@/features/favorite/actions';
import { FavoriteSaga } from '@/features/favorite/saga';
import { createFavoriteFolderRequest, removeFavoriteFolderRequest } from '@/features/favoriteFolder/actions';
import { FavoriteFolderSaga } from '@/features/favoriteFolder/saga';
import { updateFootprintSettingRequested } from '@/features/footprintSetting/actions';
import { FootprintSettingSaga } from '@/features/footprintSetting/saga';
import { tagOpenHistoriesRequested } from '@/features/genreDetail/actions';
import { GenreDetailSaga } from '@/features/genreDetail/saga';
import { joinGenreRequested } from '@/features/genreList/actions';
import { GenreListSaga } from '@/features/genreList/saga';
import { updateBegRequested } from '@/features/live/actions';
import { LiveSaga } from '@/features/live/saga';
import { followLiveCastRequest, unfollowLiveCastRequest } from '@/features/liveCastNotify/actions';
import { LiveCastsNofitySaga } from '@/features/liveCastNotify/saga';
import { deleteMemoRequested, saveMemoRequested } from '@/features/memo/actions';
import { MemoSaga } from '@/features/memo/saga';
import { unhideHiddenUserRequest } from '@/features/messageHiddenUsers/actions';
import { MessageHiddenUsersSaga } from '@/features/messageHiddenUsers/saga';
import { hideUserRequested, updatePinnedRequested } from '@/features/messages/actions';
import { messagesSaga } from '@/features/messages/saga';
import { notificationAllReadRequested } from '@/features/notification/actions';
import { NotificationsSaga } from '@/features/notification/saga';
import { postNotificationSettingsRequested } from '@/features/notificationSettings/actions';
import { NotificationSettingsEnum } from '@/features/notificationSettings/records';
import NotificationSettingsSaga from '@/features/notificationSettings/saga';
import { fetchPickedUpDataRequested } from '@/features/pickedUpData/actions';
import { PickedUpDataSaga } from '@/features/pickedUpData/saga';
import { fetchSafetyCheckRequest } from '@/features/profileDetail/actions';
import { SafetyCheckTerm } from '@/features/profileDetail/safetyCheckTerm';
import { ProfileDetailSaga } from '@/features/profileDetail/saga';
import { requestProfileMovieRequested } from '@/features/profileMovie/actions';
import { ProfileMovieSaga } from '@/features/profileMovie/saga';
import { researchUserRequested } from '@/features/research/actions';
import { setBlacklistAgesRequest } from '@/features/profileVisibilitySetting/actions';
import { ProfileVisibilitySettingSaga } from '@/features/profileVisibilitySetting/saga';
import { ResearchSaga } from '@/features/research/saga';
import { showAlert } from '@/platform/alert/alert';
import { dispatch } from '@/store/instance';
import { lost, outcomeOf, overloaded, refused, type Change } from '@/testing/lostAnswer';
import { cast } from '@/testing/liveService';
import { memoRow } from '@/testing/memo';
import { ownPicture, ownProfileReply } from '@/testing/ownProfile';
import { conversation } from '@/testing/talk';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/platform/realTimeEngine/realTimeEngine', () => ({}));
jest.mock('@/features/profileDetail/api', () => ({
  ...jest.requireActual('@/features/profileDetail/api'),
  // What the proof needs of a whole profile.
  parseProfileResponse: ({ data }: { data: object }) => ({ userId: 8, ...data }),
}));
jest.mock('@/features/pickedUpData/api', () => ({
  ...jest.requireActual('@/features/pickedUpData/api'),
  parsePickedUpDataResponse: ({ data }: { data: object }) => data,
}));

const profile = 'GET /v2/users/8/profile';
const genre = (registered: boolean) => ({
  genre: {
    id: 3,
    name: '',
    description: '',
    image: '',
    pickup: false,
    registered,
    sort_order: 1,
    male_member_count: 0,
    female_member_count: 0,
    need_points: 0,
  },
});
const boost = { start_at: '2026-05-01T10:00:00Z', end_at: '2026-05-01T10:30:00Z', relation_count: 0 };

const folders = (...names: string[]) => ({ contents: names.map((name, index) => ({ id: index + 1, name })) });
const notices = (unread_count: number) => ({
  result: true,
  message: '',
  unread_count,
  loaded_page_index: 1,
  badge_count: 0,
  notifications: [],
});
const notify = (isOn: boolean) => ({
  result: true,
  message: null,
  notify: Object.fromEntries(Object.values(NotificationSettingsEnum).map((id) => [id, isOn])),
});
const phones = (...numbers: string[]) => ({
  blocked_phones: numbers.map((phone_number) => ({ phone_number })),
});

const matches = (...ids: number[]) => ({
  result: true,
  loaded_page_count: 20,
  matchs: ids.map((id) => conversation(id)),
});
const hidden = (...ids: number[]) => ({
  profiles: ids.map((id) => ({
    profile: conversation(id).profile,
    room_id: `7+${id}`,
    incomming_block: false,
  })),
});
const memos = (...rows: object[]) => ({ memos: rows });

const cases: Record<string, Change> = {
  'a message to many': {
    saga: BulkMessageSaga,
    action: sendBulkMessagesRequested({ targetUserIds: [8, 9], message: 'Hello' }),
    change: 'POST /v1/users/send_bulk_messages',
    look: 'GET /v1/users/new_matching_list',
    before: matches(7, 8, 9),
    after: matches(7),
    done: 'SendBulkMessagesSucceeded',
  },
  'a hidden conversation': {
    saga: messagesSaga,
    action: hideUserRequested({ targetUserIds: [8] }),
    change: 'POST /v2/users/outcomming/displays',
    look: 'GET /v1/users/outcomming/displays',
    before: hidden(9),
    after: hidden(9, 8),
    done: 'HideUserSucceeded',
  },
  'a conversation that shows again': {
    saga: MessageHiddenUsersSaga,
    action: unhideHiddenUserRequest(8),
    change: 'POST /v1/users/outcomming/displays/delete',
    look: 'GET /v1/users/outcomming/displays',
    before: hidden(9, 8),
    after: hidden(9),
    done: 'UnhideHiddenUserSuccess',
  },
  'a pinned conversation': {
    saga: messagesSaga,
    action: updatePinnedRequested({ roomId: '7+8', enabled: true }),
    change: 'POST /v1/users/matchs/update_pinned',
    look: 'GET /v5/users/matchs',
    before: matches(9),
    after: matches(9, 8),
    done: 'UpdatePinnedSucceeded',
  },
  'a photo of one’s own': {
    saga: EditProfileSaga,
    known: fetchMyProfileSuccess(parseMyProfileResponse({ data: ownProfileReply })),
    action: uploadProfileImage('data:', undefined, '', false, () => dispatch({ type: 'PhotoAdded' })),
    change: 'POST /v1/users/me/profile/images/create',
    look: 'GET /v1/users/me/profile',
    before: ownProfileReply,
    after: { ...ownProfileReply, profile_images: [ownPicture(0)] },
    done: 'PhotoAdded',
  },
  'documents to review': {
    saga: UploadSaga,
    action: uploadRequested('data:', 6),
    change: 'POST /v1/users/age_certification',
    look: 'GET /v1/users/age_certification',
    before: { result: true, age_certified_status: 'rejected' },
    after: { result: true, age_certified_status: 'pending' },
    done: 'UploadAgeCertificationSucceeded',
  },
  'a memo': {
    saga: MemoSaga,
    action: saveMemoRequested({ saveType: 'create', userId: 8, body: 'About 8' }),
    change: 'POST /v2/users/create_memo',
    look: 'GET /v3/users/get_memo',
    before: memos(),
    after: memos(memoRow(8)),
    done: 'SaveMemoSuccess',
  },
  'the end of a memo': {
    saga: MemoSaga,
    action: deleteMemoRequested({ id: 80, userId: 8 }),
    change: 'POST /v1/users/delete_memo',
    look: 'GET /v3/users/get_memo',
    before: memos(memoRow(8)),
    after: memos(),
    done: 'DeleteMemoSuccess',
  },
  'a block': {
    saga: BlockSaga,
    action: operateBlockRequested(Block.Block, 8, 2),
    change: 'POST /v1/users/outcomming/blocks',
    look: profile,
    before: { isBlock: false },
    after: { isBlock: true },
    done: 'OperateBlockSuccess',
  },
  'the end of a block': {
    saga: BlockSaga,
    action: operateBlockRequested(Block.Unblock, 8),
    change: 'POST /v1/users/outcomming/blocks/delete',
    look: profile,
    before: { isBlock: true },
    after: { isBlock: false },
    done: 'OperateBlockSuccess',
  },
  'news of a caster’s lives': {
    saga: LiveCastsNofitySaga,
    action: followLiveCastRequest(8),
    change: 'POST /v1/livecasts/follow',
    look: profile,
    before: { isFollowing: false },
    after: { isFollowing: true },
    done: 'FollowLiveCastSucceeded',
  },
  'no more news of a caster’s lives': {
    saga: LiveCastsNofitySaga,
    action: unfollowLiveCastRequest(8),
    change: 'DELETE /v1/livecasts/unfollow',
    look: profile,
    before: { isFollowing: true },
    after: { isFollowing: false },
    done: 'UnfollowLiveCastSucceeded',
  },
  'a blocked number': {
    saga: PostBlockPhoneSaga,
    action: postBlockPhoneActionRequested({ phoneNumber: '080' }),
    change: 'POST /v1/users/blocked_phones',
    look: 'GET /v1/users/blocked_phones',
    before: phones('090'),
    after: phones('090', '080'),
    done: 'PostBlockPhoneSuccess',
  },
  'the end of a blocked number': {
    saga: BlockPhoneListSaga,
    action: deleteBlockedPhoneRequested('080'),
    change: 'POST /v1/users/blocked_phones/delete',
    look: 'GET /v1/users/blocked_phones',
    before: phones('090', '080'),
    after: phones(),
    done: 'DeleteBlockedPhoneSuccess',
  },
  'a notification': {
    saga: NotificationSettingsSaga,
    action: postNotificationSettingsRequested(false, 'sms_notify'),
    change: 'POST /v1/users/notify/update',
    look: 'GET /v1/users/notify',
    before: notify(true),
    after: notify(false),
    done: 'PostNotificationSettingsSuccess',
  },
  'the calls that come through': {
    saga: CallsSaga,
    action: updateCallAllowRequest({ videoCallAllow: false }),
    change: 'POST /v1/users/update_call_allow',
    look: 'GET /v1/users/me/profile',
    before: { ...ownProfileReply, video_call_allow: true },
    after: { ...ownProfileReply, video_call_allow: false },
    done: 'UpdateCallAllowSucceeded',
  },
  'a favorite': {
    saga: FavoriteSaga,
    action: operateFavoriteRequested(Favorite.Add, 8, 1),
    change: 'POST /v1/users/outcomming/favorites/create',
    look: profile,
    before: { isFavorite: false },
    after: { isFavorite: true },
    done: 'OperateFavoriteSuccess',
  },
  'a folder': {
    saga: FavoriteFolderSaga,
    action: createFavoriteFolderRequest('Climbers'),
    change: 'POST /v1/users/favorite_folders/create',
    look: 'GET /v1/users/favorite_folders',
    before: folders('All'),
    after: folders('All', 'Climbers'),
    done: 'CreateFavoriteFolderSuccess',
  },
  'the end of a folder': {
    saga: FavoriteFolderSaga,
    action: removeFavoriteFolderRequest(2),
    change: 'POST /v1/users/favorite_folders/delete',
    look: 'GET /v1/users/favorite_folders',
    before: folders('All', 'Climbers'),
    after: folders('All'),
    done: 'RemoveFavoriteFolderSuccess',
  },
  'the mark on all notices': {
    saga: NotificationsSaga,
    action: notificationAllReadRequested(),
    change: 'POST /v1/users/notifications/read_all',
    look: 'GET /v1/users/notifications',
    before: notices(2),
    after: notices(0),
    done: 'NotificationAllReadSuccess',
  },
  'the choice of leaving footprints': {
    saga: FootprintSettingSaga,
    action: updateFootprintSettingRequested(false),
    change: 'POST /v1/users/update_visitor_log',
    look: 'GET /v1/users/visitor_log',
    before: { result: true, visitor_log: true },
    after: { result: true, visitor_log: false },
    done: 'UpdateFootprintSettingSucceeded',
  },
  'that no age is hidden from any more': {
    saga: ProfileVisibilitySettingSaga,
    action: setBlacklistAgesRequest([]),
    change: 'POST /v1/users/blacklist_ages',
    look: 'GET /v1/users/blacklist_ages',
    before: { result: true, blacklist_ages: [{ age: 40 }] },
    after: { result: true, blacklist_ages: [] },
    done: 'SetBlacklistAgesSucceeded',
  },
  'a movie': {
    saga: ProfileMovieSaga,
    action: requestProfileMovieRequested('profile', 5, 8, true),
    change: 'GET /v1/profile_movies/5',
    look: profile,
    before: {
      movies: [
        { id: 5, viewable: false },
        { id: 6, viewable: true },
      ],
    },
    after: { movies: [{ id: 5, viewable: true }] },
    done: 'RequestProfileMovieSucceeded',
  },
  'a locked tag of a member’s': {
    saga: GenreDetailSaga,
    action: tagOpenHistoriesRequested(8, 3),
    change: 'POST /v1/users/tag_open_histories',
    look: profile,
    before: {
      genre: [
        { id: 3, opened: false },
        { id: 4, opened: true },
      ],
    },
    after: { genre: [{ id: 3, opened: true }] },
    done: 'TagOpenHistoriesSucceeded',
  },
  'a tag to show': {
    saga: GenreListSaga,
    action: joinGenreRequested(3),
    change: 'POST /v1/users/genre',
    look: 'GET /v1/users/genres',
    before: { pick_up_genre: [], genre: [genre(false)] },
    after: { pick_up_genre: [], genre: [genre(true)] },
    done: 'JoinGenreSucceeded',
  },
  'a new wish in her live': {
    saga: LiveSaga,
    action: updateBegRequested('mine', undefined, 4),
    change: 'PATCH /v1/livecasts/mine/begs',
    look: 'GET /v1/livecasts',
    before: { livecasts: [cast('mine')] },
    after: { livecasts: [{ ...cast('mine'), beg: { id: 2, content: 'A rose', livecast_gift_id: 4 } }] },
    done: 'UpdateLiveBegSucceeded',
  },
  'a boost': {
    saga: BoostSaga,
    action: boostRequested('super'),
    change: 'POST /v2/users/boosts',
    look: 'GET /v2/users/boosts/status',
    before: { user_impression_boosts: [] },
    after: { user_impression_boosts: [boost] },
    done: 'BoostSuccess',
  },
  'the free research': {
    saga: ResearchSaga,
    action: researchUserRequested(8, true),
    change: 'POST /v1/users/research',
    look: profile,
    before: { isResearchFree: true },
    after: { isResearchFree: false },
    done: 'ResearchUserSuccess',
  },
  'a safety check': {
    saga: ProfileDetailSaga,
    action: fetchSafetyCheckRequest(8, SafetyCheckTerm.SafetyCheckOneMonth),
    change: 'PUT /v1/users/safety_check_infos',
    look: profile,
    before: { safetyCheckReason: null },
    after: { safetyCheckReason: 'safety_check_one_month' },
    done: 'FetchSafetyCheckSuccess',
    isRepeated: true,
  },
  'the insights': {
    saga: PickedUpDataSaga,
    action: fetchPickedUpDataRequested(8),
    change: 'POST /v3/users/scouters',
    look: profile,
    before: { pickedUpdataForFree: false },
    after: { pickedUpdataForFree: true },
    done: 'FetchPickedUpDataSuccess',
    isRepeated: true,
  },
};

beforeEach(() => jest.mocked(showAlert).mockClear());

/** Afterwards the balance is looked at. */
const paid = [
  'a movie',
  'a locked tag of a member’s',
  'a boost',
  'the free research',
  'a safety check',
  'the insights',
];

describe.each(Object.entries(cases))('%s', (name, one) => {
  it.each([
    ['without an answer', lost],
    ['though an overloaded one answered', overloaded],
  ])('is there when the service did it, %s', async (_, answer) => {
    const { texts, calls, types } = await outcomeOf(one, one.after, answer);
    expect(types).toEqual(expect.arrayContaining([one.done]));
    expect(types.includes('FetchMyProfileRequested')).toBe(paid.includes(name));
    expect(calls).toBe(one.isRepeated ? 2 : 1);
    expect(texts).not.toContainEqual(expect.stringMatching(/again/));
  });

  it('can be asked for again when it didn’t', async () => {
    const { texts, calls, types } = await outcomeOf(one, one.before);
    expect(types).not.toContain(one.done);
    expect(calls).toBe(1);
    expect(texts).toHaveLength(1);
  });

  it('may have worked when nobody can tell', async () => {
    const { texts, calls, types } = await outcomeOf(one);
    expect(types).not.toContain(one.done);
    expect(calls).toBe(1);
    expect(texts).toEqual([expect.stringMatching(/can['’]t tell yet/)]);
  });
});

/** What may be asked for any number of times is never refused for that. */
const repeatable = [
  'a hidden conversation',
  'a conversation that shows again',
  'a pinned conversation',
  'a notification',
  'the calls that come through',
  'a new wish in her live',
  'a message to many',
  'a photo of one’s own',
  'the mark on all notices',
  'the choice of leaving footprints',
  'the free research',
  'that no age is hidden from any more',
];
const once = Object.entries(cases).filter(
  ([name, { isRepeated }]) => !isRepeated && !repeatable.includes(name),
);

it.each(once)('%s that was refused, since an earlier try had worked, is there', async (_, one) => {
  const { texts, types } = await outcomeOf(one, one.after, refused);
  expect(types).toEqual(expect.arrayContaining([one.done]));
  expect(texts).not.toContain('Done before');
});
