import { use, type ComponentProps, type ReactNode } from 'react';
import {
  Platform,
  // oxlint-disable-next-line no-restricted-imports -- The kit's stands on it.
  Pressable as ToolkitPressable,
  StyleSheet,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { t } from '@/localization/translate';

import { CalmContext } from './CalmRows';
import { liftWithoutClick } from './liftWithoutClick';

export interface PressableProps extends Omit<ComponentProps<typeof ToolkitPressable>, 'children' | 'style'> {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The look while it is held, where the usual one wouldn't show. */
  pressedStyle?: StyleProp<ViewStyle>;
  /** For one button of several: whether it is the chosen one. */
  chosen?: boolean;
  /** Shows what else can be done: at a long press, a right click or the menu key, and for reading voices. */
  onMenu?: () => void;
}

const isInBrowser = Platform.OS === 'web';

const styles = StyleSheet.create({
  held: { opacity: 0.7 },
  /** The toolkit's browser half lets presses through to what lies below a button that takes none now, such as a row. */
  idle: isInBrowser ? { pointerEvents: 'auto' } : {},
});

/** The toolkit's browser half waits whether a scroll begins; a button that answers late feels broken. */
const atOnce = isInBrowser ? { delayPressIn: 0 } : undefined;

/** "Pressed" in a browser's words, "selected" in a phone's. */
const chosenState = isInBrowser ? 'aria-pressed' : 'aria-selected';

const menuProps = (onMenu: () => void) =>
  isInBrowser
    ? {
        'aria-haspopup': 'dialog',
        onContextMenu: (event: Event) => {
          // A finger's long press has been answered already.
          if (event.defaultPrevented) return;
          event.preventDefault();
          onMenu();
        },
      }
    : {
        accessibilityActions: [{ name: 'longpress', label: t('common.Menu') }],
        onAccessibilityAction: onMenu,
      };

/**
 * Whatever can be pressed. It dims while it is held, and is a button unless another role is given. With
 * `accessible={false}` it is a mere surface, such as the one beside a sheet: nothing shows that it can be pressed.
 */
export function Pressable({ style, pressedStyle = styles.held, chosen, onMenu, ...props }: PressableProps) {
  const { accessible, disabled, role, onPress } = props;
  const onLongPress = onMenu ?? props.onLongPress;
  const calmUntil = use(CalmContext);
  const isSurface = accessible === false;
  return (
    <ToolkitPressable
      accessibilityRole={isSurface || role ? undefined : 'button'}
      tabIndex={isSurface ? -1 : undefined}
      {...(chosen !== undefined && { [chosenState]: chosen })}
      {...atOnce}
      {...(onMenu && menuProps(onMenu))}
      {...props}
      onLongPress={
        onLongPress &&
        ((event) => {
          liftWithoutClick(event);
          onLongPress(event);
        })
      }
      onPress={
        onPress &&
        ((event) => {
          if (!calmUntil || Date.now() >= calmUntil.current) onPress(event);
        })
      }
      style={
        isSurface
          ? style
          : ({ pressed }) => (disabled ? [styles.idle, style] : pressed ? [style, pressedStyle] : style)
      }
    />
  );
}
