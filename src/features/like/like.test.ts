import type { UnknownAction } from 'redux';

import { Gender } from '@/api/gender';
import type { RelatedMember } from '@/api/relatedMembers';
import { sendDirectMessageRequested } from '@/features/directMessage/actions';
import { DirectMessageSaga } from '@/features/directMessage/saga';
import { freeLikeRequested } from '@/features/freeLike/actions';
import { FreeLikeSaga } from '@/features/freeLike/saga';
import { completionSelector as freeLikeCompletion } from '@/features/freeLike/selectors';
import { fetchFromYouListRequested, fetchFromYouListSucceeded } from '@/features/fromYou/actions';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import {
  changeLookAtMeFormVisible,
  lookAtMeRequested,
  lookAtMeSummaryRequested,
} from '@/features/lookAtMe/actions';
import { LookAtMeSaga } from '@/features/lookAtMe/saga';
import { isAlreadyLikedSelector } from '@/features/mainUserProfile/selectors';
import { updateProfile } from '@/features/profileDetail/actions';
import { profileSelector } from '@/features/profileDetail/selectors';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import {
  likeInSummaryRequested,
  likePrModalRequested,
  likeRequested,
  resetLike,
  superLikePrModalRequested,
} from './actions';
import { LikeInSummaryFromWhere } from './fromWhere';
import { LikeSaga } from './saga';
import {
  completionSelector,
  isLikingSelector,
  likePrModalProfilesSelector,
  requestingSelector,
  superLikePrModalProfilesSelector,
} from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/features/profileDetail/api', () => ({
  ...jest.requireActual('@/features/profileDetail/api'),
  // What a like needs of a whole profile.
  parseProfileResponse: ({ data }: { data: unknown }) => data,
}));

const relations = '/v2/users/outcomming/relations';
const likes = `POST ${relations}/create`;
const superLikes = `POST ${relations}/super_like`;
const directMessages = 'POST /v1/users/outcomming/relations/create_direct_message';
const freeLikes = 'POST /v1/users/outcomming/relations/create_at_registration';

const severalSuperLikes = 'PUT /v1/users/outcomming/relations/update_promotion_super_likes';

const done = { result: true, message: 'OK' };
const yes = { body: done };
const match = { body: { ...done, room_id: 'room' } };

function signedIn(replies: Replies) {
  const test = testStore([LikeSaga, LookAtMeSaga, DirectMessageSaga, FreeLikeSaga], replies);
  const { dispatch, getState } = test.store;
  dispatch(loginSucceeded('T', {} as PersonalInfo));
  // Somebody whom a list shows, too.
  dispatch(fetchFromYouListRequested());
  dispatch(fetchFromYouListSucceeded([{ userId: 7 } as RelatedMember], 20));
  return { ...test, dispatch, getState, row: () => getState().fromYou.fromYouList[0]?.[0] };
}

it('sends a like once, however often the button is tapped', async () => {
  const { dispatch, getState, callsTo, settle } = signedIn({ [likes]: match });
  dispatch(likeRequested(7, 'Hello', 0));
  dispatch(likeRequested(7));
  dispatch(likeRequested(8));
  await settle();
  expect(callsTo(likes).map(({ body }) => body)).toEqual([
    { target_user_id: '7', message: 'Hello' },
    { target_user_id: '8' },
  ]);
  expect(getState().like).toMatchObject({ requesting: false, roomId: 'room', targetUserId: 8 });
  expect(isAlreadyLikedSelector(getState())).toBe(true);
});

