import { lazy, Suspense } from 'react';

import { isLoggedInSelector } from '@/features/login/selectors';
import { useAppSelector } from '@/store/hooks';
import { untilLoaded } from '@/workflow/untilLoaded';

/** Visitors never load it. */
const Listeners = lazy(() => untilLoaded(() => import('./listeners/Listeners')));

/** Listens for as long as somebody is signed in, behind the passcode lock and in the background too. */
export const MemberSockets = () =>
  useAppSelector(isLoggedInSelector) ? (
    <Suspense fallback={null}>
      <Listeners />
    </Suspense>
  ) : null;
