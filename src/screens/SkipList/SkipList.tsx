import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import skip from '@assets/icons/empty_view/skip.webp';

import type { RelatedMember } from '@/api/relatedMembers';
import { resetSkipList, skipListRequested } from '@/features/skip/actions';
import { skipListSelector } from '@/features/skip/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { CommonUserListCell } from '@/widgets/CommonUserListCell/CommonUserListCell';
import { PagedList } from '@/widgets/PagedList/PagedList';
import { useListWhileOpen } from '@/widgets/PagedList/useListWhileOpen';

const renderItem = ({ item }: { item: RelatedMember }) => (
  <CommonUserListCell profile={item} searchResultsReducerKey="skipList" />
);

/** The likes that the member has put aside, each of which can still be answered. */
export function SkipList() {
  const dispatch = useAppDispatch();
  const paging = useAppSelector((state) => state.skip);
  const rows = useAppSelector(skipListSelector);
  useListWhileOpen(skipListRequested, resetSkipList);
  return (
    <PagedList
      rows={rows}
      paging={paging}
      onNextPage={() => dispatch(skipListRequested())}
      renderItem={renderItem}
      keyExtractor={({ userId }) => String(userId)}
      showsVerticalScrollIndicator={false}
      empty={{
        imageSource: skip,
        title: t('emptyView.skip.Title'),
        caption: t('emptyView.skip.Caption'),
      }}
    />
  );
}

export const SkipListOptions = (): NativeStackNavigationOptions => ({
  title: t('skipList.ScreenHeaderName'),
  headerBackButtonDisplayMode: 'minimal',
});
