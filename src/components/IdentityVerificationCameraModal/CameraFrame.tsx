import { use, type ReactNode } from 'react';
import { Image, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import closeIcon from '@assets/icons/close_btn_white.webp';

import { Pressable } from '@/components/Pressable/Pressable';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

import { CameraFrameHeight, CameraFrameScreenWidth } from './frame';

const { colors, fontSizes, fontWeights } = theme;
const { width } = Layout.screen;

const shutter = width * 0.17;
const corner = 15 * unit;
const outside = -1.5 * unit;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black.hex },
  preview: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  band: { flex: 1, backgroundColor: colors.black.rgba(0.5) },
  solid: { flex: 1, backgroundColor: colors.black.hex },
  above: { paddingBottom: width * 0.1 },
  below: { paddingTop: width * 0.1 },
  row: { flexDirection: 'row', height: CameraFrameHeight },
  frame: {
    width: CameraFrameScreenWidth,
    borderWidth: Math.max(1, 0.25 * unit),
    borderColor: colors.white.hex,
  },
  corner: { position: 'absolute', width: corner, height: corner, borderColor: colors.white.hex },
  close: { alignSelf: 'flex-end', width: 28 * unit, height: 28 * unit },
  pressArea: { alignItems: 'center', justifyContent: 'center' },
  closeIcon: { width: 8 * unit, height: 8 * unit },
  bottom: { alignItems: 'center', justifyContent: 'flex-end' },
  shutter: {
    width: shutter,
    height: shutter,
    borderRadius: shutter / 2,
    backgroundColor: colors.white.hex,
  },
  ring: {
    width: shutter * 0.9,
    height: shutter * 0.9,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: unit,
    borderColor: colors.black.hex,
    borderRadius: shutter * 0.45,
  },
  idle: { opacity: 0.5 },
  // Documents lie: the words stand at their lower edge, for a phone that is held sideways.
  guide: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    transform: [{ rotate: '90deg' }, { translateY: width / 2 - 15 * unit }],
  },
  guideText: {
    color: colors.white.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
});

const thick = 2 * unit;
const corners: ViewStyle[] = [
  { top: outside, left: outside, borderTopWidth: thick, borderLeftWidth: thick },
  { top: outside, right: outside, borderTopWidth: thick, borderRightWidth: thick },
  { bottom: outside, left: outside, borderBottomWidth: thick, borderLeftWidth: thick },
  { bottom: outside, right: outside, borderBottomWidth: thick, borderRightWidth: thick },
];

export interface CameraFrameProps {
  /** What the camera sees. */
  children: ReactNode;
  isReady: boolean;
  /** A photo is being taken. */
  isBusy?: boolean;
  onShutter: () => void;
  onClose: () => void;
}

/** A camera's picture with the frame into which a document belongs. */
export function CameraFrame({ children, isReady, isBusy = false, onShutter, onClose }: CameraFrameProps) {
  const { top, bottom } = use(SafeAreaInsetsContext) ?? { top: 0, bottom: 0 };
  const isIdle = !isReady || isBusy;
  return (
    <View style={styles.screen}>
      <View style={styles.preview}>{children}</View>
      <View style={[styles.band, styles.above]}>
        <View style={[styles.solid, { paddingTop: top }]}>
          <Pressable
            accessibilityLabel={t('common.Close')}
            onPress={onClose}
            style={[styles.close, styles.pressArea]}
          >
            <Image source={closeIcon} style={styles.closeIcon} />
          </Pressable>
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.band} />
        <View style={styles.frame}>
          {corners.map((place, index) => (
            <View key={index} style={[styles.corner, place]} />
          ))}
        </View>
        <View style={styles.band} />
      </View>
      <View style={[styles.band, styles.below]}>
        <View style={[styles.solid, styles.bottom, { paddingBottom: bottom + 10 * unit }]}>
          <Pressable
            accessibilityLabel={t('imagePickerActionSheet.TakeAPicture')}
            aria-disabled={isIdle}
            aria-busy={isBusy}
            disabled={isIdle}
            onPress={onShutter}
            style={[styles.shutter, styles.pressArea, isIdle && styles.idle]}
          >
            <View style={styles.ring}>{isBusy && <Spinner color={colors.black.hex} />}</View>
          </Pressable>
        </View>
      </View>
      <View pointerEvents="none" style={styles.guide}>
        <Text numberOfLines={1} style={styles.guideText}>
          {t('identityVerificationCameraModal.TakePhotoGuide')}
        </Text>
      </View>
    </View>
  );
}
