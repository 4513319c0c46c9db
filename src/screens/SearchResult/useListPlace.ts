import { useEffect, useRef, useState, type RefObject } from 'react';

import type { ListHandle } from '@/components/List/List';
import { wait } from '@/components/wait';
import { setResultListPlace } from '@/features/searchResult/actions';
import type { ResultListKey, UserListRow } from '@/features/searchResult/records';
import { dispatch, getState } from '@/store/instance';

/** Scrolling has come to rest when nothing moved for this long. */
const restMs = 400;
/** A list is never kept hidden for longer than this. */
const patienceMs = 500;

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
  const goThere = async () => {
    const arrival = list.current?.scrollToIndex({ index: place, animated: false });
    await Promise.race([arrival, wait(patienceMs)]);
    setIsThere(true);
  };
  const remember = () => {
    const index = list.current?.getFirstVisibleIndex() ?? -1;
    const userId = index > 0 ? list.current?.props.data?.[index]?.profile.user_id : undefined;
    if (userId !== getState().searchResult.places[key]) dispatch(setResultListPlace(key, userId));
  };
  return {
    isThere,
    onLoad: () => {
      if (!isThere) void goThere();
    },
    onScroll: () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(remember, restMs);
    },
  };
}
