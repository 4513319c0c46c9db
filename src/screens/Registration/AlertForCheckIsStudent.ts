import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';

/** Pupils may not register at any age, so those who could be one are asked. */
export function AlertForCheckIsStudent(answer: (isStudent: boolean) => void): void {
  showAlert(
    t('registration.basic1.checkIsStudentTitle'),
    t('registration.basic1.checkIsStudentBody'),
    [
      { text: t('common.No'), onPress: () => answer(false) },
      { text: t('common.Yes'), onPress: () => answer(true) },
    ],
    { cancelable: false },
  );
}
