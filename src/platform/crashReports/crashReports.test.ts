/*
 * Checks what reaches the crash SDK, which is replaced by four mock functions that all tests
 * share. Each test goes through `begin`, which fills in the settings, loads a new copy of the
 * module and starts it. The assertions then read the arguments that the mocks were given last.
 */
import type { Event, OnErrorCallback } from '@bugsnag/react-native';

import type { crashReports as CrashReports } from './crashReports';

/**
 * `begin` changes this object in place, because the mocked settings module hands out this very
 * one.
 */
const mockSettings = { BUGSNAG_API_KEY: '', CODE_BUNDLE_ID: '' };
jest.mock('../settings/settings', () => ({ settings: mockSettings }));
const mockSdk = { start: jest.fn(), notify: jest.fn(), setUser: jest.fn(), leaveBreadcrumb: jest.fn() };
jest.mock('@bugsnag/react-native', () => ({ default: mockSdk }));

beforeEach(() => jest.spyOn(console, 'warn').mockReturnValue());

function begin(settings: typeof mockSettings) {
  Object.assign(mockSettings, settings);
  let crashReports!: typeof CrashReports;
  // The module remembers a started SDK and ignores a second start, so without a new copy the
  // second `begin` within a test would never reach the mock.
  jest.isolateModules(() => {
    ({ crashReports } = require('./crashReports') as { crashReports: typeof CrashReports });
  });
  crashReports.start();
  return crashReports;
}

it('stays silent without a key', () => {
  const crashReports = begin({ BUGSNAG_API_KEY: '', CODE_BUNDLE_ID: 'b1' });
  crashReports.report(new Error('x'));
  crashReports.setUser('JP_1');
  for (const call of Object.values(mockSdk)) expect(call).not.toHaveBeenCalled();
});

it('names the code bundle only when there is one', () => {
  begin({ BUGSNAG_API_KEY: 'key', CODE_BUNDLE_ID: '' });
  expect(mockSdk.start.mock.lastCall[0]).not.toHaveProperty('codeBundleId');
  begin({ BUGSNAG_API_KEY: 'key', CODE_BUNDLE_ID: 'b1' });
  expect(mockSdk.start.mock.lastCall[0]).toMatchObject({ codeBundleId: 'b1' });
});

it('never sends a login along', () => {
  const secret = 's3cr3t';
  const address = `https://api.quorel.example/v1/users/me?auth_token=${secret}`;
  const crashReports = begin({ BUGSNAG_API_KEY: 'key', CODE_BUNDLE_ID: '' });
  const { onError, onBreadcrumb } = mockSdk.start.mock.lastCall[0];

  const event = { errors: [{ errorMessage: `GET ${address} failed` }], addMetadata: jest.fn() };
  onError(event);
  const request = { message: 'XHR', metadata: { request: `GET ${address}`, url: { path: [address] } } };
  onBreadcrumb(request);
  // `form` isn't the name of a secret, so here the password has to be found within the text
  // itself.
  crashReports.report('failed', { address, form: `password=${secret}&sex=male` });
  // The mocked notify doesn't run its callback; the test does, so that the context lands in
  // addMetadata and can be searched.
  (mockSdk.notify.mock.lastCall[1] as OnErrorCallback)(event as unknown as Event, () => undefined);
  crashReports.breadcrumb(address);

  const sent = JSON.stringify([
    event,
    event.addMetadata.mock.calls,
    request,
    mockSdk.leaveBreadcrumb.mock.calls,
  ]);
  // The address without its query must survive; otherwise a scrubber that deletes everything would
  // pass too.
  expect(sent).toContain('https://api.quorel.example/v1/users/me');
  expect(sent).not.toContain(secret);
});
