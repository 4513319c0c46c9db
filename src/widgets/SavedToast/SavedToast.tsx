import { useState } from 'react';

import check from '@assets/icons/profile-detail/check.webp';

import { CompletionToast } from '@/components/CompletionToast/CompletionToast';
import { editProfileUpdateCompleteSelector } from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

/** Says after each change of the own profile that it has been saved. */
export function SavedToast() {
  // It holds only until the profile has come back with the change.
  const isSaved = useAppSelector(editProfileUpdateCompleteSelector);
  const [wasSaved, setWasSaved] = useState(isSaved);
  const [changes, setChanges] = useState(0);
  if (wasSaved !== isSaved) {
    setWasSaved(isSaved);
    if (isSaved) setChanges(changes + 1);
  }
  if (changes === 0) return null;
  return (
    <CompletionToast
      key={changes}
      icon={check}
      message={t('editUserProfile.toastText.Saved')}
      onCompletion={() => setChanges(0)}
    />
  );
}
