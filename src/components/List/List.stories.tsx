/*
 * Shows the list in a window of fixed height: growing page by page, in three columns, and empty.
 * The growing ones keep just a count in their state, and the rows are made from it at each render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Stories } from '@/catalogue/stories';
import { FooterActivityIndicator } from '@/components/FooterActivityIndicator/FooterActivityIndicator';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { List } from './List';

const styles = StyleSheet.create({
  window: { height: 320 },
  row: {
    height: 56,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: theme.colors.dividerColor.hex,
  },
});

/**
 * Rows added at a time; 25 pages make up the 1000 at which loading stops.
 */
const page = 40;

/**
 * Near the end, half a second passes before the next page. The new count comes from the render
 * that asked, so asking twice at 40 gives 80 both times, not 120. A refresh goes back to the first
 * 40.
 */
function Members({ numColumns }: { numColumns?: number }) {
  const [count, setCount] = useState(page);
  return (
    <View style={styles.window}>
      <List
        data={Array.from({ length: count }, (_, index) => index + 1)}
        numColumns={numColumns}
        keyExtractor={String}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <Text>{item}</Text>
          </View>
        )}
        onEndReached={() => count < 1000 && setTimeout(() => setCount(count + page), 500)}
        ListFooterComponent={count < 1000 ? FooterActivityIndicator : null}
        onRefresh={() => setCount(page)}
      />
    </View>
  );
}

export const stories: Stories = {
  'Loads more near its end': () => <Members />,
  'Three columns': () => <Members numColumns={3} />,
  // Without rows, the list draws its empty component, and renderItem has nothing to draw.
  Empty: () => (
    <View style={styles.window}>
      <List data={[]} renderItem={() => null} ListEmptyComponent={<Text>{t('common.NotSelected')}</Text>} />
    </View>
  ),
};
