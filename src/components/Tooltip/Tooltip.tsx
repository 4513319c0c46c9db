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

export interface TooltipPlace {
  x: number;
  y: number;
}

/** Where a finger or a pointer is. */
export const placeOf = ({ nativeEvent }: GestureResponderEvent): TooltipPlace => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
});

interface TooltipProps {
  title: string;
  /** It is shown above this point; without one it is gone. */
  place: TooltipPlace | undefined;
  onPress: () => void;
  /** A tap beside it, or the back button. */
  onClose: () => void;
}

/** The one thing that can be done with what the member holds down. */
export function Tooltip({ title, place, onPress, onClose }: TooltipProps) {
  const window = useWindowDimensions();
  const left = Math.min(Math.max((place?.x ?? 0) - width / 2, distance), window.width - width - distance);
  const top = Math.max((place?.y ?? 0) - height - 2 * distance, distance);
  return (
    <Overlay isVisible={place !== undefined} name={title} onDismiss={onClose} backdropOpacity={0}>
      <View pointerEvents="box-none" style={styles.layer}>
        <View pointerEvents="box-none" style={[styles.place, { left, top }]}>
          <Pressable onPress={onPress} style={styles.tip}>
            <Text style={styles.text}>{title}</Text>
          </Pressable>
        </View>
      </View>
    </Overlay>
  );
}
