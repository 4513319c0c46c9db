/*
 * Draws the button that submits an editor, and takes from the store whether an update is under
 * way.
 */
import { HeaderTextButton } from '@/components/TextButton/HeaderTextButton';
import { editProfileUpdateRequestingSelector } from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

/** Stands in an editor's header. */
export function SaveButton({ isEnabled, onPress }: { isEnabled: boolean; onPress: () => void }) {
  const isSaving = useAppSelector(editProfileUpdateRequestingSelector);
  // The caller's wish alone isn't enough: while an update is requested the button stays disabled.
  const isReady = isEnabled && !isSaving;
  return <HeaderTextButton text={t('common.Save')} disabled={!isReady} onPress={onPress} />;
}
