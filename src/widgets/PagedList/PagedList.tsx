import { useEffect, useMemo, useRef, useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import search from '@assets/icons/empty_view/search.webp';

import { CommonSkeletonItem } from '@/components/CommonSkeletonItem/CommonSkeletonItem';
import { EmptyView, type EmptyViewProps } from '@/components/EmptyView/EmptyView';
import { FailedView } from '@/components/EmptyView/FailedView';
import { FadeInView } from '@/components/FadeInView/FadeInView';
import { FooterActivityIndicator } from '@/components/FooterActivityIndicator/FooterActivityIndicator';
import { List, type ListProps } from '@/components/List/List';
import { RowsAreRead, useHeld } from '@/components/List/steady';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { theme, unit } from '@/theme/theme';
import type { Paging } from '@/workflow/pages';

import { useStanding } from './useStanding';

const styles = StyleSheet.create({
  // As the rows that they stand for.
  skeletons: { paddingTop: 10 * unit, paddingHorizontal: 6 * unit },
  // Texts keep their white ground where the screen has the colour of a plan.
  note: { marginTop: 5 * unit, borderRadius: 4 * unit, backgroundColor: theme.colors.white.hex },
  more: { minHeight: 25 * unit, alignItems: 'center', justifyContent: 'center' },
  moreText: {
    color: theme.colors.quorelPurple.hex,
    fontWeight: theme.fontWeights.bold.numerical,
    textAlign: 'center',
  },
});

/** So many rows have to show before the list waits for the member to scroll on. */
const enough = 10;

const rowSkeletons = (
  <View style={styles.skeletons}>
    {Array.from({ length: 10 }, (_, index) => (
      <CommonSkeletonItem key={index} />
    ))}
  </View>
);

/** Rows are only added at the end, so nothing has to be kept in its place. */
const inPlace = { disabled: true };

const none: readonly never[] = [];
const never = () => false;

/** The same array for as long as it holds the same rows: a selector that joins anew draws no list anew. */
function useSame<Row>(rows: readonly Row[]): readonly Row[] {
  const [held, setHeld] = useState(rows);
  if (rows === held) return held;
  if (rows.length === held.length && rows.every((row, index) => row === held[index])) return held;
  setHeld(rows);
  return rows;
}

export interface PagedListProps<Row, Item = Row> extends Omit<
  ListProps<Item>,
  | 'data'
  | 'refreshing'
  | 'onEndReached'
  | 'ListHeaderComponent'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
> {
  /** Whatever comes and goes in it by itself asks `useRoom`. */
  ListHeaderComponent?: ReactElement | null;
  /** Whether something that may stand in the header is still on its way: the first rows wait for it, if not for long. */
  isHeaderComing?: (state: RootState) => boolean;
  /** All that have arrived. */
  rows: readonly Row[];
  /** Where the list stands: the slice itself, if its fields have these names. */
  paging: Partial<Paging>;
  /** Asks for the next page; never called while a request is under way, nor after the last page. */
  onNextPage: () => void;
  /** Tries again when nothing could be loaded, unless that is what `onNextPage` does. */
  onRetry?: () => void;
  /** Ages to which a row doesn't want to be shown. Without it all rows are. */
  hiddenAges?: (row: Row) => readonly number[] | null | undefined;
  /** Puts other things between the rows, such as headings. Always the same function, or all is drawn again. */
  arrange?: (rows: readonly Row[], others: readonly Item[]) => readonly Item[];
  /** What `arrange` puts between them although it comes by itself: whoever reads the rows keeps what was there. */
  others?: readonly Item[];
  /** What a list without anybody says, and where it leads on. */
  empty: EmptyViewProps;
  failure?: { title?: string; caption?: string; more?: string };
  /** Stands in for the rows while the first ones load. */
  skeleton?: ReactElement;
}

/** A list that arrives page by page: it keeps itself filled and says how it stands. */
export function PagedList<Row, Item = Row>({
  rows,
  paging,
  onNextPage,
  onRetry,
  hiddenAges,
  arrange,
  others = none,
  empty,
  failure,
  skeleton,
  ListHeaderComponent: header,
  isHeaderComing = never,
  onScroll,
  ...list
}: PagedListProps<Row, Item>) {
  const { requesting = false, refreshing = false, failed = false, isFinishedPaging = false } = paging;
  const age = useAppSelector((state) => myProfileSelector(state)?.age);
  const visible = useSame(
    hiddenAges && age !== undefined ? rows.filter((row) => !hiddenAges(row)?.includes(age)) : rows,
  );
  const { standing, isRead, noteScroll } = useStanding(visible.length > 0, refreshing, isHeaderComing);
  const between = useHeld(others, isRead);
  const items = useMemo(
    () => (arrange ? arrange(visible, between) : (visible as readonly unknown[] as readonly Item[])),
    [arrange, visible, between],
  );

  const isIdle = !requesting && !refreshing;
  /** Where the list stood when it last asked, and how many rows showed then. */
  const asked = useRef<{ paging?: Partial<Paging>; count: number }>({ count: -1 });
  const next = () => {
    // A list can reach its end several times before it is drawn again.
    if (!isIdle || isFinishedPaging || asked.current.paging === paging) return;
    asked.current = { paging, count: visible.length };
    onNextPage();
  };
  // A page can bring too few to scroll, or nobody who shows: then the end isn't reached a second time. Only a
  // page that has arrived asks for the next one, so that a failed one isn't asked for without end.
  useEffect(() => {
    if (!isIdle) return;
    const hasBroughtNobody = asked.current.count === visible.length;
    asked.current.count = -1;
    const isShort = visible.length < enough && visible.length < rows.length;
    if (!failed && rows.length > 0 && (isShort || hasBroughtNobody)) next();
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- once for each page that has come
  }, [isIdle, rows.length, visible]);

  const emptyState = () => {
    if (refreshing) return null;
    if (visible.length > 0 || requesting || (!failed && !isFinishedPaging)) {
      return <FadeInView duration={1500}>{skeleton ?? rowSkeletons}</FadeInView>;
    }
    // As high as it needs to be: stretched over the list's window, its button would end below the fold.
    return (
      <View style={styles.note}>
        {failed && !isFinishedPaging ? (
          <FailedView
            imageSource={empty.imageSource ?? search}
            title={failure?.title}
            caption={failure?.caption}
            onRetry={onRetry ?? next}
          />
        ) : (
          <EmptyView {...empty} />
        )}
      </View>
    );
  };
  const footer = () => {
    if (standing === 'coming' || isFinishedPaging) return null;
    if (!failed || requesting) return <FooterActivityIndicator />;
    return (
      <Pressable onPress={next} style={[styles.note, styles.more]}>
        <Text style={styles.moreText}>{failure?.more ?? t('emptyView.failed.More')}</Text>
      </Pressable>
    );
  };

  return (
    <List
      maintainVisibleContentPosition={inPlace}
      onEndReachedThreshold={0.3}
      {...list}
      data={standing === 'coming' ? none : items}
      refreshing={standing === 'renewed' || refreshing}
      onEndReached={next}
      onScroll={(event) => {
        noteScroll(event);
        onScroll?.(event);
      }}
      ListHeaderComponent={header && <RowsAreRead value={isRead}>{header}</RowsAreRead>}
      ListEmptyComponent={emptyState()}
      ListFooterComponent={footer()}
    />
  );
}
