import { Suspense } from 'react';

import { lazyPart } from '@/components/lazyPart';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';

import { restrictionTypeSelector } from './restrictionType';

const Restriction = lazyPart(async () => (await import('./Restriction')).Restriction);

/** Where a restricted member is told what to do. */
const places: readonly string[] = [
  RouteName.SearchResultWomanRecommended,
  RouteName.SearchResultManRecommended,
  RouteName.BulletinBoard,
  RouteName.Messages,
  RouteName.MainUserProfile,
  RouteName.ProfileDetail,
  RouteName.Notification,
  RouteName.FromYou,
  RouteName.Chat,
];

/** Hardly any member is restricted: the rest is fetched for those who are. */
function IfRestricted() {
  const isRestricted = useAppSelector((state) => restrictionTypeSelector(state) !== undefined);
  return isRestricted ? (
    <Suspense fallback={null}>
      <Restriction />
    </Suspense>
  ) : null;
}

/** Lies over the screen after which it stands. */
export const Restrictable = ({ route }: { route: { name: string } }) =>
  places.includes(route.name) ? <IfRestricted /> : null;
