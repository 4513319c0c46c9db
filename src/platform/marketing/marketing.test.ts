/*
 * Makes the same three reports twice against a mocked SDK: first without the native module, when
 * nothing may reach it, then with the module in place.
 */
import { NativeModules } from 'react-native';

import { marketing } from './marketing';

const mockTracker = { view: jest.fn(), track: jest.fn(), identify: jest.fn() };
jest.mock('@react-native-karte/core', () => ({ Tracker: mockTracker }));

it('reports where the build has the service, and is silent elsewhere', async () => {
  const report = async () => {
    marketing.view('user_detail', '会員画面');
    marketing.track('send_like', { outgoing_relation_count: 3 });
    await marketing.identify({ user_id: 'ID_7' });
  };
  await report();
  for (const call of Object.values(mockTracker)) expect(call).not.toHaveBeenCalled();

  // `marketing` looks for the module at each call, not on import, so setting it here counts at
  // once.
  NativeModules.RNKRTCoreModule = {};
  await report();
  expect(mockTracker.view).toHaveBeenCalledWith('user_detail', '会員画面');
  expect(mockTracker.track).toHaveBeenCalledWith('send_like', { outgoing_relation_count: 3 });
  expect(mockTracker.identify).toHaveBeenCalledWith({ user_id: 'ID_7' });
});
