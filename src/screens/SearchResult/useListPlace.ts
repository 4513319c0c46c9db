import { useEffect, useRef, useState, type RefObject } from 'react';

import type { ListHandle } from '@/components/List/List';
import { setResultListPlace } from '@/features/searchResult/actions';
import type { ResultListKey, UserListRow } from '@/features/searchResult/records';
import { dispatch, getState } from '@/store/instance';

/** Scrolling has come to rest when nothing moved for this long. */
const restMs = 400;

/** Remembers which member is at the top of the window, and begins there after a restart. */
export function useListPlace(
  key: ResultListKey,
  members: readonly UserListRow[],
  list: RefObject<ListHandle<UserListRow> | null>,
) {
  const [initialIndex] = useState(() => {
    const userId = getState().searchResult.places[key];
    const index = members.findIndex(({ profile }) => profile.user_id === userId);
    return index > 0 ? index : undefined;
  });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const remember = () => {
    const index = list.current?.getFirstVisibleIndex() ?? -1;
    const userId = index > 0 ? list.current?.props.data?.[index]?.profile.user_id : undefined;
    if (userId !== getState().searchResult.places[key]) dispatch(setResultListPlace(key, userId));
  };
  return {
    initialIndex,
    onScroll: () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(remember, restMs);
    },
  };
}
