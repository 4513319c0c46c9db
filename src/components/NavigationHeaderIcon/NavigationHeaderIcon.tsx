/*
 * Draws an icon as a header button with an optional alert mark at its upper right. The mark is
 * told as well as drawn: its meaning is joined to the accessibility label, so a reading voice
 * passes it on.
 */
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';

import alert from '@assets/icons/alert/alert.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { t } from '@/localization/translate';
import { unit } from '@/theme/theme';

export interface NavigationHeaderIconProps {
  iconSource: ImageSourcePropType;
  /** The button's width in base units. */
  iconSize?: number;
  onPress?: () => void;
  testID?: string;
  isAlertShowed?: boolean;
  accessibilityLabel?: string;
}

/**
 * The width is missing here because it is worked out at render: an `iconSize` that is undefined or
 * 0 counts as 20, and a result below 44 points is raised to 44, so a size that comes to 30 still
 * gives 44.
 */
const styles = StyleSheet.create({
  button: { height: 44, padding: unit * 3, alignItems: 'center', justifyContent: 'center' },
  icon: { width: '80%', height: '80%' },
  // At the icon's edge, so that it hides no more than a corner.
  alert: { position: 'absolute', top: 2 * unit, right: unit, width: 7 * unit, height: 7 * unit },
});

/** An icon button of a navigation header. */
export const NavigationHeaderIcon = ({
  iconSource,
  iconSize,
  onPress,
  testID,
  isAlertShowed = false,
  accessibilityLabel,
}: NavigationHeaderIconProps) => (
  <Pressable
    accessibilityLabel={[accessibilityLabel, isAlertShowed && t('common.NeedsLook')]
      .filter(Boolean)
      .join(', ')}
    onPress={onPress}
    testID={testID}
    hitSlop={4}
    style={[styles.button, { width: Math.max((iconSize || 20) * unit, 44) }]}
  >
    <Image source={iconSource} resizeMode="contain" style={styles.icon} />
    {isAlertShowed && <Image source={alert} resizeMode="contain" style={styles.alert} />}
  </Pressable>
);
