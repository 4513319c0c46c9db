/**
 * Stands in for the libraries of gestures, animations and the keyboard where a test plays a phone: they
 * need their native halves there. Everything is drawn, nothing moves. `jest.config.js` puts it in place.
 */
import { useState, type ReactNode } from 'react';
import { Animated, ScrollView, View } from 'react-native';

const asItIs = <T,>(value: T) => value;
const noGesture = () => ({});

export { ScrollView };
export const GestureHandlerRootView = View;
export const GestureDetector = ({ children }: { children: ReactNode }) => children;
export const usePanGesture = noGesture;
export const usePinchGesture = noGesture;
export const useTapGesture = noGesture;
export const useNativeGesture = noGesture;
export const useSimultaneousGestures = noGesture;
export const useExclusiveGestures = noGesture;

export const KeyboardProvider = View;
export const KeyboardAvoidingView = View;
export const useReanimatedKeyboardAnimation = () => ({ progress: { get: () => 0 } });

export const scheduleOnRN = (work: (...values: unknown[]) => void, ...values: unknown[]) => work(...values);

export const useSharedValue = <T,>(initial: T) => useState(() => ({ get: () => initial, set: () => {} }))[0];
export const useAnimatedStyle = <T,>(style: () => T) => style();
export const interpolate = (_: number, __: number[], [first]: number[]) => first;
export const withSpring = asItIs;
export const withTiming = asItIs;

export default Animated;
