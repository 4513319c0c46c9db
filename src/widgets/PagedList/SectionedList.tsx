import { useCallback, useMemo, type ReactElement } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Text } from '@/components/Text/Text';
import { theme, unit } from '@/theme/theme';
import type { Section } from '@/workflow/pages';

import { PagedList, type PagedListProps } from './PagedList';

const styles = StyleSheet.create({
  heading: {
    paddingVertical: 6 * unit,
    color: theme.colors.blackPrimary.hex,
    fontSize: theme.fontSizes.small.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
});

/** What the list itself holds. */
export type SectionedItem<Row> = { heading: string } | { row: Row };

export interface SectionedListProps<One extends Section<unknown>> extends Omit<
  PagedListProps<One['data'][number], SectionedItem<One['data'][number]>>,
  'rows' | 'arrange' | 'renderItem' | 'keyExtractor' | 'getItemType'
> {
  sections: readonly One[];
  /** The field with a section's heading. */
  heading: keyof One;
  headingStyle?: StyleProp<TextStyle>;
  /** Always the same function, or all rows are drawn again with the list. */
  renderRow: (row: One['data'][number]) => ReactElement;
  keyOf: (row: One['data'][number]) => string;
}

/** A paged list whose rows stand under headings. A section without anybody to show has none. */
export function SectionedList<One extends Section<unknown>>({
  sections,
  heading,
  headingStyle,
  renderRow,
  keyOf,
  ...list
}: SectionedListProps<One>) {
  type Row = One['data'][number];
  const rows = useMemo(() => sections.flatMap(({ data }) => data as readonly Row[]), [sections]);
  const arrange = useCallback(
    (visible: readonly Row[]) => {
      const shown = new Set(visible);
      return sections.flatMap((section): SectionedItem<Row>[] => {
        const items = section.data.filter((row) => shown.has(row)).map((row) => ({ row }));
        return items.length > 0 ? [{ heading: String(section[heading]) }, ...items] : [];
      });
    },
    [sections, heading],
  );
  return (
    <PagedList<Row, SectionedItem<Row>>
      {...list}
      rows={rows}
      arrange={arrange}
      keyExtractor={(item) => ('heading' in item ? `heading ${item.heading}` : keyOf(item.row))}
      getItemType={(item) => ('heading' in item ? 'heading' : 'row')}
      renderItem={useCallback(
        ({ item }: { item: SectionedItem<Row> }) =>
          'heading' in item ? (
            <Text accessibilityRole="header" style={[styles.heading, headingStyle]}>
              {item.heading}
            </Text>
          ) : (
            renderRow(item.row)
          ),
        [renderRow, headingStyle],
      )}
    />
  );
}
