import { call, put } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { deleteFavoriteItem } from '@/features/favoriteList/actions';
import { updateMatch } from '@/features/messages/actions';
import { updateProfile } from '@/features/profileDetail/actions';
import { provenBy } from '@/features/profileDetail/provenBy';
import { deleteVisitorItem } from '@/features/visitors/actions';
import { t } from '@/localization/translate';
import { inTurn } from '@/workflow/watch';

import {
  ActionType,
  operateFavoriteFailed,
  operateFavoriteSucceeded,
  Operator,
  type operateFavoriteRequested,
} from './actions';
import { postFavorite } from './api';

export function* OperateFavoriteRequestedSaga(action: ReturnType<typeof operateFavoriteRequested>) {
  const { operator, targetUserId } = action;
  const isFavorite = operator === Operator.Add;
  yield* makeSure<unknown>(
    function* () {
      return requireSuccess(yield* call(postFavorite, action));
    },
    () => provenBy(targetUserId, (profile) => profile.isFavorite === isFavorite),
    { isOnce: true, where: t('unsure.where.Favorites') },
  );
  yield* put(operateFavoriteSucceeded(operator, targetUserId));
  yield* put(updateProfile(targetUserId, { isFavorite }));
  yield* put(updateMatch(targetUserId, { outcomming_favorite_user: isFavorite }));
  if (isFavorite) return;
  yield* put(deleteFavoriteItem(targetUserId));
  yield* put(deleteVisitorItem(targetUserId));
}

export function* FavoriteSaga() {
  // Of two changes about the same member, the later one has to win at the service, too.
  yield* inTurn(ActionType.OperateFavoriteRequest, OperateFavoriteRequestedSaga, {
    key: ({ targetUserId }) => targetUserId,
    failed: told((refusal, { targetUserId }) => operateFavoriteFailed(targetUserId, refusal)),
  });
}
