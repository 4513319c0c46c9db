import image from '@assets/icons/empty_view/block_list.webp';

import { ToastWhenDone } from '@/components/CompletionToast/ToastWhenDone';
import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import {
  deleteBlockedPhoneRequested,
  fetchBlockPhoneListRequested,
  refreshBlockPhoneList,
  resetBlockPhoneList,
} from '@/features/blockPhoneList/actions';
import type { BlockedPhone } from '@/features/blockPhoneList/records';
import {
  blockPhoneListSelector,
  deleteRequestingSelector,
  deleteSucceededSelector,
} from '@/features/blockPhoneList/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PagedList } from '@/widgets/PagedList/PagedList';
import { useListWhileOpen } from '@/widgets/PagedList/useListWhileOpen';

import { StyledNumberRow, StyledText, StyledUnblock, StyledUnblockText } from './styles';
import { TestId } from './testId';

function BlockPhoneListItem({ phoneNumber }: BlockedPhone) {
  const dispatch = useAppDispatch();
  return (
    <StyledNumberRow>
      <StyledText>{phoneNumber}</StyledText>
      <StyledUnblock
        testID={TestId.ListItemUnblockButton}
        accessibilityLabel={`${t('blockPhoneList.Unblock')}, ${phoneNumber}`}
        onPress={() => dispatch(deleteBlockedPhoneRequested(phoneNumber))}
      >
        <StyledUnblockText>{t('blockPhoneList.Unblock')}</StyledUnblockText>
      </StyledUnblock>
    </StyledNumberRow>
  );
}

const renderItem = ({ item }: { item: BlockedPhone }) => <BlockPhoneListItem {...item} />;

/** The phone numbers whose owners are kept away. */
export function BlockPhoneList() {
  const dispatch = useAppDispatch();
  const paging = useAppSelector((state) => state.blockPhoneList);
  const rows = useAppSelector(blockPhoneListSelector);
  const isUnblocked = useAppSelector(deleteSucceededSelector);
  const isUnblocking = useAppSelector(deleteRequestingSelector);
  useListWhileOpen(fetchBlockPhoneListRequested, resetBlockPhoneList);
  return (
    <>
      <ToastWhenDone isDone={isUnblocked} message={t('blockPhoneList.Unblocked')} />
      <PagedList
        testID={TestId.ListWrapper}
        rows={rows}
        paging={paging}
        onNextPage={() => dispatch(fetchBlockPhoneListRequested())}
        onRefresh={() => dispatch(refreshBlockPhoneList())}
        renderItem={renderItem}
        keyExtractor={({ phoneNumber }) => phoneNumber}
        empty={{
          imageSource: image,
          title: t('emptyView.blockPhoneList.Title'),
          caption: t('emptyView.blockPhoneList.Caption'),
        }}
      />
      <DarkIndicator loading={isUnblocking} />
    </>
  );
}

export const BlockPhoneListOptions = settingsFormOptions('blockPhoneList.ScreenHeaderName');
