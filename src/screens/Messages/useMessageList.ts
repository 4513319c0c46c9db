import { useEffect, useMemo, useRef } from 'react';

import { baseInfoRequest, refreshCallableUsersRequest } from '@/features/calls/actions';
import { selectedFiltersSelector } from '@/features/matchedUserFilterSetting/selectors';
import {
  fetchMessagesRequested,
  refreshMessageList,
  updateMessageFilterType,
  type RefreshReason,
} from '@/features/messages/actions';
import { isBusy, shownPaging } from '@/features/messages/dataSet';
import type { MessageFilterType } from '@/features/messages/lists';
import { dataSetSelector } from '@/features/messages/selectors';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

/**
 * A list of the Talk tab. It begins anew when it comes to the front or its keywords change; what it may lack while it is
 * there is laid on top.
 */
export function useMessageList(
  filterType: MessageFilterType,
  isInFront: boolean,
  keywords?: readonly string[],
) {
  const dispatch = useAppDispatch();
  const set = useAppSelector(dataSetSelector(filterType));
  const refresh = (reason: RefreshReason) =>
    void dispatch(refreshMessageList({ filterType, keywords, reason }));

  useEffect(() => {
    if (!isInFront) return;
    dispatch(updateMessageFilterType(filterType));
    refresh('entry');
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- nothing else makes it ask anew
  }, [isInFront, keywords]);

  const filters = useAppSelector(selectedFiltersSelector);
  const filteredBy = useRef(filters);
  useEffect(() => {
    if (isInFront && filteredBy.current !== filters) refresh('filters');
    filteredBy.current = filters;
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- likewise
  }, [filters]);

  const lacksSomething = isInFront && set.needRefresh && !isBusy(set);
  useEffect(() => {
    // Whoever has just come here asks for the whole list already.
    if (lacksSomething && dataSetSelector(filterType)(getState()).needRefresh) refresh('news');
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- likewise
  }, [lacksSomething]);

  return {
    rows: set.messages,
    // The list asks once for each standing that it is told.
    paging: useMemo(() => shownPaging(set), [set]),
    onNextPage: () => {
      if (isInFront) dispatch(fetchMessagesRequested({ filterType, keywords }));
    },
    onRefresh: () => {
      refresh('pull');
      dispatch(refreshCallableUsersRequest());
      dispatch(baseInfoRequest());
    },
  };
}
