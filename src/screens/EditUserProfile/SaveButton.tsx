import { Platform } from 'react-native';

import { TextButton } from '@/components/TextButton/TextButton';
import { editProfileUpdateRequestingSelector } from '@/features/editProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

/** Phones keep a header's buttons off the edge by themselves. */
const style = Platform.select({ web: { paddingHorizontal: unit * 8 } });

/** Stands in an editor's header. */
export function SaveButton({ isEnabled, onPress }: { isEnabled: boolean; onPress: () => void }) {
  const isSaving = useAppSelector(editProfileUpdateRequestingSelector);
  const isReady = isEnabled && !isSaving;
  return (
    <TextButton
      text={t('common.Save')}
      textColor={(isReady ? theme.colors.black : theme.colors.greyText).hex}
      disabled={!isReady}
      onPress={onPress}
      style={style}
    />
  );
}
