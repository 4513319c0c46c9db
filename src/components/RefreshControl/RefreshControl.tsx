/*
 * Gives the platform's own control the theme's purple: tintColor is for iOS, colors for Android.
 */
import { RefreshControl as NativeRefreshControl } from 'react-native';

import { theme } from '@/theme/theme';

import type { RefreshControlContract } from './contract';

const purple = theme.colors.quorelPurple.hex;

export const RefreshControl = ((props) => (
  <NativeRefreshControl {...props} tintColor={purple} colors={[purple]} />
)) satisfies RefreshControlContract;
