/*
 * Shows the menu button in its two designs, with the same actions behind both.
 */
import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { ButtonColorType } from './buttonColorType';
import { MenuButton } from './MenuButton';

import { View } from 'react-native';

/**
 * Made anew for each story; the handlers do nothing, so choosing one just closes the sheet.
 */
const actions = () => [
  { name: t('common.SeeMore'), onPress: () => {} },
  { name: t('common.No'), onPress: () => {}, buttonColorType: ButtonColorType.Red },
  { name: t('common.Cancel'), onPress: () => {} },
];

export const stories: Stories = {
  Filled: () => <MenuButton actions={actions()} />,
  // A dark ground lies behind the white design to set it off.
  Hollow: () => (
    <View style={{ backgroundColor: theme.colors.blackPrimary.hex }}>
      <MenuButton actions={actions()} whiteCircleDesign />
    </View>
  ),
};