it.each<[string, UnknownAction, Replies, object]>([
  ['a like', likeRequested(7), { [likes]: yes }, { outgoingLike: true }],
  ['a match', likeRequested(7), { [likes]: match }, { outgoingLike: true, roomId: 'room' }],
  ['a super like', lookAtMeRequested(7, 'Hello'), { [superLikes]: yes }, { outgoingSuperLike: true }],
  [
    'a direct message',
    sendDirectMessageRequested(7),
    { [directMessages]: match },
    { outgoingLike: true, incomingLike: true, roomId: 'room' },
  ],
  ['a free like', freeLikeRequested([7, 8]), { [freeLikes]: yes }, { outgoingLike: true }],
])('shows %s in the profile and in lists', async (name, action, replies, relation) => {
  const { dispatch, getState, row, settle, actionTypes } = signedIn(replies);
  dispatch(action);
  await settle();
  expect(actionTypes().includes('FetchMyProfileRequested')).toBe(name !== 'a free like');
  expect(row()).toEqual({ userId: 7, ...relation });
  const { outgoingLike, incomingLike, outgoingSuperLike, roomId } = row() ?? {};
  expect(profileSelector(7)(getState())).toEqual({
    hasOutgoingLike: outgoingLike,
    hasIncomingLike: incomingLike,
    hasOutgoingSuperLike: outgoingSuperLike,
    roomId,
  });
  expect(showAlert).not.toHaveBeenCalled();
});

it('keeps the room of a match whose next like tells none', async () => {
  const { dispatch, getState, settle } = signedIn({ [likes]: yes });
  dispatch(updateProfile(7, { roomId: 'known' }));
  dispatch(likeRequested(7));
  await settle();
  expect(profileSelector(7)(getState())).toEqual({ hasOutgoingLike: true, roomId: 'known' });
});

it('knows each of several likes under way, and when the last one is done', async () => {
  let answerFirst = () => {};
  const { dispatch, getState, settle } = signedIn({
    [likes]: ({ body }) =>
      (body as { target_user_id: string }).target_user_id === '7'
        ? new Promise((resolve) => (answerFirst = () => resolve(match)))
        : yes,
  });
  dispatch(likeRequested(7));
  dispatch(likeRequested(8));
  await settle();
  expect([7, 8].map((userId) => isLikingSelector(userId)(getState()))).toEqual([true, false]);
  expect(requestingSelector(getState())).toBe(true);
  answerFirst();
  await settle();
  expect(getState().like).toMatchObject({ requesting: false, completion: true, targetUserId: 7 });
});

it('announces no like that nobody waits for any more, but shows it', async () => {
  const { dispatch, getState, row, settle } = signedIn({ [likes]: match });
  dispatch(likeRequested(7));
  dispatch(resetLike());
  await settle();
  expect(completionSelector(getState())).toBe(false);
  expect(row()).toMatchObject({ outgoingLike: true, roomId: 'room' });
});

const refusal = { status: 422, body: { result: false, message: 'No points left', error_code: 8 } };
const refused = { result: false, message: 'No points left', errorCode: 8 };

describe('a like that fails', () => {
  it.each<[string, Replies, object | true, string]>([
    ['for lack of points', { [likes]: refusal }, refused, 'No points left'],
    ['with a status of success', { [likes]: { ...refusal, status: 200 } }, refused, 'No points left'],
    ['without a connection', {}, true, expect.stringContaining('the profile')],
  ])('%s is told once and shown nowhere', async (_, replies, error, told) => {
    const { dispatch, getState, row, settle } = signedIn(replies);
    dispatch(likeRequested(7));
    await settle();
    expect(getState().like).toMatchObject({ requesting: false, underWay: [], targetUserId: 7, error });
    expect(row()).toEqual({ userId: 7 });
    expect(jest.mocked(showAlert).mock.calls).toEqual([[undefined, told]]);
  });

  const unreadable = { status: 502, body: '<html>' };
  // As when the browser has repeated the call by itself.
  const alreadyDone = refusal;
  const roomId = 'room';
  it.each<[string, UnknownAction, string, object, object]>([
    ['a like', likeRequested(7), likes, unreadable, { hasOutgoingLike: true }],
    ['a repeated like', likeRequested(7), likes, alreadyDone, { hasOutgoingLike: true, roomId }],
    ['a super like', lookAtMeRequested(7, 'Hi'), superLikes, unreadable, { hasOutgoingSuperLike: true }],
    ['a direct message', sendDirectMessageRequested(7), directMessages, alreadyDone, { roomId }],
    ['a free like', freeLikeRequested([7]), freeLikes, alreadyDone, { hasOutgoingLike: true }],
    ['a match', lookAtMeRequested(7, 'Hi'), superLikes, alreadyDone, { hasOutgoingSuperLike: true, roomId }],
  ])('only to answer is no failure: the profile shows %s', async (_, action, route, answer, proof) => {
    const { dispatch, row, callsTo, settle } = signedIn({
      [route]: answer as typeof yes,
      'GET /v2/users/7/profile': { body: proof },
    });
    dispatch(action);
    await settle();
    expect(callsTo(route)).toHaveLength(1);
    expect(row()).not.toEqual({ userId: 7 });
    expect(row()?.roomId).toBe((proof as { roomId?: string }).roomId);
    expect(showAlert).not.toHaveBeenCalled();
  });
});

