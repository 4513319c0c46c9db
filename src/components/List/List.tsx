import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { use, useEffect, useImperativeHandle, useMemo, useRef, type Ref } from 'react';

import { SheetScrollerContext } from '@/components/BottomSheet/sheetScroller';
import { CalmRows } from '@/components/Pressable/CalmRows';
import { RefreshControl } from '@/components/RefreshControl/RefreshControl';

import { Cell } from './Cell';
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
  /**
   * Who stands in a row, where new ones come in before the others by themselves: no press counts that may have been
   * meant for another one. Always the same function.
   */
  memberOf?: (row: Row) => number | undefined;
}

/**
 * The one list: it mounts only the rows near the window and uses them again for others. What stands above
 * the rows is its header: put inside another scroller, it would mount every row. An inverted one starts at the
 * bottom and grows upwards.
 */
export function List<Row>({
  ref,
  refreshing = false,
  onRefresh,
  memberOf,
  inverted,
  ...props
}: ListProps<Row>) {
  const { data } = props;
  const list = useRef<ListHandle<Row>>(null);
  useImperativeHandle(ref, () => list.current!, []);
  useEffect(() => (inverted ? scrollUpsideDown(list.current) : undefined), [inverted]);
  const members = useMemo(() => memberOf && data?.map(memberOf), [memberOf, data]);
  return (
    <CalmRows count={data?.length ?? 0} members={members}>
      <FlashList
        renderScrollComponent={use(SheetScrollerContext)}
        CellRendererComponent={Cell}
        {...props}
        inverted={inverted}
        ref={list}
        refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      />
    </CalmRows>
  );
}
