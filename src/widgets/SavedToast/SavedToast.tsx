import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { editProfileUpdateCompleteSelector } from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

/** Says after each change of the own profile that it has been saved. */
export const SavedToast = () => (
  <ToastWhenDone
    isDone={useAppSelector(editProfileUpdateCompleteSelector)}
    message={t('editUserProfile.toastText.Saved')}
  />
);
