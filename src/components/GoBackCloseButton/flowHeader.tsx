import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { t } from '@/localization/translate';

import { GoBackCloseButton } from './GoBackCloseButton';

/** The header of a flow that lies over the other screens: its first one is closed, by the button with this id. */
export const flowHeader = (titleKey: string, closeId?: string) => (): NativeStackNavigationOptions => ({
  title: t(titleKey),
  headerTitleAlign: 'center',
  headerBackButtonDisplayMode: 'minimal',
  ...(closeId && { headerLeft: () => <GoBackCloseButton testID={closeId} /> }),
});
