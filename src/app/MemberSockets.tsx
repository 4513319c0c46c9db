import { Suspense } from 'react';

import { lazyPart } from '@/components/lazyPart';
import { isLoggedInSelector } from '@/features/login/selectors';
import { useAppSelector } from '@/store/hooks';

/** Visitors never load it. */
const Listeners = lazyPart(async () => (await import('./listeners/Listeners')).default);

/** Listens for as long as somebody is signed in, behind the passcode lock and in the background too. */
export const MemberSockets = () =>
  useAppSelector(isLoggedInSelector) ? (
    <Suspense fallback={null}>
      <Listeners />
    </Suspense>
  ) : null;
