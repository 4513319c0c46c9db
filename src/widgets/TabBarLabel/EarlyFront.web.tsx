import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { CommonActions } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated } from 'react-native';

/** In lists: so near its place, one that was let go comes to rest there. */
const nearby = 0.1;

/**
 * In a browser, the list that a finger turned to would be in front only once it rests, a second later, and white until
 * then. It comes to the front as soon as it is in sight.
 */
export function EarlyFront({ state, navigation, position }: MaterialTopTabBarProps) {
  /** Which list was in front as the finger came, and whether it is still there. */
  const finger = useRef({ from: -1, isDown: false });
  const touch = useEffectEvent(({ type }: Event) => {
    if (type === 'pointerdown') finger.current = { from: state.index, isDown: true };
    else finger.current.isDown = false;
  });
  useEffect(() => {
    const listen = (event: Event) => touch(event);
    const events = ['pointerdown', 'pointerup', 'pointercancel'];
    events.forEach((type) => window.addEventListener(type, listen, true));
    return () => events.forEach((type) => window.removeEventListener(type, listen, true));
  }, []);

  const follow = useEffectEvent((place: number) => {
    const { from, isDown } = finger.current;
    // A pressed tab is in front at once, while the lists between pass by.
    if (isDown || state.index !== from) return;
    const next = Math.round(place);
    const route = state.routes[next];
    if (!route || next === from || Math.abs(place - next) > nearby) return;
    navigation.dispatch({ ...CommonActions.navigate(route.name, route.params), target: state.key });
  });
  useEffect(() => {
    const id = position.addListener(({ value }) => follow(value));
    return () => position.removeListener(id);
  }, [position]);
  // The place is told only for as long as something is drawn by it.
  return <Animated.View style={{ opacity: position }} />;
}
