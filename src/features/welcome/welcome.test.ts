/*
 * Loads the example members through WelcomeSaga against a faked endpoint, once with success and
 * once with a 503. It shows that a failed load sets an error message and leaves the members from
 * the first load in the state.
 */
import { testStore } from '@/store/testStore';

import { exampleUserListRequest } from './actions';
import { WelcomeSaga } from './saga';
import { exampleUsersSelector } from './selectors';

it('keeps the example members that are there when a later load fails', async () => {
  const row = { profile: { user_id: 1, name: 'Yui' } };
  const body = { profiles: [row], disp_count: 30, sort: 0, loaded_page_index: 1, next_target: '' };
  // The route handler reads this variable on each request, so changing it later changes only the
  // replies that follow.
  let status = 200;
  const { store, callsTo, settle } = testStore([WelcomeSaga], {
    'GET /v1/example': () => ({ status, body }),
  });
  const example = () => exampleUsersSelector(store.getState());
  store.dispatch(exampleUserListRequest('female'));
  // Checked before settle, so loading has to begin with the dispatch itself and not with the
  // reply.
  expect(example().isLoading).toBe(true);
  await settle();
  expect(callsTo('GET /v1/example')[0]?.query).toEqual({ target_gender: 'female' });
  // profiles is a list of pages: one load that brought one row gives one page with that row,
  // [[row]].
  expect(example()).toMatchObject({ profiles: [[row]], isFinishedPaging: true, hasFetched: true });
  expect(example().loadingAt).toBeGreaterThan(0);

  status = 503;
  store.dispatch(exampleUserListRequest('female'));
  await settle();
  // Neither emptied to [] nor grown to [[row], [row]]: the 503 adds no page and takes none away.
  expect(example()).toMatchObject({ profiles: [[row]], isLoading: false });
  expect(example().errorMessage).toBeTruthy();
});
