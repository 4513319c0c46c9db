import { useEffect, useEffectEvent, useRef, type ComponentRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { followPull } from './followPull';
import type { SheetDragProps } from './pull';

const styles = StyleSheet.create({ shrinking: { flexShrink: 1 } });

/**
 * Follows the finger down, once what scrolls inside has reached its upper end. Written for the browser: sheets
 * belong to the first screen, which doesn't wait for the gestures' library.
 */
export function SheetDrag({ onAway, children }: SheetDragProps & { children: ReactNode }) {
  const sheet = useRef<ComponentRef<typeof View>>(null);
  const leave = useEffectEvent(() => onAway?.());
  const canLeave = Boolean(onAway);
  useEffect(() => {
    const element: unknown = sheet.current;
    return canLeave && element instanceof HTMLElement ? followPull(element, () => leave()) : undefined;
  }, [canLeave]);
  return (
    <View ref={sheet} style={styles.shrinking}>
      {children}
    </View>
  );
}
