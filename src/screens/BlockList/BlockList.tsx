import { useCallback } from 'react';

import image from '@assets/icons/empty_view/block_list.webp';

import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { operateBlockRequested, Operator } from '@/features/block/actions';
import { fetchBlocksRequested, refreshBlocks, resetBlockList } from '@/features/blockList/actions';
import {
  blockCompleteSelector,
  blockListSelector,
  targetUserIdSelector,
} from '@/features/blockList/selectors';
import { KarteView } from '@/features/karte/views';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { PagedList } from '@/widgets/PagedList/PagedList';
import { useListWhileOpen } from '@/widgets/PagedList/useListWhileOpen';

import { BlockListItem } from './BlockListItem';
import { TestId } from './testId';

/** Whom the member has blocked; each block can be lifted after a yes. */
export function BlockList() {
  const dispatch = useAppDispatch();
  const paging = useAppSelector((state) => state.blockList);
  const rows = useAppSelector(blockListSelector);
  const targetUserId = useAppSelector(targetUserIdSelector);
  const isLifted = useAppSelector(blockCompleteSelector);
  useListWhileOpen(fetchBlocksRequested, resetBlockList);
  useKarteTracking(KarteView.blockList);

  const unblock = useCallback(
    (userId: number) =>
      showAlert(
        t('blockList.unblockAlert.Title'),
        undefined,
        [
          { text: t('blockList.unblockAlert.Cancel'), style: 'cancel' },
          {
            text: t('blockList.unblockAlert.Confirm'),
            onPress: () => dispatch(operateBlockRequested(Operator.Unblock, userId)),
          },
        ],
        { cancelable: false },
      ),
    [dispatch],
  );
  return (
    <>
      <ToastWhenDone isDone={isLifted} message={t('profileDetail.Unblocked')} />
      <PagedList
        testID={TestId.Wrapper}
        rows={rows}
        paging={paging}
        extraData={targetUserId}
        onNextPage={() => dispatch(fetchBlocksRequested())}
        onRefresh={() => dispatch(refreshBlocks())}
        renderItem={({ item }) => (
          <BlockListItem
            member={item}
            disabled={targetUserId !== undefined}
            loading={targetUserId === item.userId}
            onUnblock={unblock}
          />
        )}
        keyExtractor={({ userId }) => String(userId)}
        empty={{
          imageSource: image,
          title: t('emptyView.blockList.Title'),
          caption: t('emptyView.blockList.Caption'),
        }}
      />
    </>
  );
}

export const BlockListOptions = settingsFormOptions('blockList.HeaderTitle');
