import { Alert, Platform } from 'react-native';

import { askedHere } from './askedHere';
import type { AlertButton, ShowAlert } from './contract';

/** Android puts the last of three under the thumb, and the first one apart. */
function inPlace(buttons: AlertButton[] | undefined): AlertButton[] | undefined {
  const cancel = buttons?.find(({ style }) => style === 'cancel');
  if (Platform.OS !== 'android' || buttons?.length !== 3 || !cancel) return buttons;
  const [main, other] = buttons.filter((button) => button !== cancel);
  return [other!, cancel, main!];
}

export const showAlert: ShowAlert = (title = '', message, buttons, options) =>
  Alert.alert(title, message, inPlace(askedHere(buttons, options)), options);
