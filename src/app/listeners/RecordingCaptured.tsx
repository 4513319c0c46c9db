import { useEffect, useState } from 'react';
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
import { navigationRef } from '@/routes/navigationRef';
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

/** After so many milliseconds a screen that comes as a modal has begun to. */
const modalBeginsMs = 300;

/** Counts what may have laid a screen above the cover: a modal one that a link opens, for example. */
function useOpenings(): number {
  const [openings, setOpenings] = useState(0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const count = () => setOpenings((last) => last + 1);
    const stop = navigationRef.addListener('state', () => {
      count();
      clearTimeout(timer);
      timer = setTimeout(count, modalBeginsMs);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);
  return openings;
}

/** Lies in the window itself, above what stands there; there anew, also above what has come since. Overlays make way. */
function Cover() {
  useEffect(() => systemScreen.add(), []);
  return (
    <FullWindowOverlay key={useOpenings()}>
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