it('lets screens see that a free like has worked before it forgets', async () => {
  const { dispatch, store, getState, settle } = signedIn({ [freeLikes]: yes });
  const seen: boolean[] = [];
  const onSuccess = jest.fn();
  dispatch(freeLikeRequested([7], 'today_recommend', onSuccess));
  // As a screen that is drawn only once all actions of the moment are through.
  store.subscribe(() => void Promise.resolve().then(() => seen.push(freeLikeCompletion(getState()))));
  await settle();
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(seen).toContain(true);
  expect(freeLikeCompletion(getState())).toBe(false);
});

it('lets every paid super like run to its end', async () => {
  const { dispatch, getState, callsTo, settle } = signedIn({ [superLikes]: yes });
  dispatch(lookAtMeRequested(7, 'Hi', 0, 'super_like_promotion'));
  dispatch(lookAtMeRequested(8, 'Hi', 3));
  dispatch(changeLookAtMeFormVisible());
  await settle();
  expect(callsTo(superLikes).map(({ body }) => body)).toEqual([
    { target_user_id: '7', message: 'Hi', from: 'super_like_promotion' },
    { target_user_id: '8', message: 'Hi', genre_id: '3' },
  ]);
  expect([7, 8].map((userId) => profileSelector(userId)(getState())?.hasOutgoingSuperLike)).toEqual([
    true,
    true,
  ]);
  expect(getState().lookAtMe).toMatchObject({ completion: true, requesting: false });
});

