import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Circle } from '@/components/Circle/Circle';
import { Pressable } from '@/components/Pressable/Pressable';
import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { theme, unit } from '@/theme/theme';

import { ButtonColorType } from './buttonColorType';

export interface MenuAction {
  name: string;
  onPress: () => void;
  buttonColorType?: ButtonColorType;
}

export interface MenuButtonProps {
  /** The sheet's entries; the last one cancels. */
  actions: MenuAction[];
  testID?: string;
  disabled?: boolean;
  /** The caller's menu counts as open: a press opens no second one. */
  isMainMenuOpened?: boolean;
  openMainMenu?: () => void;
  /** Hollow white dots, for pictures. */
  whiteCircleDesign?: boolean;
  /** Of the filled dots. */
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center', padding: unit * 5 },
  dots: {
    width: unit * 11,
    height: unit * 11,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  hollow: { borderWidth: 1, borderColor: theme.colors.white.hex, backgroundColor: 'transparent' },
});

/** Three dots that open a sheet of actions. */
export function MenuButton({
  actions,
  testID,
  disabled = false,
  isMainMenuOpened = false,
  openMainMenu,
  whiteCircleDesign = false,
  style,
}: MenuButtonProps) {
  const press = () => {
    openMainMenu?.();
    if (isMainMenuOpened) return;
    const red = actions.findIndex((action) => action.buttonColorType === ButtonColorType.Red);
    showActionSheet(
      {
        options: actions.map((action) => action.name),
        cancelButtonIndex: actions.length - 1,
        destructiveButtonIndex: red < 0 ? undefined : red,
      },
      (index) => actions[index]?.onPress(),
      // A tap beside the sheet cancels, so that the caller's own state is cleared.
      () => actions.at(-1)?.onPress(),
    );
  };
  return (
    <Pressable
      accessibilityLabel={t('common.Menu')}
      disabled={disabled}
      onPress={press}
      testID={testID}
      style={styles.button}
    >
      <View style={styles.dots}>
        {[0, 1, 2].map((dot) => (
          <Circle key={dot} size={6} style={whiteCircleDesign ? styles.hollow : style} />
        ))}
      </View>
    </Pressable>
  );
}
