import { put } from 'typed-redux-saga';

import { isUnclear } from '@/api/envelope';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';

import { fetchProfileRequested } from './actions';

/** Points may be spent although no answer came: the profile tells what the member holds now. */
export function* lookAgain(error: unknown, userId: number) {
  tellFailure(error);
  if (isUnclear(error)) yield* put(fetchProfileRequested(userId));
}
