import { askedHere } from './askedHere';
import type { ShowAlert } from './contract';
import { drawnAlerts } from './drawnAlerts';

export const showAlert: ShowAlert = (title = '', message = '', buttons = [], options = {}) =>
  drawnAlerts.add({
    title,
    message,
    buttons: askedHere(buttons, options) ?? [],
    cancelable: options.cancelable ?? false,
  });
