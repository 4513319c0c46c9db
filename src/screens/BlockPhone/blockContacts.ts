import { postBulkBlockPhoneActionRequested } from '@/features/blockPhone/actions';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { mobilePhoneNumbers } from '@/platform/contacts/contacts';
import { permissions } from '@/platform/permissions/permissions';
import { dispatch } from '@/store/instance';

const text = (key: string) => t(`settings.blockListPhoneNumber.Alert.${key}`);

const tellNone = () => showAlert(text('NoneBlockablePhoneNumber'));

function offerSettings(): void {
  showAlert(
    text('Confirm'),
    text('DeniedAccessRights'),
    [
      { text: text('Close'), style: 'cancel' },
      { text: text('Change'), onPress: () => void permissions.openSettings() },
    ],
    { cancelable: false },
  );
}

/** Blocks whoever stands in the phone's contacts, if the client may read them. */
async function blockContacts(): Promise<void> {
  let status = await permissions.check('contacts').catch(() => undefined);
  if (status === 'denied') {
    status = await permissions.request('contacts').catch(() => undefined);
    if (status !== 'granted') return; // The member has just said no.
  }
  // Where there are no contacts, there is nothing to change in the settings either.
  if (status === 'unavailable') return tellNone();
  if (status === 'blocked' || status === 'limited') return offerSettings();
  if (status !== 'granted') return;
  const phoneNumbers = await mobilePhoneNumbers();
  if (phoneNumbers.length === 0) return tellNone();
  dispatch(postBulkBlockPhoneActionRequested({ phoneNumbers }));
}

export const askToBlockContacts = (): void =>
  showAlert(
    text('CheckBulkBlock'),
    undefined,
    [
      { text: text('Cancel'), style: 'cancel' },
      { text: text('Block'), onPress: () => void blockContacts() },
    ],
    { cancelable: false },
  );
