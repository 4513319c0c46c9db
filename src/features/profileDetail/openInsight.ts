import { put, select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { Unsure } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';

import { refreshProfileRequested } from './actions';
import { provenBy } from './provenBy';
import type { Profile } from './records';
import { profileSelector } from './selectors';

/**
 * Opens what the service knows of a member, which costs points once. Where the answer got lost and the profile says
 * that it `isOpen` now, it's asked for again: that costs nothing any more.
 */
export function* openInsight<T>(
  userId: number,
  ask: () => Generator<unknown, T>,
  isOpen: (profile: Partial<Profile>) => boolean,
) {
  const wasOpen = isOpen((yield* select(profileSelector(userId))) ?? {});
  try {
    return yield* makeSure(
      ask,
      function* () {
        return (yield* provenBy(userId, isOpen)) && (yield* ask());
      },
      { costs: !wasOpen, where: t('unsure.where.Points') },
    );
  } catch (error) {
    // It may be paid for: nobody is asked for points again before the profile tells.
    if (error instanceof Unsure) yield* put(refreshProfileRequested(userId));
    throw error;
  }
}
