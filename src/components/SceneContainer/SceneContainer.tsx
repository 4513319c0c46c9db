import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

export interface SceneContainerProps {
  children?: ReactNode;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({ scene: { flexGrow: 1 } });

/** The outer box of a screen, clear of notches and bars on all sides. */
export const SceneContainer = ({ children, testID, style }: SceneContainerProps) => (
  <SafeAreaView edges={['top', 'right', 'bottom', 'left']} testID={testID} style={[styles.scene, style]}>
    {children}
  </SafeAreaView>
);
