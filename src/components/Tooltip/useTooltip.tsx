import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type GestureResponderEvent } from 'react-native';

import { Overlay } from '@/components/Overlay/Overlay';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';

const width = 80 * unit;
const height = 44;
/** Keeps it clear of the finger, and of the window's edges. */
const distance = 8 * unit;

const styles = StyleSheet.create({
  layer: { flex: 1 },
  place: { position: 'absolute', width, alignItems: 'center' },
  tip: {
    minHeight: height,
    justifyContent: 'center',
    paddingHorizontal: 8 * unit,
    borderRadius: 5 * unit,
    backgroundColor: theme.colors.nearlyBlack.hex,
  },
  text: {
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.small.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
});

interface Shown {
  x: number;
  y: number;
  isVisible: boolean;
}

/**
 * The one thing that can be done with what a member holds down, offered above their finger. `show` is for
 * `onLongPress`, `tooltip` stands anywhere beside it; until then it costs nothing, so long lists may have many.
 */
export function useTooltip(title: string, onPress: () => void) {
  const window = useWindowDimensions();
  const [shown, setShown] = useState<Shown>();
  const close = () => setShown((last) => last && { ...last, isVisible: false });
  const show = ({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) =>
    setShown({ x, y, isVisible: true });

  if (!shown) return { show, tooltip: null };
  const left = Math.min(Math.max(shown.x - width / 2, distance), window.width - width - distance);
  const top = Math.max(shown.y - height - 2 * distance, distance);
  const tooltip = (
    <Overlay
      isVisible={shown.isVisible}
      name={title}
      onDismiss={close}
      onHidden={() => setShown(undefined)}
      backdropOpacity={0}
    >
      <View pointerEvents="box-none" style={styles.layer}>
        <View pointerEvents="box-none" style={[styles.place, { left, top }]}>
          <Pressable
            onPress={() => {
              close();
              onPress();
            }}
            style={styles.tip}
          >
            <Text style={styles.text}>{title}</Text>
          </Pressable>
        </View>
      </View>
    </Overlay>
  );
  return { show, tooltip };
}
