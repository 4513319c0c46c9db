import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { theme, unit } from '@/theme/theme';

const { colors } = theme;

/** High enough for a label in two lines; larger letters make it higher. */
export const faceHeight = 30 * unit;

const styles = StyleSheet.create({
  face: {
    flex: 1,
    minHeight: faceHeight,
    borderRadius: 8 * unit,
    backgroundColor: colors.white.hex,
    boxShadow: theme.boxShadow.general,
    elevation: 4,
  },
  inner: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4 * unit,
    overflow: 'hidden',
    paddingHorizontal: 5 * unit,
    borderRadius: 8 * unit,
  },
  rim: { flexGrow: 1, padding: 2, borderRadius: 8 * unit },
  white: { backgroundColor: colors.white.hex, borderRadius: 8 * unit - 2 },
});

interface RecruitFaceProps {
  /** What eyes see on it. */
  name: string;
  onPress: () => void;
  /** Without it, it is white. One colour needs to be given twice. */
  gradient?: LinearGradientProps['colors'];
  /** The gradient is only its rim. */
  isRimmed?: boolean;
  testID?: string;
  children: ReactNode;
}

/** One of the two buttons above the posts, by which the member calls for a date. */
export const RecruitFace = ({
  name,
  onPress,
  gradient,
  isRimmed = false,
  testID,
  children,
}: RecruitFaceProps) => (
  <Pressable accessibilityLabel={name} onPress={onPress} testID={testID} style={styles.face}>
    {gradient && isRimmed ? (
      <LinearGradient colors={gradient} style={styles.rim}>
        <View style={[styles.inner, styles.white]}>{children}</View>
      </LinearGradient>
    ) : gradient ? (
      <LinearGradient colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.inner}>
        {children}
      </LinearGradient>
    ) : (
      <View style={styles.inner}>{children}</View>
    )}
  </Pressable>
);
