import { useCallback, useLayoutEffect, useRef } from 'react';
import { View, type LayoutChangeEvent, type ViewProps } from 'react-native';

/**
 * What a list puts each row into. In browsers, a row hears of its size a moment late: it may have moved up by then, as one
 * above it has left, and the list would look for it at its former place, behind the end.
 */
export function Cell({ onLayout, ...props }: ViewProps) {
  const latest = useRef(onLayout);
  useLayoutEffect(() => {
    latest.current = onLayout;
  }, [onLayout]);
  return (
    <View {...props} onLayout={useCallback((event: LayoutChangeEvent) => latest.current?.(event), [])} />
  );
}
