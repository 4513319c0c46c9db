import { useEffect, useRef, useState, type RefObject } from 'react';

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
  list: RefObject<ListHandle<GridItem> | null>,
) {
  const [userId] = useState(() => getState().searchResult.places[key]);
  const [isThere, setIsThere] = useState(
    () => userId === undefined || !pages.some((page) => page.some((row) => userIdOf(row) === userId)),
  );
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const indexOfPlace = () => list.current?.props.data?.findIndex((item) => userIdOf(item) === userId) ?? -1;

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
    onScroll: () => {
      if (!isThere) setIsThere(true);
      clearTimeout(timer.current);
      timer.current = setTimeout(remember, restMs);
    },
  };
}
