import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** Can't be swiped away. */
export const ProfileRegistrationOptions: NativeStackNavigationOptions = { gestureEnabled: false };
