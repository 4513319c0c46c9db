import { BlockListSaga } from '@/features/blockList/saga';
import { fetchBlocksRequested } from '@/features/blockList/actions';
import { blockListSelector } from '@/features/blockList/selectors';
import { likesListReceived, likesListRequested } from '@/features/likes/actions';
import type { LikesSection } from '@/features/likes/records';
import { fetchLiveCastNotificationUserListSucceeded } from '@/features/liveCastNotify/actions';
import { fetchLiveCastsSucceeded } from '@/features/liveList/actions';
import { fetchLiveCastsRankingsSuccess } from '@/features/liveRanking/actions';
import type { RankedUser } from '@/features/liveRanking/records';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { meetUpListReceived, meetUpListRequested } from '@/features/meetUp/list/actions';
import type { MeetUpRecord } from '@/features/meetUp/records';
import { resultListActions } from '@/features/searchResult/actions';
import type { ResultPage } from '@/features/searchResult/records';
import { startLiveNotification } from '@/features/startLiveNotification/actions';
import { testStore, type Replies } from '@/store/testStore';
import { liveCastOf } from '@/testing/liveCast';

import { fetchBlockCategoriesRequested, operateBlockRequested, Operator } from './actions';
import { BlockSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const blocks = '/v1/users/outcomming/blocks';
const done = { body: { result: true, message: '' } };

function start(replies: Replies) {
  const test = testStore([BlockSaga, BlockListSaga], replies);
  test.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  return test;
}

it('tells everything that shows the member, and takes them out of favorites and visitors', async () => {
  const { store, settle, calls, actionTypes } = start({ [`POST ${blocks}`]: done });
  store.dispatch(operateBlockRequested(Operator.Block, 5, 2));
  // Whatever is asked for next, the block runs to its end.
  store.dispatch(fetchBlockCategoriesRequested(6));
  await settle();
  expect(calls[0]).toMatchObject({ body: { target_user_id: '5', block_category_id: '2' } });
  expect(actionTypes()).toEqual(
    expect.arrayContaining([
      'OperateBlockSuccess',
      'UpdateProfile',
      'UpdateMatch',
      'DeleteFavoriteItem',
      'DeleteVisitorItem',
    ]),
  );
});

it('takes the member off the home, the board and out of the received likes, and leaves the others', async () => {
  const { store, settle } = start({ [`POST ${blocks}`]: done });
  const { dispatch, getState } = store;
  dispatch(resultListActions.recommendedMen.fetchRequested());
  const results = [5, 6].map((user_id) => ({ profile: { user_id } }));
  dispatch(
    resultListActions.recommendedMen.fetchSucceeded({
      rows: results,
      sent: 2,
      displayCount: 20,
    } as unknown as ResultPage),
  );
  dispatch(likesListRequested());
  const likes = [5, 6].map((userId) => ({ userId })) as unknown as LikesSection['data'];
  dispatch(likesListReceived([{ sectionType: 'today', data: likes }], 20, 2));
  dispatch(meetUpListRequested());
  const posts = [5, 6].map((userId) => ({ id: userId + 100, userId })) as MeetUpRecord[];
  dispatch(meetUpListReceived(posts, 20, 2));
  dispatch(operateBlockRequested(Operator.Block, 5, 2));
  await settle();
  expect(getState().meetUpReducer.list.meetUpList).toEqual([[posts[1]]]);
  expect(getState().searchResult.recommendedMen.profiles).toEqual([[results[1]]]);
  expect(getState().likes.likesList).toEqual([[{ sectionType: 'today', data: [likes[1]] }]]);
});

it('lets nobody hear of lives of a caster who was blocked, nor open her from the ranking', async () => {
  const { store, settle } = start({ [`POST ${blocks}`]: done });
  const { dispatch, getState } = store;
  const rows = [5, 6].map((userId) => ({ userId, blocked: false })) as RankedUser[];
  const months = { prevMonth: [], currentMonth: rows };
  dispatch(fetchLiveCastsRankingsSuccess({ publisher: months, subscriber: months }));
  dispatch(fetchLiveCastsSucceeded([liveCastOf(5), liveCastOf(6)]));
  const profiles = [5, 6].map((userId) => ({ userId, name: '' }));
  dispatch(fetchLiveCastNotificationUserListSucceeded({ allowAllLivecastNotify: false, profiles }));
  dispatch(startLiveNotification({ userId: 5, name: '', age: 27, city: null, uniqueKey: '' }));
  dispatch(operateBlockRequested(Operator.Block, 5, 2));
  await settle();
  const { liveList, liveRanking, liveCastNotify, startLiveNotification: news } = getState();
  expect(liveList.liveCasts.map(({ profile }) => profile.userId)).toEqual([6]);
  expect(liveRanking.rankings?.publisher.currentMonth.map(({ blocked }) => blocked)).toEqual([true, false]);
  expect(liveCastNotify.liveCastNotificationUsers).toEqual([profiles[1]]);
  expect(news.startLiveInfo).toBeUndefined();
});

it('changes nothing when the service refuses', async () => {
  const { store, settle, actionTypes } = start({
    [`POST ${blocks}`]: { body: { result: false, message: 'No', error_code: 1 } },
  });
  store.dispatch(operateBlockRequested(Operator.Block, 5, 2));
  await settle();
  expect(actionTypes()).not.toContain('UpdateProfile');
  expect(store.getState().block).toMatchObject({ requesting: undefined, error: { message: 'No' } });
});

it('misses nobody in the list when a block is lifted between two pages', async () => {
  let blocked = Array.from({ length: 25 }, (_, place) => place + 1);
  const { store, settle } = start({
    [`GET ${blocks}`]: ({ query }) => ({
      body: {
        result: true,
        profiles: blocked.slice((Number(query.page) - 1) * 20, Number(query.page) * 20).map((user_id) => ({
          profile: {
            user_id,
            name: 'A',
            sex_enum: 'male',
            age: 30,
            prof_address: null,
            height: null,
            prof_job: null,
          },
          profile_images: [{ main: false, image_opp_profile: 'photo' }],
        })),
      },
    }),
    [`POST ${blocks}/delete`]: () => {
      blocked = blocked.filter((id) => id !== 3);
      return done;
    },
  });
  store.dispatch(fetchBlocksRequested());
  await settle();
  store.dispatch(operateBlockRequested(Operator.Unblock, 3));
  await settle();
  for (let page = 0; page < 2; page += 1) {
    store.dispatch(fetchBlocksRequested());
    await settle();
  }
  const rows = blockListSelector(store.getState());
  expect(rows.map(({ userId }) => userId).sort((a, b) => a - b)).toEqual(blocked);
  expect(rows[0]?.imageUrl).toBe('photo');
});
