import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** Reaches the navigation container from code outside screens; empty until the navigator is drawn. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The screen in front. */
export const currentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

export const currentRouteName = (): string | undefined => currentRoute()?.name;

/** Tells the screen in front from others of its name, such as a form that was opened anew. */
export const currentRouteKey = (): string | undefined => currentRoute()?.key;

/** For what a press asks for: the answer leads on only whoever is still where they pressed. */
export function ifStillHere<Args extends unknown[]>(goOn: (...args: Args) => void) {
  const pressedOn = currentRouteKey();
  return (...args: Args) => {
    if (currentRouteKey() === pressedOn) goOn(...args);
  };
}
