import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore, type Call } from '@/store/testStore';

import { fetchCanDateToday, updateCanDateToday } from './actions';
import { SearchFilterSaga } from './saga';
import { canDateTodaySelector } from './selectors';

jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const path = '/v1/users/can_date_today';

it('never claims that a member is free, or isn’t, against what the service holds', async () => {
  let accepts = true;
  let holds = true;
  let isAnswerLost = false;
  let isSilent = false;
  const lost = { status: 502, body: '' };
  const { store, callsTo, settle } = testStore([SearchFilterSaga], {
    [`GET ${path}`]: () => (isSilent ? lost : { body: { result: true, message: '', status: holds } }),
    [`POST ${path}`]: () => (isAnswerLost ? lost : { body: { result: accepts, message: 'No' } }),
  });
  store.dispatch(loginSucceeded('T', { id: 1 } as PersonalInfo));
  const isFree = () => canDateTodaySelector(store.getState());
  store.dispatch(fetchCanDateToday());
  await settle();
  expect(isFree()).toBe(true);

  accepts = false;
  store.dispatch(updateCanDateToday(false));
  expect(isFree()).toBe(false);
  await settle();
  expect(isFree()).toBe(true);

  accepts = true;
  store.dispatch(updateCanDateToday(false));
  store.dispatch(updateCanDateToday(true));
  store.dispatch(updateCanDateToday(false));
  await settle();
  const sent = callsTo(`POST ${path}`).map(({ body }: Call) => (body as { status: boolean }).status);
  expect(sent).toEqual([false, false, true, false]);
  expect(isFree()).toBe(false);

  for (const [isMade, wanted] of [
    [true, true],
    [false, false],
  ] as const) {
    isAnswerLost = true;
    holds = isMade ? wanted : !wanted;
    store.dispatch(updateCanDateToday(wanted));
    await settle();
    expect(isFree()).toBe(holds);
  }

  isSilent = true;
  store.dispatch(updateCanDateToday(true));
  await settle();
  expect(isFree()).toBeUndefined();
});
