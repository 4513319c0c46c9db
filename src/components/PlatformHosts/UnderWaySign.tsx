import { useEffect, useState, useSyncExternalStore } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Spinner } from '@/components/Spinner/Spinner';
import { t } from '@/localization/translate';
import { announce } from '@/platform/announce/announce';
import { underWay } from '@/platform/hosts/underWay';
import { theme } from '@/theme/theme';

/** What is there in a moment shows no sign of waiting. */
const patienceMs = 400;
/** One thing may follow on the other, such as the cropper's code on the photo. */
const gapMs = 50;

const styles = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    position: 'fixed' as ViewStyle['position'],
    // A sheet or an alert may have been pressed.
    zIndex: 3,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  ground: {
    padding: 12,
    borderRadius: 24,
    backgroundColor: theme.colors.white.hex,
    boxShadow: theme.boxShadow.card,
  },
});

/** Shows that a press was heard while nothing else does. It takes no press. */
export function UnderWaySign() {
  const isUnderWay = useSyncExternalStore(underWay.subscribe, underWay.isAny);
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setShown, isUnderWay ? patienceMs : gapMs, isUnderWay);
    return () => clearTimeout(timer);
  }, [isUnderWay]);
  useEffect(() => {
    if (isShown) announce(t('common.Loading'));
  }, [isShown]);
  if (!isShown) return null;
  return createPortal(
    <View style={styles.window}>
      <View style={styles.ground}>
        <Spinner />
      </View>
    </View>,
    document.body,
  );
}
