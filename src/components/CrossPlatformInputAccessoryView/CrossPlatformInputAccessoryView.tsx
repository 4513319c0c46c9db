import { InputAccessoryView, Platform } from 'react-native';

import type { CrossPlatformInputAccessoryViewProps } from './contract';

/** The bar above the keyboard, which only iOS has. */
export const CrossPlatformInputAccessoryView = ({
  nativeID,
  children,
}: CrossPlatformInputAccessoryViewProps) =>
  Platform.OS === 'ios' ? <InputAccessoryView nativeID={nativeID}>{children}</InputAccessoryView> : null;
