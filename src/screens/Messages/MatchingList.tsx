import { useNavigationState, useScrollToTop } from '@react-navigation/native';
import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import message from '@assets/icons/empty_view/message.webp';

import type { ListHandle } from '@/components/List/List';
import { hideUserRequested, updatePinnedRequested, updateReadMatch } from '@/features/messages/actions';
import { mergeMatchingList, type MatchListType } from '@/features/messages/lists';
import type { Matches } from '@/features/messages/records';
import { hasNewMatchSelector, pinnedMessagesSelector } from '@/features/messages/selectors';
import { t } from '@/localization/translate';
import { homeTabTapOn } from '@/routes/homeTabTap';
import { isKnownRoute } from '@/routes/knownRoutes';
import { RouteName } from '@/routes/routeName';
import { dispatch } from '@/store/instance';
import { useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';
import { MessageListBanner } from '@/widgets/Advertisement/MessageListBanner';
import { MessageListCell } from '@/widgets/MessageListCell/MessageListCell';
import { MessageListSkeletonItem } from '@/widgets/MessageListCell/MessageListSkeletonItem';
import { ofRow } from '@/widgets/MessageListCell/ofRow';
import { openChat } from '@/widgets/MessageListCell/openChat';
import { PagedList } from '@/widgets/PagedList/PagedList';

import { useMessageList } from './useMessageList';

const styles = StyleSheet.create({
  skeletons: { paddingTop: 10 * unit, paddingHorizontal: 12 * unit },
});

const skeletons = (
  <View style={styles.skeletons}>
    {Array.from({ length: 10 }, (_, index) => (
      <MessageListSkeletonItem key={index} />
    ))}
  </View>
);

const pin = (roomId: string) => void dispatch(updatePinnedRequested({ roomId, enabled: true }));
const release = (roomId: string) => void dispatch(updatePinnedRequested({ roomId, enabled: false }));
const hide = (userId: number) => void dispatch(hideUserRequested({ targetUserIds: [userId] }));

/** Conversations can be pinned in their own list only. */
const row = (canPin: boolean) =>
  function Row({ item }: { item: Matches }) {
    return (
      <MessageListCell
        {...ofRow(item)}
        onPress={isKnownRoute(RouteName.Chat) ? () => openChat(item) : undefined}
        onPressFixTopButton={canPin ? pin : undefined}
        onPressRelaseTopButton={canPin ? release : undefined}
        onPressHideButton={hide}
      />
    );
  };
const renderPinnable = row(true);
const renderOther = row(false);

// A row that moves between the pinned ones and the others is in both lists for a moment.
const keyOf = ({ match, pinned }: Matches) => `${match.id}${pinned ? ' pinned' : ''}`;

const none: readonly Matches[] = [];

/** Whoever reads further down stays there when a message takes its conversation to the top. */
const keepingPlace = { autoscrollToTopThreshold: 40 * unit };

interface MatchingListProps {
  route: { key: string; params: { filterType: MatchListType } };
}

/** One list of the Talk tab. */
export function MatchingList({ route }: MatchingListProps) {
  const { filterType } = route.params;
  const scroller = useRef<ListHandle<Matches>>(null);
  // A chat room over the tab leaves its list in front.
  const isInFront = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  const { messages, paging, loadMore, pull } = useMessageList(filterType, isInFront);
  const isMessaging = filterType === 'messaging';
  const pinned = useAppSelector((state) => (isMessaging ? pinnedMessagesSelector(state) : none));
  const rows = useMemo(() => mergeMatchingList(pinned, messages), [pinned, messages]);

  const areNewOnesSeen = useAppSelector(hasNewMatchSelector) && isInFront && filterType === 'matching';
  useEffect(() => {
    if (areNewOnesSeen) dispatch(updateReadMatch());
  }, [areNewOnesSeen]);

  useScrollToTop(scroller);
  useEffect(() => homeTabTapOn('Messages', () => scroller.current?.scrollToTop({ animated: true })), []);

  return (
    <PagedList
      ref={scroller}
      rows={rows}
      paging={paging}
      onNextPage={loadMore}
      onRefresh={pull}
      keyExtractor={keyOf}
      renderItem={isMessaging ? renderPinnable : renderOther}
      maintainVisibleContentPosition={keepingPlace}
      ListHeaderComponent={<MessageListBanner />}
      skeleton={skeletons}
      empty={{
        imageSource: message,
        title: t(`emptyView.message.${filterType}.Title`),
        caption: t(`emptyView.message.${filterType}.Caption`),
      }}
    />
  );
}
