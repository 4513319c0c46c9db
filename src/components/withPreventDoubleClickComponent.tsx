import { useRef, type ComponentType } from 'react';

/** Two taps this close are one hurried tap; nobody has seen yet what the first one opened. */
const sameTapMs = 500;

/** The touchable, which presses once where a hurried finger taps twice: for what opens, closes or leaves. */
export function withPreventDoubleClickComponent<Press extends unknown[], Props extends object>(
  Touchable: ComponentType<Props & { onPress?: (...press: Press) => void }>,
) {
  return function SinglePress({ onPress, ...props }: Props & { onPress?: (...press: Press) => void }) {
    const lastPress = useRef(-Infinity);
    const pressOnce = (...press: Press) => {
      if (performance.now() - lastPress.current < sameTapMs) return;
      lastPress.current = performance.now();
      onPress?.(...press);
    };
    return <Touchable {...(props as Props)} onPress={onPress && pressOnce} />;
  };
}
