import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** Reaches the navigation container from code outside screens; empty until the navigator is drawn. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

const currentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

export const currentRouteName = (): string | undefined => currentRoute()?.name;

/** Tells the screen in front from others of its name, such as a form that was opened anew. */
export const currentRouteKey = (): string | undefined => currentRoute()?.key;
