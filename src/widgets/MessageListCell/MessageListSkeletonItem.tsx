/*
 * Stands in for the message list with ten outlines while the rows are loading. Each outline
 * repeats the row's measures: a picture of 32 units, a gap of 8.5, then a name above two lines of
 * text. The numbers are written out here and not taken from the row's styles, so a change there
 * has to be made here too.
 */
import { StyleSheet, View } from 'react-native';

import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { unit } from '@/theme/theme';

/**
 * The side margin lies on the list, not on the outline, which has none when drawn by itself.
 */
const styles = StyleSheet.create({ list: { paddingTop: 10 * unit, paddingHorizontal: 12 * unit } });

/** The outline of a conversation, drawn while the list is on its way. */
export const MessageListSkeletonItem = () => (
  <SkeletonPlaceholder>
    <SkeletonPlaceholder.Item flexDirection="row" alignItems="center" marginBottom={20 * unit}>
      <SkeletonPlaceholder.Item
        width={32 * unit}
        height={32 * unit}
        borderRadius={32}
        marginRight={8.5 * unit}
      />
      <SkeletonPlaceholder.Item flex={1}>
        <SkeletonPlaceholder.Item width={60 * unit} height={8 * unit} borderRadius={4} />
        <SkeletonPlaceholder.Item width="70%" height={6 * unit} marginTop={3 * unit} borderRadius={4} />
        <SkeletonPlaceholder.Item width="70%" height={6 * unit} marginTop={3 * unit} borderRadius={4} />
      </SkeletonPlaceholder.Item>
    </SkeletonPlaceholder.Item>
  </SkeletonPlaceholder>
);

/** Fills a window with them. */
export const MessageListSkeleton = () => (
  <View style={styles.list}>
    {Array.from({ length: 10 }, (_, index) => (
      <MessageListSkeletonItem key={index} />
    ))}
  </View>
);