describe('what the service proposes', () => {
  const proposals = 'POST /v1/users/visitors/like_pr_modal';
  const profile = { user_id: 9, name: 'Ren', age: 31, sex_enum: 'male', height: null };
  const place = { prof_job: null, prof_address: '東京' };
  const pictures = [
    { main: false, image: { was_accepted: '/2.jpg' } },
    { main: true, image: { was_accepted: '/1.jpg' } },
  ];
  const item = {
    profile: { ...profile, ...place },
    incomming_relation: true,
    profile_images: pictures,
  };

  it('is shown with its main picture, and stays when the next reply is wrong', async () => {
    const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
    const replies = [[item], [item, { ...item, profile: { ...item.profile, age: 'old' } }]];
    const { dispatch, getState, settle } = signedIn({
      [proposals]: () => ({ body: { ...done, profiles: replies.shift() } }),
    });
    for (let round = 0; round < 2; round += 1) {
      dispatch(likePrModalRequested());
      await settle();
      expect(likePrModalProfilesSelector(getState())).toEqual([
        expect.objectContaining({
          userId: 9,
          gender: Gender.Man,
          imageUrl: '/1.jpg',
          incommingRelation: true,
          blacklistAges: [],
        }),
      ]);
    }
    expect(complaints).toHaveBeenCalledTimes(1);
    complaints.mockRestore();
  });

  it('for a super like needs the service’s permission', async () => {
    const man = { user_id: 9, name: null, age: null, prof_annual_income: null, ...place };
    const { dispatch, getState, callsTo, settle } = signedIn({
      'POST /v1/users/visitors/super_like_modal': {
        body: { ...done, enable_super_like_modal: true, total_count: null, profiles: [man] },
      },
    });
    dispatch(superLikePrModalRequested());
    await settle();
    expect(getState().like.enableSuperLikeModal).toBe(true);
    expect(superLikePrModalProfilesSelector(getState())).toMatchObject([{ userId: 9, blacklistAges: [] }]);
    expect(callsTo('POST /v1/users/visitors/super_like_modal')[0]?.body).toEqual({
      auth_token: 'T',
      access_source: expect.any(Number),
    });
  });

  it('can be liked all at once', async () => {
    const several = 'POST /v1/users/outcomming/relations/create_to_summarize';
    const reply = { status: 200, body: { relations: [{ message: 'OK', target_user_id: 12 }] } as object };
    const { dispatch, getState, callsTo, settle } = signedIn({
      [several]: () => reply,
      'GET /v2/users/12/profile': { body: { hasOutgoingLike: true } },
    });
    dispatch(likeInSummaryRequested([12, 34], LikeInSummaryFromWhere.PromotionModal));
    dispatch(likeInSummaryRequested([12, 34], LikeInSummaryFromWhere.PromotionModal));
    await settle();
    expect(callsTo(several).map(({ body }) => body)).toEqual([
      { auth_token: 'T', target_user_ids: '12,34', from_where: 1 },
    ]);
    expect(getState().like.likeInSummarySuccess?.relations).toEqual([{ message: 'OK', targetUserId: 12 }]);

    Object.assign(reply, { status: 504, body: {} });
    dispatch(likeInSummaryRequested([12], LikeInSummaryFromWhere.PromotionModal));
    await settle();
    expect(getState().like.likeInSummarySuccess?.relations).toEqual([{ message: '', targetUserId: 12 }]);
  });

  it.each<[string, UnknownAction, string, string]>([
    [
      'likes',
      likeInSummaryRequested([12, 34], LikeInSummaryFromWhere.PromotionModal),
      'POST /v1/users/outcomming/relations/create_to_summarize',
      'LikeInSummarySuccess',
    ],
    ['super likes', lookAtMeSummaryRequested([12, 34], 'Hi'), severalSuperLikes, 'LookAtMeSummarySuccess'],
    ['free likes', freeLikeRequested([12, 34]), freeLikes, 'FreeLikeSuccess'],
  ])(
    'counts a refusal of several %s as their success only where each of them has arrived',
    async (_, action, route, success) => {
      let hasArrived = false;
      const proof = (isThere: boolean) => ({ hasOutgoingLike: isThere, hasOutgoingSuperLike: isThere });
      const { dispatch, actionTypes, settle } = signedIn({
        [route]: { status: 400, body: { result: false, message: 'No likes left', error_code: 1 } },
        'GET /v2/users/12/profile': { body: proof(true) },
        'GET /v2/users/34/profile': () => ({ body: proof(hasArrived) }),
      });
      dispatch(action);
      await settle();
      expect(actionTypes()).not.toContain(success);
      expect(showAlert).toHaveBeenCalledTimes(1);
      hasArrived = true;
      dispatch(action);
      await settle();
      expect(actionTypes()).toContain(success);
      expect(showAlert).toHaveBeenCalledTimes(1);
    },
  );

  it('gets one super like for all, though the answer is lost', async () => {
    const { dispatch, getState, callsTo, settle } = signedIn({
      [severalSuperLikes]: { status: 504, body: '' },
      'GET /v2/users/12/profile': { body: { hasOutgoingSuperLike: true } },
      'GET /v2/users/34/profile': { body: { hasOutgoingSuperLike: true } },
    });
    dispatch(lookAtMeSummaryRequested([12, 34], 'Hi'));
    await settle();
    expect(callsTo(severalSuperLikes)).toHaveLength(1);
    expect(getState().lookAtMe).toMatchObject({ superLikeSummaryCompletion: true, requesting: false });
    expect(showAlert).not.toHaveBeenCalled();
  });
});
