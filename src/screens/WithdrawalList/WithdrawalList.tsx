import nobody from '@assets/icons/empty_view/block_list.webp';

import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { resetWithdrawalList, withdrawalListRequested } from '@/features/withdrawal/actions';
import type { WithdrawalRecord } from '@/features/withdrawal/records';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { CommonUserListCell } from '@/widgets/CommonUserListCell/CommonUserListCell';
import { PagedList } from '@/widgets/PagedList/PagedList';
import { useListWhileOpen } from '@/widgets/PagedList/useListWhileOpen';

const renderItem = ({ item }: { item: WithdrawalRecord }) => (
  <CommonUserListCell profile={item} transitionDisabled isWithdrawalList />
);

/** Matches who have left the service; what was written with them can still be read. */
export function WithdrawalList() {
  const dispatch = useAppDispatch();
  const { withdrawalList, requesting, failed, succeeded } = useAppSelector((state) => state.withdrawal);
  useListWhileOpen(withdrawalListRequested, resetWithdrawalList);
  return (
    <SettingsMainContainer testID="Wrapper">
      <PagedList
        rows={withdrawalList}
        paging={{ requesting, failed, isFinishedPaging: succeeded }}
        onNextPage={() => dispatch(withdrawalListRequested())}
        renderItem={renderItem}
        keyExtractor={({ userId }) => String(userId)}
        empty={{
          imageSource: nobody,
          title: t('emptyView.withdrawal.Title'),
          caption: t('emptyView.withdrawal.Caption'),
        }}
      />
    </SettingsMainContainer>
  );
}

export const WithdrawalListOptions = settingsFormOptions('settings.withdrawalList.ScreenHeaderName');
