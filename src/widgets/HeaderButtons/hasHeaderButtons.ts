import { hasBoostDialog } from '@/features/boost/dialog';
import { isKnownRoute } from '@/routes/knownRoutes';
import { RouteName } from '@/routes/routeName';

/** Whether anything stands on the header's right side on the search tabs. */
export const hasHeaderButtons = (exists: (name: RouteName) => boolean = isKnownRoute): boolean =>
  hasBoostDialog || exists(RouteName.LiveRanking) || exists(RouteName.Notification);
