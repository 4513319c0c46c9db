import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';

/** The other member doesn't take such calls. */
export const showCallNotAllowedAlert = (name: string): void =>
  showAlert(t('calls.callNotAllowedAlert.Title', { name }), t('calls.callNotAllowedAlert.Message'), [
    { text: t('calls.callNotAllowedAlert.CloseButton') },
  ]);
