import { useEffect, useEffectEvent, useMemo, useRef, useState, type ComponentType } from 'react';
import { Animated, Easing, Platform, StyleSheet, type EasingFunction } from 'react-native';

import { useReducedMotion } from '@/components/useReducedMotion';

import { animations, styleAlong, type AnimationName, type Keyframes } from './animations';

const easings = {
  linear: Easing.linear,
  ease: Easing.ease,
  'ease-in': Easing.in(Easing.quad),
  'ease-out': Easing.out(Easing.quad),
  'ease-in-out': Easing.inOut(Easing.quad),
} as const;

export interface AnimatableProps {
  /** Plays when the element first shows, and again whenever this changes. */
  animation?: AnimationName | Keyframes;
  /** In milliseconds. */
  duration?: number;
  delay?: number;
  easing?: keyof typeof easings | EasingFunction;
  iterationCount?: number | 'infinite';
  /** Keeps the animation smooth while the client is busy; for elements that hand on their `ref`. */
  useNativeDriver?: boolean;
  /** Called once for each animation that has run to its end. */
  onAnimationEnd?: () => void;
  /** Numbers of the style, such as "opacity", that glide to a new value. */
  transition?: readonly string[];
}

const isNative = Platform.OS !== 'web';
const drivenNatively = new Set(['opacity']);

function useAnimation(props: AnimatableProps) {
  const { animation, duration, delay = 0, easing = 'ease-out', iterationCount = 1, useNativeDriver } = props;
  const keyframes = typeof animation === 'string' ? animations[animation] : animation;
  // Callers may make their frames anew at each drawing; only other frames are another animation.
  const key = keyframes && JSON.stringify(keyframes);
  const playing = useMemo(() => {
    const progress = new Animated.Value(0);
    return { progress, style: key && styleAlong(JSON.parse(key) as Keyframes, progress) };
  }, [key]);
  const ended = useEffectEvent(() => props.onAnimationEnd?.());
  const create = useEffectEvent(() => {
    const once = Animated.timing(playing.progress, {
      toValue: 1,
      duration: duration ?? (typeof animation === 'string' ? 300 : 1000),
      easing: typeof easing === 'string' ? easings[easing] : easing,
      useNativeDriver: isNative && Boolean(useNativeDriver),
    });
    if (iterationCount === 1) return once;
    return Animated.loop(once, { iterations: iterationCount === 'infinite' ? -1 : iterationCount });
  });

  const isStill = useReducedMotion();

  useEffect(() => {
    if (!playing.style) return undefined;
    const run = create();
    const start = () => {
      if (!isStill) return run.start(({ finished }) => finished && ended());
      playing.progress.setValue(1);
      return ended();
    };
    const timer = delay > 0 ? setTimeout(start, delay) : void start();
    return () => {
      clearTimeout(timer);
      run.stop();
    };
  }, [playing, delay, isStill]);

  return playing.style;
}

function useTransition(names: readonly string[], style: unknown, useNativeDriver = false) {
  const target = (StyleSheet.flatten(style as object) ?? {}) as Record<string, unknown>;
  const numbers = names.flatMap((name) => {
    const number = target[name];
    return typeof number === 'number' ? [[name, number] as const] : [];
  });
  const [values] = useState(
    () => new Map(numbers.map(([name, number]) => [name, new Animated.Value(number)])),
  );
  const targets = JSON.stringify(numbers);

  useEffect(() => {
    const moves = (JSON.parse(targets) as [string, number][]).flatMap(([name, toValue]) => {
      const value = values.get(name);
      const native = isNative && useNativeDriver && drivenNatively.has(name);
      return value ? [Animated.timing(value, { toValue, duration: 200, useNativeDriver: native })] : [];
    });
    const all = Animated.parallel(moves);
    all.start();
    return () => all.stop();
  }, [targets, useNativeDriver, values]);

  return Object.fromEntries(values);
}

const noNames: readonly string[] = [];

/** An element that keeps its reference to itself would stand still, perhaps unseen: say so to its developer. */
function useAttachedRef(given: unknown) {
  const own = useRef<unknown>(null);
  useEffect(() => {
    // oxlint-disable-next-line no-console -- for developers only
    if (__DEV__ && !given && !own.current) console.error('An animated component has to hand on its "ref".');
  }, [given]);
  return given ?? own;
}

/** The same element, which can also be animated; everything else is handed on, also a `ref`. */
export function createStatelessAnimatableComponent<Props extends object>(Component: ComponentType<Props>) {
  const AnimatedComponent = Animated.createAnimatedComponent(Component) as ComponentType<object>;

  return function Animatable(props: Omit<Props, keyof AnimatableProps> & AnimatableProps) {
    const {
      animation: _animation,
      duration: _duration,
      delay: _delay,
      easing: _easing,
      iterationCount: _iterationCount,
      useNativeDriver,
      onAnimationEnd: _onAnimationEnd,
      transition = noNames,
      ...rest
    } = props;
    const style = 'style' in rest ? rest.style : undefined;
    const animated = useAnimation(props);
    const gliding = useTransition(transition, style, useNativeDriver);
    const ref = useAttachedRef('ref' in rest ? rest.ref : undefined);
    return <AnimatedComponent {...rest} {...{ ref, style: [style, gliding, animated] }} />;
  };
}
