import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { editProfileUpdateRequestingSelector } from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

/** Covers an editor while what was entered is on its way. */
export function SavingIndicator() {
  const isSaving = useAppSelector(editProfileUpdateRequestingSelector);
  return <DarkIndicator loading={isSaving} text={t('editUserProfile.darkIndicatorText.Saving')} />;
}
