import { Alert, Platform } from 'react-native';

import { windowLayers } from '../hosts/windowLayers';
import { showAlert } from './alert';
import { onVainAnswer } from './askedHere';

it('puts what the alert is about where the platform’s members expect it', () => {
  const shown = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  showAlert('Send?', '', [{ text: 'Send' }, { text: 'See the plan' }, { text: 'Close', style: 'cancel' }]);
  expect(shown.mock.lastCall?.[2]?.map(({ text }) => text)).toEqual(
    Platform.OS === 'android' ? ['See the plan', 'Close', 'Send'] : ['Send', 'See the plan', 'Close'],
  );
});

it('takes no answer for a yes once a link or the lock has led away from what was asked', () => {
  const shown = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const [yes, no, tellVain] = [jest.fn(), jest.fn(), jest.fn()];
  onVainAnswer(tellVain);
  const ask = () => {
    showAlert('Open the chat for 10 points?', '', [
      { text: 'Close', style: 'cancel', onPress: no },
      { text: 'Open', onPress: yes },
    ]);
    return shown.mock.lastCall?.[2]?.find(({ text }) => text === 'Open')?.onPress;
  };
  const answer = ask();
  windowLayers.leave();
  answer?.();
  expect([yes, no].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  expect(tellVain).toHaveBeenCalledTimes(1);
  ask()?.();
  expect([yes, no].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(tellVain).toHaveBeenCalledTimes(1);
});
