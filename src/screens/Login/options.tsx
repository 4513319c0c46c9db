/*
 * Turns off the native stack's own header for the screen that takes these options.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

export const LoginOptions: NativeStackNavigationOptions = { headerShown: false };
