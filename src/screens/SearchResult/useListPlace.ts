import { useEffect, useRef, useState, type RefObject } from 'react';

import type { ListHandle } from '@/components/List/List';
import { setResultListPlace } from '@/features/searchResult/actions';
import type { ResultListKey, UserListRow } from '@/features/searchResult/records';
import { dispatch, getState } from '@/store/instance';

/** Scrolling has come to rest when nothing moved for this long. */
const restMs = 400;

/** Remembers which member is at the top of the window, and goes on there after a restart. */
export function useListPlace(
  key: ResultListKey,
  members: readonly UserListRow[],
  list: RefObject<ListHandle<UserListRow> | null>,
) {
  const [place] = useState(() => {
    const userId = getState().searchResult.places[key];
    return members.findIndex(({ profile }) => profile.user_id === userId);
  });
  const [isThere, setIsThere] = useState(place <= 0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  /** The list knows how high its rows are only once it has drawn some: asked earlier, it misses the place. */
  const goThere = () => {
    const { current: drawn } = list;
    const top = drawn?.getLayout(place)?.y ?? 0;
    drawn?.scrollToOffset({ offset: top + drawn.getFirstItemOffset(), animated: false });
    requestAnimationFrame(() => setIsThere(true));
  };
  const remember = () => {
    const index = list.current?.getFirstVisibleIndex() ?? -1;
    const userId = index > 0 ? list.current?.props.data?.[index]?.profile.user_id : undefined;
    if (userId !== getState().searchResult.places[key]) dispatch(setResultListPlace(key, userId));
  };
  return {
    isThere,
    onLoad: () => {
      if (!isThere) goThere();
    },
    onScroll: () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(remember, restMs);
    },
  };
}
