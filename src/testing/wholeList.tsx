/** Stands in for the kit's list where nothing is measured: draws every row, and hands on what it is given and asks for. */
import type { ReactElement } from 'react';
import { View } from 'react-native';

import type { ListProps } from '@/components/List/List';

export const List = ({ ref: _ref, data, renderItem, ListEmptyComponent, ...given }: ListProps<unknown>) => (
  <View testID="list" {...(given as object)}>
    {data?.map((item, index) => (
      <View key={index}>{renderItem?.({ item, index, target: 'Cell' })}</View>
    ))}
    {data?.length ? null : (ListEmptyComponent as ReactElement)}
  </View>
);
