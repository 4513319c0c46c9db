import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, Vibration, View } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { reducedMotion } from '@/platform/reducedMotion/reducedMotion';
import { theme } from '@/theme/theme';

export interface PinPadProps {
  title: string;
  /** Shown in the title's place for a while after a wrong entry. */
  failedTitle: string;
  deleteText: string;
  /** Called with the four digits; answers whether they were right. */
  onEntered: (pin: string) => Promise<boolean>;
}

const pinLength = 4;
const keys = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '', '0', 'delete'] as const;
const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  pad: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 36 },
  title: { fontSize: fontSizes.medium.pixels, fontWeight: fontWeights.bold.numerical, textAlign: 'center' },
  dots: { flexDirection: 'row', gap: 20 },
  dot: { width: 14, height: 14, borderRadius: 7, borderWidth: 1.5, borderColor: colors.quorelPurple.hex },
  filled: { backgroundColor: colors.quorelPurple.hex },
  keys: { width: 264, flexDirection: 'row', flexWrap: 'wrap', rowGap: 14, columnGap: 24 },
  key: { width: 72, height: 72, borderRadius: 36, alignItems: 'center', justifyContent: 'center' },
  digitKey: { backgroundColor: colors.backgroundColor.hex },
  digit: { fontSize: fontSizes.largest.pixels },
  delete: { fontSize: fontSizes.small.pixels, color: colors.quorelPurple.hex },
});

/** Four dots and ten digits. A wrong entry shakes, says so, and can be tried again. */
export function PinPad({ title, failedTitle, deleteText, onEntered }: PinPadProps) {
  const [entry, setEntry] = useState('');
  const [hasFailed, setFailed] = useState(false);
  const [shake] = useState(() => new Animated.Value(0));
  const clearing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(clearing.current), []);

  function fail() {
    setFailed(true);
    Vibration.vibrate(500);
    const swing = (toValue: number) =>
      Animated.timing(shake, { toValue, duration: 60, useNativeDriver: Platform.OS !== 'web' });
    if (!reducedMotion.isWanted()) Animated.sequence([12, -12, 8, -8, 0].map(swing)).start();
    clearing.current = setTimeout(() => {
      setFailed(false);
      setEntry('');
    }, 3000);
  }

  async function press(key: string) {
    if (key === 'delete') return setEntry(entry.slice(0, -1));
    // A new digit after a wrong entry starts the next one: nobody has to wait.
    const next = hasFailed ? key : entry + key;
    clearTimeout(clearing.current);
    setFailed(false);
    setEntry(next);
    if (next.length < pinLength) return undefined;
    // Whoever asks for several entries finds the pad empty again after each.
    return (await onEntered(next)) ? setEntry('') : fail();
  }

  return (
    <View style={styles.pad}>
      <Text style={styles.title} accessibilityLiveRegion="polite">
        {hasFailed ? failedTitle : title}
      </Text>
      <Animated.View
        accessible
        accessibilityLabel={`${entry.length} / ${pinLength}`}
        style={[styles.dots, { transform: [{ translateX: shake }] }]}
      >
        {Array.from({ length: pinLength }, (_, index) => (
          <View key={index} style={[styles.dot, index < entry.length && styles.filled]} />
        ))}
      </Animated.View>
      <View style={styles.keys}>
        {keys.map((key) =>
          key === '' ? (
            <View key="gap" style={styles.key} />
          ) : (
            <Pressable
              key={key}
              disabled={key === 'delete' ? entry === '' : entry.length === pinLength && !hasFailed}
              onPress={() => void press(key)}
              style={[styles.key, key !== 'delete' && styles.digitKey]}
            >
              <Text style={key === 'delete' ? styles.delete : styles.digit}>
                {key === 'delete' ? deleteText : key}
              </Text>
            </Pressable>
          ),
        )}
      </View>
    </View>
  );
}
