import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** Reaches the navigation container from code outside screens; empty until the navigator is drawn. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export const currentRouteName = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
