import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { requestViolations } from '@/features/violations/actions';
import { ViolationsSaga } from '@/features/violations/saga';
import type { PickedImage } from '@/platform/imagePicker/contract';
import { showAlert } from '@/platform/alert/alert';
import { addKnownRoutes } from '@/routes/knownRoutes';
import { startOverAt } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import { testStore, type Replies } from '@/store/testStore';

import { submitViolation } from './actions';
import { ViolationsSubmissionSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ startOverAt: jest.fn() }));

const route = 'POST /v3/users/violations/';

async function report(replies: Replies) {
  const test = testStore([ViolationsSubmissionSaga, ViolationsSaga], replies);
  test.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  const photo = { path: 'a', mime: 'image/jpeg', data: 'AAAA' } as PickedImage;
  test.store.dispatch(submitViolation(5, 21, 'He insulted me', [photo], 'Ken'));
  await test.settle();
  return test;
}

it('sends the report once and leads back to the profile', async () => {
  const { store, calls } = await report({
    [route]: { status: 201, body: { result: true, response: 'Thanks' } },
  });
  expect(calls[0]?.body).toMatchObject({
    auth_token: 'T',
    target_user_id: '5',
    violation_category_group_id: '21',
    'images[]': 'data:image/jpeg;base64, AAAA',
  });
  expect(store.getState().violationSubmission.success).toEqual({ description: 'Thanks' });
  expect(startOverAt).toHaveBeenCalledTimes(1);
});

it('keeps the form busy until the next screen is there, or a second press would send a second report', async () => {
  let arrive = () => {};
  const code = new Promise<void>((resolve) => (arrive = resolve));
  addKnownRoutes(['ViolationsSubmissionSuccess'], (name) => ({ way: [name], load: () => code }));
  const { store, settle } = await report({
    [route]: { status: 201, body: { result: true, response: 'Thanks' } },
  });
  expect(store.getState().violationSubmission.requesting).toBe(true);
  arrive();
  await settle();
  expect(store.getState().violationSubmission.requesting).toBe(false);
});

it.each([
  ['has gone on', { name: 'Form' }, false],
  ['has gone on to report somebody else', { name: 'ViolationsSubmission', params: { userId: 6 } }, false],
  ['is back in the form', { name: 'ViolationsSubmission', params: { userId: 5 } }, true],
])('a member who %s before the answer hears of it once', async (_, front, isLedOn) => {
  jest.mocked(startOverAt).mockClear();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const inFront = jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'form', name: 'Form' });
  await report({
    [route]: () => {
      inFront.mockReturnValue({ key: 'another form', ...front });
      return { status: 201, body: { result: true, response: 'Thanks' } };
    },
  });
  expect(startOverAt).toHaveBeenCalledTimes(isLedOn ? 1 : 0);
  expect(jest.mocked(showAlert).mock.calls).toEqual(isLedOn ? [] : [['Your report has arrived', 'Thanks']]);
  jest.mocked(showAlert).mockClear();
  jest.restoreAllMocks();
});

it('says of no refused report that it was sent', async () => {
  jest.mocked(startOverAt).mockClear();
  const { store } = await report({ [route]: { body: { result: false, message: 'No', error_code: 1 } } });
  expect(store.getState().violationSubmission).toEqual({ requesting: false, failed: true });
  expect(startOverAt).not.toHaveBeenCalled();
});

it('leaves out the kinds that can’t be read, and keeps the others at every depth', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const kind = (id: number, children: object[] = []) => ({
    id,
    name: `Kind ${id}`,
    sort_order: 1,
    optional_image_attachment: true,
    children,
  });
  const { store, settle } = await report({
    'GET /v2/users/violations': {
      body: { contents: [kind(1, [kind(11, [kind(111)])]), { ...kind(2), name: null }, kind(3)] },
    },
  });
  store.dispatch(requestViolations());
  await settle();
  const { violations } = store.getState().violations;
  expect(violations.map(({ id }) => id)).toEqual([1, 3]);
  expect(violations[0]?.children[0]?.children[0]).toMatchObject({ id: 111, optionalImageAttachment: true });
  complaints.mockRestore();
});
