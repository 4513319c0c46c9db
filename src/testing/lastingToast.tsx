import { Text } from 'react-native';

import type { ToastProps } from '@/components/Toast/Toast';

/**
 * Stands in for the kit's toast where a test reads it: a busy machine would find it gone already. It takes no press, as
 * the real one, and ends with `fireEvent(toast, 'layout')`.
 */
export const Toast = ({ message, onCompletion }: ToastProps) => (
  <Text onLayout={onCompletion}>{message}</Text>
);
