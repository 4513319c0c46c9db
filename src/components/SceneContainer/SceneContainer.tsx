import { use, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext, SafeAreaView, type Edge } from 'react-native-safe-area-context';

export interface SceneContainerProps {
  children?: ReactNode;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({ scene: { flexGrow: 1 } });

const sides: Edge[] = ['right', 'bottom', 'left'];
const allAround: Edge[] = ['top', ...sides];

/** The outer box of a screen, clear of notches and bars on all sides. */
export function SceneContainer({ children, testID, style }: SceneContainerProps) {
  // Phones go by the window alone, and would leave the status bar's height free below the bar of a call, too.
  const isBelowBar = use(SafeAreaInsetsContext)?.top === 0;
  return (
    <SafeAreaView edges={isBelowBar ? sides : allAround} testID={testID} style={[styles.scene, style]}>
      {children}
    </SafeAreaView>
  );
}
