import type { EditedProfile } from '@/features/editProfile/records';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';

const text = (name: string) => t(`ageCertification.updateBirthdayAlert.${name}`);

/** A birthday can be changed until the age has been proved; `change` is called when the member is sure. */
export function askToChangeBirthday(
  birthday: string,
  { ageConfirmedAt, birthday: current }: Partial<EditedProfile> = {},
  change: () => void,
): void {
  if (ageConfirmedAt) return showAlert(t('editUserProfile.editAge.AgeConfirmedAtWarn'));
  if (birthday === current) return showAlert(t('editUserProfile.editAge.SameBirthdayWarn'));
  showAlert(
    text('Title'),
    text('Body'),
    [
      { text: text('Cancel'), style: 'cancel' },
      { text: text('Confirm'), onPress: change },
    ],
    { cancelable: false },
  );
}
