import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { t } from '@/localization/translate';

/** The header of an editor, whose way back has no text. */
export const editorHeader = (titleKey: string) => (): NativeStackNavigationOptions => ({
  title: t(titleKey),
  headerTitleAlign: 'center',
  headerBackButtonDisplayMode: 'minimal',
});
