/*
 * Draws a member's presence as a small coloured dot, or as an eye in private mode. Privacy is
 * checked first, so the eye is the same whether the member is online or not.
 */
import { StyleSheet, View } from 'react-native';

import eye from '@assets/icons/eye/private_mode_icon.webp';

import { Image } from '@/components/Image/Image';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

/**
 * A radius of half the side would already give a circle; a larger one looks the same.
 */
const dot = { width: unit * 4, height: unit * 4, borderRadius: unit * 4 };

const styles = StyleSheet.create({
  eye: { width: unit * 7, height: unit * 7 },
  online: { ...dot, backgroundColor: theme.colors.online.hex },
  offline: { ...dot, backgroundColor: theme.colors.offlineDot.hex },
});

export interface OnlineDotProps {
  isOnline?: boolean;
  /** In private mode an eye stands in the dot's place. */
  isPrivate?: boolean;
}

/** Whether a member is there right now. */
export function OnlineDot({ isOnline = false, isPrivate = false }: OnlineDotProps) {
  if (isPrivate)
    return (
      <Image
        source={eye}
        resizeMode="contain"
        tintColor={theme.colors.greyText.hex}
        accessibilityLabel={t('profileDetail.onlineStatus.Private')}
        style={styles.eye}
      />
    );
  // Only the online dot has a role and a label; the offline one leaves a reading voice nothing to
  // say.
  return (
    <View
      accessibilityRole={isOnline ? 'image' : undefined}
      accessibilityLabel={isOnline ? t('profileDetail.onlineStatus.Online') : undefined}
      style={isOnline ? styles.online : styles.offline}
    />
  );
}
