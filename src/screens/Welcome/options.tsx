import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

export const WelcomeOptions: NativeStackNavigationOptions = { headerShown: false };
