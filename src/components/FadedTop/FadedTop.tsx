/*
 * Fades the top of its children on native platforms by masking them with a gradient.
 */
import MaskedView from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType, ReactElement } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';

import { theme } from '@/theme/theme';

import { fadedShare, type FadedTopComponent } from './contract';

/** The package's own types are older than React's. */
const Masked = MaskedView as unknown as ComponentType<ViewProps & { maskElement: ReactElement }>;

const { transparent, black } = theme.colors;
/**
 * Depends on no properties, so one element serves all uses. Only its opacity matters: content is
 * hidden where it is transparent and full where it is black. From fadedShare down it stays black,
 * so at a height of 200 the upper 20 points fade.
 */
const mask = (
  <LinearGradient
    colors={[transparent.hex, black.hex]}
    locations={[0, fadedShare]}
    style={StyleSheet.absoluteFill}
  />
);

export const FadedTop: FadedTopComponent = ({ style, children }) => (
  <Masked maskElement={mask} style={style}>
    {children}
  </Masked>
);
