import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';

/** On phones, a list that a finger turned to is in front as soon as it was let go. */
export const EarlyFront = (_: MaterialTopTabBarProps) => null;
