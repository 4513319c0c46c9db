import { operateBlockSucceeded, Operator } from '@/features/block/actions';
import * as forceLike from '@/features/forceLike/actions';
import { ForceLikeSaga } from '@/features/forceLike/saga';
import { forceLikeListSelector } from '@/features/forceLike/selectors';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import * as skip from '@/features/skip/actions';
import { SkipSaga } from '@/features/skip/saga';
import { skipListSelector } from '@/features/skip/selectors';
import { testStore } from '@/store/testStore';

import * as fromYou from './actions';
import { FromYouSaga } from './saga';
import { fromYouListSelector } from './selectors';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const member = (user_id: number, changes: object = {}) => ({
  profile: {
    user_id,
    name: `Member ${user_id}`,
    sex_enum: 'male',
    age: 30,
    prof_address: 'Tokyo',
    height: 170,
    prof_job: null,
    online: true,
  },
  incomming_relation: true,
  outcomming_pending_relation: 1,
  incomming_relation_at: null,
  incomming_relation_message: null,
  ...changes,
});

const lists = {
  skip: {
    route: 'GET /v3/users/incomming/relations/skipped',
    workflow: SkipSaga,
    ask: skip.skipListRequested,
    update: skip.updateSkipItem,
    rows: skipListSelector,
    wrap: (data: object) => ({ result: true, data }),
  },
  fromYou: {
    route: 'GET /v3/users/outcomming/relations',
    workflow: FromYouSaga,
    ask: fromYou.fetchFromYouListRequested,
    update: fromYou.updateFromYouItem,
    rows: fromYouListSelector,
    wrap: (data: object) => ({ result: true, ...data }),
  },
  forceLike: {
    route: 'GET /v3/users/opp/profiles/suggest',
    workflow: ForceLikeSaga,
    ask: forceLike.fetchForceLikeListRequested,
    update: forceLike.updateForceLikeItem,
    rows: forceLikeListSelector,
    wrap: (data: object) => ({ result: true, ...data }),
  },
};

async function arrive(name: keyof typeof lists, body: object) {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const list = lists[name];
  const { store, settle } = testStore([list.workflow], { [list.route]: { body: list.wrap(body) } });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(list.ask());
  await settle();
  complaints.mockRestore();
  return { store, rows: () => list.rows(store.getState()), slice: () => store.getState()[name] };
}

const names = Object.keys(lists) as (keyof typeof lists)[];

it.each(names)('%s: a like or a block changes the row of whom it was for, and no other', async (name) => {
  const { store, rows } = await arrive(name, { disp_count: 2, profiles: [member(1), member(2)] });
  const [first, second] = rows();
  expect(first).toMatchObject({ userId: 1, outgoingLike: true, incomingLike: true, roomId: undefined });
  store.dispatch(lists[name].update(2, { roomId: 'room' }));
  expect(rows()[0]).toBe(first);
  expect(rows()[1]).toEqual({ ...second, roomId: 'room' });
  store.dispatch(operateBlockSucceeded(Operator.Unblock, 1));
  expect(rows()).toHaveLength(2);
  store.dispatch(operateBlockSucceeded(Operator.Block, 1));
  expect(rows().map(({ userId }) => userId)).toEqual([2]);
});

it.each(names)('%s: a row that can’t be read hides nobody who comes after it', async (name) => {
  const broken = member(2, { incomming_relation_at: undefined });
  const { rows, slice } = await arrive(name, { disp_count: 2, profiles: [member(1), broken] });
  expect(rows().map(({ userId }) => userId)).toEqual([1]);
  // Suggestions never have a second page.
  expect(slice()).toMatchObject({ failed: false, isFinishedPaging: name === 'forceLike' });
});

it.each(names)('%s: a list without its page size is no list, one without members is empty', async (name) => {
  expect((await arrive(name, { profiles: [member(1)] })).slice()).toMatchObject({ failed: true });
  expect((await arrive(name, { disp_count: 2 })).slice()).toMatchObject({
    failed: false,
    isFinishedPaging: true,
  });
});
