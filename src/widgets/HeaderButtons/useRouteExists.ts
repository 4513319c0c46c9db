import { useNavigation } from '@react-navigation/native';

import type { RouteName } from '@/routes/routeName';

/** Tells which neighbours of this screen there are, so that no button leads nowhere. */
export function useRouteExists(): (name: RouteName) => boolean {
  const navigation = useNavigation();
  return (name) => navigation.getState()?.routeNames.includes(name) ?? false;
}
