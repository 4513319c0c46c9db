/*
 * Fetches the reasons for a block, and blocks a member or lifts the block. A fetch ends in one
 * action with the parsed reasons. A change is posted and made sure of first, and only then told to
 * the block state, the profile, the match and, for a block, the favorites and visitors. Failures
 * carry the targetUserId, too, by which the reducer tells whose request is over.
 */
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
import { inTurn, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchBlockCategoriesFailed,
  fetchBlockCategoriesSucceeded,
  operateBlockFailed,
  operateBlockSucceeded,
  Operator,
  type fetchBlockCategoriesRequested,
  type operateBlockRequested,
} from './actions';
import { getBlockCategories, parseBlockCategoriesResponse, postBlock } from './api';

export function* FetchBlockCategoriesRequestedSaga({
  targetUserId,
}: ReturnType<typeof fetchBlockCategoriesRequested>) {
  const reply = yield* call(getBlockCategories, targetUserId);
  yield* put(fetchBlockCategoriesSucceeded(targetUserId, parseBlockCategoriesResponse(reply)));
}

/** Whoever is blocked leaves the lists that brought the two together. */
export function* OperateBlockRequestedSaga(action: ReturnType<typeof operateBlockRequested>) {
  const { operator, targetUserId } = action;
  const isBlock = operator === Operator.Block;
  // The check compares with the wanted state, not with true: for a lifting isBlock is false, and a
  // profile whose isBlock is false proves it.
  yield* makeSure<unknown>(
    function* () {
      return requireSuccess(yield* call(postBlock, action));
    },
    () => provenBy(targetUserId, (profile) => profile.isBlock === isBlock),
    { isOnce: true, where: t('unsure.where.Profile') },
  );
  // Has to come after makeSure: if that throws, none of these actions is put, and the profile, the
  // match and the lists stay as they were.
  yield* put(operateBlockSucceeded(operator, targetUserId));
  yield* put(updateProfile(targetUserId, { isBlock }));
  yield* put(updateMatch(targetUserId, { outcomming_block: isBlock }));
  // A lifting ends here, as there is nothing to take out of the lists.
  if (!isBlock) return;
  yield* put(deleteFavoriteItem(targetUserId));
  yield* put(deleteVisitorItem(targetUserId));
}

export function* BlockSaga() {
  yield* onLatest(ActionType.FetchBlockCategoriesRequest, FetchBlockCategoriesRequestedSaga, {
    failed: told((refusal, { targetUserId }) => fetchBlockCategoriesFailed(targetUserId, refusal)),
  });
  // Each runs to its end, and of two about the same member the later one has to win at the service, too.
  yield* inTurn(ActionType.OperateBlockRequest, OperateBlockRequestedSaga, {
    key: ({ targetUserId }) => targetUserId,
    failed: told((refusal, { targetUserId }) => operateBlockFailed(targetUserId, refusal)),
  });
}
