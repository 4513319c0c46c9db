import { useEffect, useRef, useState, type RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { ListHandle } from '@/components/List/List';
import type { Advertisement } from '@/features/advertisement/records';
import { setResultListPlace } from '@/features/searchResult/actions';
import type { ResultListKey, UserListRow } from '@/features/searchResult/records';
import { dispatch, getState } from '@/store/instance';

/** Scrolling has come to rest when nothing moved for this long. */
const restMs = 400;

/** What stands in a grid: members, and advertisements between them. */
export type GridItem = UserListRow | Advertisement;

const userIdOf = (item: GridItem) => ('profile' in item ? item.profile.user_id : undefined);

/** Remembers which member is at the top of the window, and goes on there after a restart. */
export function useListPlace(
  key: ResultListKey,
  pages: readonly (readonly UserListRow[])[],
  ads: readonly Advertisement[],
  list: RefObject<ListHandle<GridItem> | null>,
) {
  const [userId] = useState(() => getState().searchResult.places[key]);
  const [isThere, setIsThere] = useState(
    () => userId === undefined || !pages.some((page) => page.some((row) => userIdOf(row) === userId)),
  );
  /** How far down the place is, for as long as the member hasn't scrolled on from it. */
  const place = useRef<number>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const indexOfPlace = () => list.current?.props.data?.findIndex((item) => userIdOf(item) === userId) ?? -1;
  // Advertisements that come in later move the members apart.
  useEffect(() => {
    const { current: drawn } = list;
    const layout = place.current === undefined ? undefined : drawn?.getLayout(indexOfPlace());
    if (!drawn || !layout) return;
    place.current = layout.y + drawn.getFirstItemOffset();
    drawn.scrollToOffset({ offset: place.current, animated: false });
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- only new rows can move the place
  }, [pages, ads]);

  const remember = () => {
    const index = list.current?.getFirstVisibleIndex() ?? -1;
    const below = index > 0 ? list.current?.props.data?.slice(index) : undefined;
    const first = below?.map(userIdOf).find((id) => id !== undefined);
    if (first !== getState().searchResult.places[key]) dispatch(setResultListPlace(key, first));
  };
  return {
    isThere,
    /**
     * The list knows how high its rows are only once it has drawn some: asked earlier, it misses the place. And it
     * draws those around a place far down before it scrolls there, so its first scroll ends the search.
     */
    onLoad: () => {
      if (isThere) return;
      void list.current
        ?.scrollToIndex({ index: indexOfPlace(), animated: false })
        .then(() => setIsThere(true));
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset;
      if (!isThere) {
        place.current = y;
        setIsThere(true);
      } else if (place.current !== undefined && Math.abs(y - place.current) > 2) {
        place.current = undefined;
      }
      clearTimeout(timer.current);
      timer.current = setTimeout(remember, restMs);
    },
  };
}
