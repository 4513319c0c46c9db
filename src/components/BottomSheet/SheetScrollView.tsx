import { createElement, use, type ComponentRef, type Ref } from 'react';
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';

import { SheetScrollerContext } from './sheetScroller';

const styles = StyleSheet.create({ shrinking: { flexShrink: 1 } });

/** A scroller for sheets: pulled down at its upper end, it takes the sheet along. The kit's `List` does the same. */
export const SheetScrollView = ({
  style,
  ...props
}: ScrollViewProps & { ref?: Ref<ComponentRef<typeof ScrollView>> }) =>
  createElement(use(SheetScrollerContext) ?? ScrollView, {
    alwaysBounceVertical: false,
    keyboardShouldPersistTaps: 'handled',
    style: [styles.shrinking, style],
    ...props,
  });
