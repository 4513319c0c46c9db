import { useImperativeHandle, type ReactElement } from 'react';
import { View } from 'react-native';

import type { ListProps } from '@/components/List/List';

export const scrollToOffset = jest.fn();

/**
 * Stands in for `components/List`: `jest.mock('@/components/List/List', () => jest.requireActual('@/testing/plainList'))`.
 * It measures nothing and draws every row; what matters is what a list is given and what it asks for.
 */
export function List({
  ref,
  data,
  renderItem,
  keyExtractor,
  refreshing,
  onRefresh,
  onEndReached,
  ...props
}: ListProps<unknown>) {
  useImperativeHandle(ref, () => ({ scrollToOffset }) as never);
  return (
    <View testID="list" {...{ refreshing, onRefresh, onEndReached, onScroll: props.onScroll }}>
      {props.ListHeaderComponent as ReactElement}
      {data?.map((item, index) => (
        <View key={keyExtractor?.(item, index)}>{renderItem?.({ item, index, target: 'Cell' })}</View>
      ))}
      {data?.length ? null : (props.ListEmptyComponent as ReactElement)}
      {props.ListFooterComponent as ReactElement}
    </View>
  );
}
