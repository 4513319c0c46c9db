/*
 * Loads the withdrawal list three times in one store, with a different reply each time. The
 * replies cover rows of which one is malformed, a success without rows, and a refusal. Since the
 * state carries over between loads, their order matters.
 */
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore } from '@/store/testStore';

import { withdrawalListRequested } from './actions';
import { WithdrawalSaga } from './saga';

/**
 * relation_point is unknown so that a test can send a value of the wrong type; the default of 1
 * makes a valid row.
 */
const match = (user_id: number, relation_point: unknown = 1) => ({
  profile: {
    user_id,
    name: 'Aoi',
    sex_enum: 'female',
    age: 28,
    prof_address: 'Tokyo',
    height: null,
    prof_job: null,
    online: false,
    deleted_at: '2026-01-01',
  },
  incomming_relation: true,
  incomming_relation_at: null,
  incomming_relation_message: null,
  room_id: 'r',
  relation_point,
});

it('lists who has left, knows nobody from nothing sent, and tells a failure from an empty list', async () => {
  // Keeps the errors that the bad replies cause out of the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // Each request takes the next body from the front, so this order has to match the three
  // expectations below.
  const bodies = [
    { result: true, profiles: [match(1), match(2, 'many'), match(3)] },
    { result: true },
    { result: false, message: 'No', error_code: 5 },
  ];
  const { store, settle } = testStore([WithdrawalSaga], {
    'GET /v1/users/matchs/withdrawal_users/': () => ({ body: bodies.shift() }),
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  // Gives back the user ids, succeeded and failed after one full load.
  const load = async () => {
    store.dispatch(withdrawalListRequested());
    await settle();
    const { withdrawalList, succeeded, failed } = store.getState().withdrawal;
    return [withdrawalList.map(({ userId }) => userId), succeeded, failed];
  };
  // User 2 is missing because 'many' is no valid relation_point; one bad row doesn't fail the
  // load.
  expect(await load()).toEqual([[1, 3], true, false]);
  // No profiles in the reply means nobody: the ids 1 and 3 from before are replaced.
  expect(await load()).toEqual([[], true, false]);
  // The list looks the same as after the second load, and only the two flags tell the refusal from
  // it. A refusal without profiles must therefore throw before the missing rows are read as an
  // empty list.
  expect(await load()).toEqual([[], false, true]);
});
