import { Text } from 'react-native';

import type { ToastProps } from '@/components/Toast/Toast';

/** Stands in for the kit's toast where a test reads it: a busy machine would find it gone already. */
export const Toast = ({ message }: ToastProps) => <Text>{message}</Text>;
