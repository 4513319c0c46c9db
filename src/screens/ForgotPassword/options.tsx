/*
 * Hides the navigator's header for the screen that uses these options.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

export const ForgotPasswordOptions: NativeStackNavigationOptions = { headerShown: false };
