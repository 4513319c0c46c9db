import { operateBlockSucceeded } from '@/features/block/actions';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { updateProfile } from '@/features/profileDetail/actions';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';
import { instantDate, wireInstantDate } from '@/testing/instantDates';

import {
  addStartInstantDate,
  applyInstantDateRequested,
  applyInstantDateSucceeded,
  fetchAssociationUserIdsRequested,
  fetchInstantDatesRequested,
  setInstantDateMessage,
  skipInstantDateRequested,
} from './actions';
import { parseInstantDate } from './api';
import { OffersSaga } from './saga';
import {
  applyInstantDateSelector,
  instantDateMessageSelector,
  startInstantDatesSelector,
  wishesSelector,
} from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

function member(replies: Replies) {
  const service = testStore([OffersSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(fetchMyProfileSuccess({ userId: 7 } as MyProfile));
  const queue = () => startInstantDatesSelector(service.store.getState()).map(({ id }) => id);
  return { ...service, queue };
}

it('leaves out an offer that can’t be read, and never the others', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation(() => {});
  const list = [
    wireInstantDate(1),
    { ...wireInstantDate(2), date_plan: null },
    { ...wireInstantDate(3), end_at: 'soon' },
    wireInstantDate(4),
  ];
  const { store, settle, queue } = member({ 'GET /v1/instant_dates': { body: { instant_dates: list } } });
  store.dispatch(fetchInstantDatesRequested());
  await settle();
  expect(queue()).toEqual([1, 4]);
  expect(parseInstantDate({ instant_date: { ...wireInstantDate(5), profile: undefined } })).toBeUndefined();
  expect(parseInstantDate({ text: 'hello' })).toBeUndefined();
  complaint.mockRestore();
});

it('neither loses what comes while the list is on its way, nor brings back what she has done with', async () => {
  let answer = () => {};
  const { store, settle, queue } = member({
    'GET /v1/instant_dates': new Promise((resolve) => {
      answer = () => resolve({ body: { instant_dates: [1, 2, 3].map(wireInstantDate) } });
    }),
    'POST /v1/instant_dates/1/skip': { body: { result: false, message: 'No', error_code: 5 } },
  });
  [1, 2].forEach((id) => store.dispatch(addStartInstantDate(instantDate(id))));
  store.dispatch(fetchInstantDatesRequested());
  await settle();
  store.dispatch(skipInstantDateRequested(1));
  [3, 4].forEach((id) => store.dispatch(addStartInstantDate(instantDate(id))));
  answer();
  await settle();
  expect(queue()).toEqual([2, 3, 4]);
  expect(showAlert).not.toHaveBeenCalled();
});

it('knows at once whom she has blocked or matched with, and whom no longer', async () => {
  const { store, settle } = member({
    'GET /v1/users/association_user_ids': { body: { block_user_ids: [1], match_user_ids: [2] } },
  });
  store.dispatch(fetchAssociationUserIdsRequested());
  await settle();
  const blocked = () => wishesSelector(store.getState()).blockUserIds;
  store.dispatch(operateBlockSucceeded('Block', 3));
  expect(blocked()).toEqual([1, 3]);
  store.dispatch(operateBlockSucceeded('Unblock', 1));
  expect(blocked()).toEqual([3]);
  store.dispatch(updateProfile(4, { hasOutgoingLike: true }));
  store.dispatch(updateProfile(5, { hasOutgoingLike: true, roomId: '5+7' }));
  store.dispatch(applyInstantDateSucceeded({ id: 1, userId: 10, message: '' }));
  expect(wishesSelector(store.getState()).matchUserIds).toEqual([2, 5, 10]);
});

it('takes an older list for no word on whom she has blocked or matched with since', async () => {
  let answer = () => {};
  const { store, settle } = member({
    'GET /v1/users/association_user_ids': new Promise((resolve) => {
      answer = () => resolve({ body: { block_user_ids: [1, 2], match_user_ids: [3] } });
    }),
  });
  store.dispatch(fetchAssociationUserIdsRequested());
  await settle();
  store.dispatch(operateBlockSucceeded('Block', 4));
  store.dispatch(operateBlockSucceeded('Unblock', 1));
  store.dispatch(updateProfile(5, { roomId: '5+7' }));
  answer();
  await settle();
  expect(wishesSelector(store.getState())).toMatchObject({ blockUserIds: [2, 4], matchUserIds: [3, 5] });
});

it.each([
  ['leaves nothing of it for the next one', '行きたいです！ ', ''],
  ['leaves what she has written since', 'まだですか？', 'まだですか？'],
])('an answer that arrives %s', async (_, written, left) => {
  const { store, settle } = member({ 'POST /v1/instant_dates/1/message': { body: {} } });
  store.dispatch(applyInstantDateRequested({ id: 1, userId: 10, message: '行きたいです！' }));
  store.dispatch(setInstantDateMessage(written));
  await settle();
  expect(instantDateMessageSelector(store.getState())).toBe(left);
});

const room = (content: string, minutesAgo = 0) => ({
  body: {
    result: true,
    message: '',
    loaded_page_index: 1,
    response: [
      {
        id: 1,
        room_id: '7+10',
        sender_user_id: 7,
        receiver_user_id: 10,
        type: 'instant_date_message',
        content,
        created_at: new Date(Date.now() - minutesAgo * 60_000).toISOString(),
        deleted_at: null,
        is_read: false,
        is_blur: false,
        option_id: null,
        gift_id: null,
      },
    ],
  },
});
const refusal = { status: 404, body: { result: false, message: 'It has ended', error_code: 5 } };
const lost = { status: 502, body: '<html>' };

it.each<[string, Replies[string], Replies[string] | undefined, 'succeeded' | 'failed', unknown]>([
  ['a reply that says nothing', { body: {} }, undefined, 'succeeded', undefined],
  ['an empty reply', { status: 204, body: '' }, undefined, 'succeeded', undefined],
  ['a refusal', { ...refusal, status: 200 }, refusal, 'failed', 'It has ended'],
  ['no answer, though it stands in the room', lost, room('行きたいです！'), 'succeeded', undefined],
  [
    'no answer, and nothing but last week’s there',
    lost,
    room('行きたいです！', 10_000),
    'failed',
    expect.anything(),
  ],
  ['no answer, and no match either', lost, refusal, 'failed', expect.anything()],
  [
    'no answer, and an overloaded service',
    lost,
    { status: 503, body: { ...refusal.body, error_code: 6 } },
    'failed',
    expect.stringContaining('chat'),
  ],
])('an answer ends with %s', async (_, reply, held, outcome, told) => {
  const { store, settle, queue, callsTo } = member({
    'POST /v1/instant_dates/1/message': reply,
    ...(held && { 'GET /v1/users/messages': held }),
  });
  [1, 2].forEach((id) => store.dispatch(addStartInstantDate(instantDate(id))));
  const answer = applyInstantDateRequested({ id: 1, userId: 10, message: '行きたいです！' });
  store.dispatch(answer);
  store.dispatch(answer);
  expect(queue()).toEqual([2]);
  await settle();
  expect(callsTo('POST /v1/instant_dates/1/message').map(({ body }) => body)).toEqual([
    { auth_token: 'T', message: '行きたいです！' },
  ]);
  expect(applyInstantDateSelector(1)(store.getState())).toBe(outcome);
  expect(applyInstantDateSelector(2)(store.getState())).toBeUndefined();
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toEqual(told);
});
