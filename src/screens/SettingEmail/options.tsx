import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';

import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { TextButton } from '@/components/TextButton/TextButton';
import { updateEmailRequested } from '@/features/settingEmail/actions';
import { editingEmailSelector } from '@/features/settingEmail/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';

/** Phones keep a header's buttons off the edge by themselves. */
const saveStyle = Platform.select({ web: { paddingHorizontal: theme.sizes.base.pixels * 10 } });

function SaveButton() {
  const dispatch = useAppDispatch();
  const email = useAppSelector(editingEmailSelector);
  const isEmpty = email.trim() === '';
  return (
    <TextButton
      text={t('settingEmail.Save')}
      textColor={(isEmpty ? theme.colors.greyText : theme.colors.black).hex}
      disabled={isEmpty}
      onPress={() => dispatch(updateEmailRequested({ email }))}
      style={saveStyle}
    />
  );
}

export const SettingEmailOptions = (): NativeStackNavigationOptions => ({
  ...settingsFormOptions('settingEmail.HeaderTitle')(),
  headerRight: () => <SaveButton />,
});
