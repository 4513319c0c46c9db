import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { use, type Ref } from 'react';

import { SheetScrollerContext } from '@/components/BottomSheet/sheetScroller';
import { RefreshControl } from '@/components/RefreshControl/RefreshControl';

export type ListHandle<Row> = FlashListRef<Row>;

export interface ListProps<Row> extends Omit<
  FlashListProps<Row>,
  'refreshControl' | 'onRefresh' | 'refreshing'
> {
  ref?: Ref<ListHandle<Row>>;
  refreshing?: boolean;
  /** Makes the list one that a member can pull to refresh. */
  onRefresh?: () => void;
}

/**
 * The one list: it mounts only the rows near the window and uses them again for others. What stands above
 * the rows is its header: put inside another scroller, it would mount every row.
 */
export function List<Row>({ ref, refreshing = false, onRefresh, ...props }: ListProps<Row>) {
  return (
    <FlashList
      renderScrollComponent={use(SheetScrollerContext)}
      {...props}
      ref={ref}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
    />
  );
}
