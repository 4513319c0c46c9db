import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { use, useEffect, useImperativeHandle, useRef, type Ref } from 'react';

import { SheetScrollerContext } from '@/components/BottomSheet/sheetScroller';
import { CalmRows } from '@/components/Pressable/CalmRows';
import { RefreshControl } from '@/components/RefreshControl/RefreshControl';

import { scrollUpsideDown } from './scrollUpsideDown';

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
 * the rows is its header: put inside another scroller, it would mount every row. An inverted one starts at the
 * bottom and grows upwards.
 */
export function List<Row>({ ref, refreshing = false, onRefresh, inverted, ...props }: ListProps<Row>) {
  const list = useRef<ListHandle<Row>>(null);
  useImperativeHandle(ref, () => list.current!, []);
  useEffect(() => (inverted ? scrollUpsideDown(list.current) : undefined), [inverted]);
  return (
    <CalmRows count={props.data?.length ?? 0}>
      <FlashList
        renderScrollComponent={use(SheetScrollerContext)}
        {...props}
        inverted={inverted}
        ref={list}
        refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      />
    </CalmRows>
  );
}
