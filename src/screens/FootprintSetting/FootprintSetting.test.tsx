/*
 * Runs the screen against a test store with its saga and with replies keyed by method and path.
 * The helper logs a member in, renders the screen and waits for the first read. The tests then
 * change the same replies object in place, which decides how the service answers from there on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { FootprintSettingSaga } from '@/features/footprintSetting/saga';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore, type Replies } from '@/store/testStore';
import { lost } from '@/testing/lostAnswer';

import { FootprintSetting } from './FootprintSetting';

jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));

const read = 'GET /v1/users/visitor_log';
const write = 'POST /v1/users/update_visitor_log';
const says = (visitor_log: boolean) => ({ body: { result: true, message: '', visitor_log } });

/**
 * The login comes before the render, so the requests sent on mounting already have the token 'T'.
 */
async function open(replies: Replies) {
  const service = testStore([FootprintSettingSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  await render(
    <Provider store={service.store}>
      <FootprintSetting />
    </Provider>,
  );
  // Settling inside act lets the resulting state reach the screen before a test looks at it.
  await act(service.settle);
  return service;
}

it('shows no switch before the service has said how it stands', async () => {
  // With no reply for the read, the first fetch fails and the retry button appears.
  const replies: Replies = {};
  const { settle } = await open(replies);
  expect(screen.queryByTestId('ToggleSwitch')).toBeNull();
  replies[read] = says(true);
  await fireEvent.press(screen.getByText('Try again'));
  await act(settle);
  expect(screen.getByTestId('ToggleSwitch').props.value).toBe(true);
});

it('sends a number, and goes back when the service refuses', async () => {
  const replies: Replies = { [read]: says(true), [write]: { body: { result: true, message: '' } } };
  const { settle, callsTo } = await open(replies);
  // The switch is looked up anew after settling, so this returns the value that stands once the
  // service has answered.
  const turn = async (value: boolean) => {
    await fireEvent(screen.getByTestId('ToggleSwitch'), 'valueChange', value);
    await act(settle);
    return screen.getByTestId('ToggleSwitch').props.value as boolean;
  };
  expect(await turn(false)).toBe(false);
  // The switch gives false, but the service is sent 0.
  expect(callsTo(write)[0]?.body).toEqual({ auth_token: 'T', visitor_log: 0 });
  replies[write] = { body: { result: false, message: 'No', error_code: 1 } };
  // The refused true falls back to the false that was accepted before.
  expect(await turn(true)).toBe(false);
});

it('shows no switch either while nobody can tell whether it was changed', async () => {
  const replies: Replies = { [read]: says(true), [write]: lost };
  const { settle } = await open(replies);
  // Set after opening, so the first read succeeds and later ones are lost. With the write lost
  // too, nothing tells which value holds.
  replies[read] = lost;
  await fireEvent(screen.getByTestId('ToggleSwitch'), 'valueChange', false);
  await act(settle);
  expect(screen.queryByTestId('ToggleSwitch')).toBeNull();
  replies[read] = says(false);
  await fireEvent.press(screen.getByText('Try again'));
  await act(settle);
  expect(screen.getByTestId('ToggleSwitch').props.value).toBe(false);
});
