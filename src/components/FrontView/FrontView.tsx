import { useEffect, useRef, type ComponentRef } from 'react';
import { Platform, View, type ViewProps } from 'react-native';

/** Lies beside or below others: neither a browser's Tab key nor a reading voice gets there unless it is in front. */
export function FrontView({ isInFront, ...props }: ViewProps & { isInFront: boolean }) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (Platform.OS === 'web' && view.current) Object.assign(view.current, { inert: !isInFront });
  }, [isInFront]);
  return (
    <View
      ref={view}
      accessibilityElementsHidden={!isInFront}
      importantForAccessibility={isInFront ? 'auto' : 'no-hide-descendants'}
      {...props}
    />
  );
}
