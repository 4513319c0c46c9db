/*
 * Turns the store's two update flags into feedback: a toast for a finished update and an indicator
 * for a running one. ChangeFeedback joins both for a screen that stays mounted through several
 * updates.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import check from '@assets/icons/profile-detail/check.webp';

import { CompletionToast } from '@/components/CompletionToast/CompletionToast';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import {
  editProfileUpdateCompleteSelector,
  editProfileUpdateRequestingSelector,
} from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

export const SavedToast = ({ onCompletion }: { onCompletion?: () => void }) => (
  <CompletionToast icon={check} message={t('editUserProfile.toastText.Saved')} onCompletion={onCompletion} />
);

export function SavingIndicator() {
  const isSaving = useAppSelector(editProfileUpdateRequestingSelector);
  return <DarkIndicator loading={isSaving} text={t('editUserProfile.darkIndicatorText.Saving')} />;
}

/** For screens that stay open after a change: tells what becomes of each one made here. */
export function ChangeFeedback() {
  const isFocused = useIsFocused();
  // An update that completes and is reset while another screen is in front raises no toast here.
  const isComplete = useAppSelector(editProfileUpdateCompleteSelector) && isFocused;
  // Starting from the current flag means that a completion already standing at mount isn't
  // counted.
  const [saved, setSaved] = useState({ isComplete, count: 0 });
  // The profile is back long before the toast has been read.
  if (saved.isComplete !== isComplete) {
    // Only a change to true adds one: false, true, false, true gives 0, 1, 1, 2. The toast thus
    // outlives the flag's reset, and the new key mounts a fresh one next time.
    setSaved({ isComplete, count: saved.count + Number(isComplete) });
  }
  return (
    <>
      {saved.count > 0 && <SavedToast key={saved.count} />}
      <SavingIndicator />
    </>
  );
}
