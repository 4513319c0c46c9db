import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore } from '@/store/testStore';
import { lost } from '@/testing/lostAnswer';

import { fetchNotificationSettingsRequested, postNotificationSettingsRequested } from './actions';
import { NotificationSettingsEnum } from './records';
import NotificationSettingsSaga from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const allOn = Object.fromEntries(Object.values(NotificationSettingsEnum).map((id) => [id, true]));
const done = { body: { result: true, message: '' } };
const refused = { body: { result: false, message: 'Not now', error_code: 5 } };

async function open(...changes: (typeof done | typeof refused)[]) {
  const { store, settle, callsTo } = testStore([NotificationSettingsSaga], {
    'GET /v1/users/notify': { body: { result: true, message: null, notify: allOn } },
    'POST /v1/users/notify/update': () => changes.shift()!,
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchNotificationSettingsRequested());
  await settle();
  return {
    settle,
    sent: () => callsTo('POST /v1/users/notify/update').map(({ body }) => body),
    change: (id: NotificationSettingsEnum, option: boolean) =>
      void store.dispatch(postNotificationSettingsRequested(option, id)),
    state: () => store.getState().notificationSettings,
  };
}

it('shows a change at once, and takes it back with a word when it came to nothing', async () => {
  const { change, settle, state, sent } = await open(refused, done);
  change('match_push_notify', false);
  change('sms_notify', false);
  expect(state().notify).toMatchObject({ matchPushNotify: false, smsNotify: false });
  await settle();
  expect(state().notify).toMatchObject({ matchPushNotify: true, smsNotify: false });
  expect(state().requesting).toBe(false);
  expect(showAlert).toHaveBeenCalledWith(undefined, 'Not now');
  expect(sent()).toEqual([{ match_push_notify: 'false' }, { sms_notify: 'false' }]);
});

it('ends with the last change that the service took, however quickly they came', async () => {
  const { change, settle, state } = await open(done, refused, refused);
  for (const option of [false, true, false]) change('sms_notify', option);
  expect(state().notify?.smsNotify).toBe(false);
  await settle();
  expect(state().notify?.smsNotify).toBe(false);
  const again = await open(refused, done);
  for (const option of [false, true]) again.change('sms_notify', option);
  await again.settle();
  expect(again.state().notify?.smsNotify).toBe(true);
});

it('asks on how the switches stand after a change of which nobody can tell', async () => {
  const held = (notify: object) => ({ body: { result: true, message: null, notify } });
  const answers = [held({ ...allOn, sms_notify: false }), lost, lost, held(allOn)];
  const { store, settle } = testStore([NotificationSettingsSaga], {
    'GET /v1/users/notify': () => answers.pop()!,
    'POST /v1/users/notify/update': lost,
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchNotificationSettingsRequested());
  await settle();
  jest.useFakeTimers();
  store.dispatch(postNotificationSettingsRequested(false, 'sms_notify'));
  await jest.advanceTimersByTimeAsync(30_000);
  expect(store.getState().notificationSettings.notify?.smsNotify).toBe(false);
  jest.useRealTimers();
});
