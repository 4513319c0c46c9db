import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface RefreshControlProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** The scrolling view and its outer style, given by itself. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** What a scrolling view shows when it's pulled down at its top. */
export type RefreshControlContract = (props: RefreshControlProps) => ReactNode;
