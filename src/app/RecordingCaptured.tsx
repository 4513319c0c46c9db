import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';

import warning from '@assets/icons/captured_detector_alert/alert.webp';

import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { phoneNumberSelector } from '@/features/login/selectors';
import { t } from '@/localization/translate';
import { useIsRecorded } from '@/platform/recording/recording';
import { settings } from '@/platform/settings/settings';
import { systemScreen } from '@/platform/systemSheet/systemScreen';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  cover: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10 * unit,
    padding: 16 * unit,
    backgroundColor: colors.black.hex,
  },
  picture: { width: 60 * unit, height: 60 * unit },
  text: {
    color: colors.accentRed.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
});

/** Lies in the window itself, above what stands there and what opens later. Overlays lie there, too, and make way. */
function Cover() {
  useEffect(() => systemScreen.add(), []);
  return (
    <FullWindowOverlay>
      <View accessibilityViewIsModal style={styles.cover}>
        <Image source={warning} resizeMode="contain" style={styles.picture} />
        <Text style={styles.text}>{t('recodingCapturedDetector.alert')}</Text>
      </View>
    </FullWindowOverlay>
  );
}

/** Hides everything from whoever records a signed-in member's screen. The service's own phones may. */
export function RecordingCaptured() {
  const isRecorded = useIsRecorded();
  const phoneNumber = useAppSelector(phoneNumberSelector);
  if (!isRecorded || phoneNumber?.startsWith(settings.RECORDING_PHONE_PREFIX)) return null;
  return <Cover />;
}
