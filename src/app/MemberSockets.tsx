import { Suspense } from 'react';

import { isLoggedInSelector } from '@/features/login/selectors';
import { useAppSelector } from '@/store/hooks';

import { lazyScreen } from './lazyScreen';

/** Visitors never load it. */
const Listeners = lazyScreen(() => import('./Listeners'), 'Listeners');

/** Listens for as long as somebody is signed in, behind the passcode lock and in the background too. */
export const MemberSockets = () =>
  useAppSelector(isLoggedInSelector) ? (
    <Suspense fallback={null}>
      <Listeners />
    </Suspense>
  ) : null;
