import { use } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** Browsers take their bar out of the window themselves while the keyboard is there. */
export const FootSpace = () => <View style={{ height: use(SafeAreaInsetsContext)?.bottom ?? 0 }} />;
