import { useCallback, useEffect } from 'react';

import message from '@assets/icons/empty_view/message.webp';

import { countKeywordRequested, initEachUserMessages } from '@/features/messages/actions';
import type { Matches } from '@/features/messages/records';
import { countKeywordSelector } from '@/features/messages/selectors';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { userListRoute } from '@/routes/userListRoute';
import { useAppSelector } from '@/store/hooks';
import { dispatch } from '@/store/instance';
import { MessageListBanner } from '@/widgets/Advertisement/MessageListBanner';
import { MessageListSkeleton } from '@/widgets/MessageListCell/MessageListSkeletonItem';
import { chatScreenRouteParams, openChat } from '@/widgets/MessageListCell/openChat';
import { PagedList } from '@/widgets/PagedList/PagedList';

import { MessageListSearchResultCell } from './MessageListSearchResultCell';
import { useMessageList } from './useMessageList';
import { useScrollReport } from './useMessageListScrollState';

const keyOf = ({ match }: Matches) => String(match.id);

function openHits(row: Matches, keywords: readonly string[]): void {
  dispatch(initEachUserMessages());
  navigateTo(RouteName.MessageSearchEachUserResult, {
    ...chatScreenRouteParams(row),
    keywords: [...keywords],
    matchId: row.match.id,
  });
}

/** The conversations in which the keywords were found, one row for each. */
export function KeywordSearchResult({ keywords }: { keywords: readonly string[] }) {
  const list = useMessageList('freeWord', true, keywords);
  const counts = useAppSelector(countKeywordSelector);
  const gender = useAppSelector(myProfileGenderSelector);
  useEffect(() => void dispatch(countKeywordRequested(keywords)), [keywords]);

  const renderItem = useCallback(
    ({ item }: { item: Matches }) => (
      <MessageListSearchResultCell
        row={item}
        searchKeywords={keywords}
        countKeyword={counts}
        onPress={(hasSeveral) => (hasSeveral ? openHits(item, keywords) : openChat(item))}
      />
    ),
    [keywords, counts],
  );
  return (
    <PagedList
      {...list}
      {...useScrollReport()}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListHeaderComponent={<MessageListBanner />}
      skeleton={<MessageListSkeleton />}
      empty={{
        imageSource: message,
        title: t('emptyView.message.freeWord.Title'),
        caption: t('emptyView.message.freeWord.Caption'),
        buttonText: t('emptyView.message.freeWord.Button'),
        onPress: () => gender && navigateTo(userListRoute(gender)),
      }}
    />
  );
}
