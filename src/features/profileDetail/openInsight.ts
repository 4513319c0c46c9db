import { select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { t } from '@/localization/translate';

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
  return yield* makeSure(
    ask,
    function* () {
      return (yield* provenBy(userId, isOpen)) && (yield* ask());
    },
    { costs: !wasOpen, where: t('unsure.where.Points') },
  );
}
