import {
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  useSyncExternalStore,
  type ComponentRef,
  type ReactNode,
} from 'react';
import {
  // oxlint-disable-next-line no-restricted-imports -- The kit's overlays stand on it.
  Modal,
  Platform,
  StyleSheet,
  TextInput,
  View,
} from 'react-native';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { FullWindowOverlay } from 'react-native-screens';

import { windowLayers } from '@/platform/hosts/windowLayers';
import { systemScreen } from '@/platform/systemSheet/systemScreen';

import type { LayerProps } from './contract';
import { holdFocus } from './holdFocus';

const styles = StyleSheet.create({ fill: { flex: 1 }, away: { display: 'none' } });

/** The layer reaches up to the notch, also over a screen that begins below it. */
function UpToNotch({ children }: { children: ReactNode }) {
  const insets = use(SafeAreaInsetsContext);
  const top = Math.max(insets?.top ?? 0, initialWindowMetrics?.insets.top ?? 0);
  return <SafeAreaInsetsContext value={insets && { ...insets, top }}>{children}</SafeAreaInsetsContext>;
}

/**
 * Above everything that the client shows. iOS opens one modal at a time, and none over a screen that came as
 * one: there the layer lies in the window itself.
 */
export function WindowLayer({ name, onBack, testID, children }: LayerProps) {
  const layer = useRef<ComponentRef<typeof View>>(null);
  const isAway = useSyncExternalStore(systemScreen.subscribe, systemScreen.isOpen);
  // Read while drawing: a field inside may take the keyboard as soon as it is there.
  const [field] = useState(() => TextInput.State.currentlyFocusedInput());
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    if (field && TextInput.State.currentlyFocusedInput() === field) field.blur();
    const close = windowLayers.add(() => goBack());
    const release = holdFocus(layer.current, { onEscape: () => {} });
    return () => {
      close();
      release();
    };
  }, [field]);
  if (Platform.OS === 'ios') {
    return (
      <FullWindowOverlay>
        <View
          ref={layer}
          style={isAway ? styles.away : styles.fill}
          onAccessibilityEscape={onBack}
          testID={testID}
        >
          <UpToNotch>{children}</UpToNotch>
        </View>
      </FullWindowOverlay>
    );
  }
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={onBack}
      accessibilityLabel={name}
      testID={testID}
    >
      <UpToNotch>{children}</UpToNotch>
    </Modal>
  );
}
