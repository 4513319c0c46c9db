import { Alert, Platform } from 'react-native';

import { showAlert } from './alert';

it('puts what the alert is about where the platform’s members expect it', () => {
  const shown = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  showAlert('Send?', '', [{ text: 'Send' }, { text: 'See the plan' }, { text: 'Close', style: 'cancel' }]);
  expect(shown.mock.lastCall?.[2]?.map(({ text }) => text)).toEqual(
    Platform.OS === 'android' ? ['See the plan', 'Close', 'Send'] : ['Send', 'See the plan', 'Close'],
  );
});
