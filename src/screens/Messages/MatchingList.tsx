import { useNavigationState, useScrollToTop } from '@react-navigation/native';
import { memo, useEffect, useLayoutEffect, useMemo, useRef, type RefObject } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import message from '@assets/icons/empty_view/message.webp';

import { Gender } from '@/api/gender';
import type { ListHandle } from '@/components/List/List';
import { areAdvertisementsComingSelector } from '@/features/advertisement/selectors';
import { AdvType } from '@/features/advertisement/places';
import { areCallableUsersComingSelector } from '@/features/calls/selectors';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { setIsVisibleMatchedUserFilterSettingModal } from '@/features/matchedUserFilterSetting/actions';
import { selectedFiltersSelector } from '@/features/matchedUserFilterSetting/selectors';
import { hideUserRequested, updatePinnedRequested, updateReadMatch } from '@/features/messages/actions';
import { mergeMatchingList, type MatchListType } from '@/features/messages/lists';
import type { Matches } from '@/features/messages/records';
import { hasNewMatchSelector, pinnedMessagesSelector } from '@/features/messages/selectors';
import { t } from '@/localization/translate';
import { homeTabTapOn } from '@/routes/homeTabTap';
import { dispatch } from '@/store/instance';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { unit } from '@/theme/theme';
import { MessageListBanner } from '@/widgets/Advertisement/MessageListBanner';
import { CallableList } from '@/widgets/Calls/CallableList';
import { MessageListCell } from '@/widgets/MessageListCell/MessageListCell';
import { MessageListSkeleton } from '@/widgets/MessageListCell/MessageListSkeletonItem';
import { ofRow } from '@/widgets/MessageListCell/ofRow';
import { openChat } from '@/widgets/MessageListCell/openChat';
import { PagedList } from '@/widgets/PagedList/PagedList';

import { MatchedUserFilterSettingList } from './filters/MatchedUserFilterSettingList';
import { roomBelow } from './floating';
import { useMessageList } from './useMessageList';
import { useScrollReport } from './useMessageListScrollState';

/** The last row isn't covered by what floats over the list. */
const styles = StyleSheet.create({
  page: { flex: 1 },
  forWomen: { paddingBottom: roomBelow(2) },
  forMen: { paddingBottom: roomBelow(1) },
});

const pin = (roomId: string) => void dispatch(updatePinnedRequested({ roomId, enabled: true }));
const release = (roomId: string) => void dispatch(updatePinnedRequested({ roomId, enabled: false }));
const hide = (userId: number) => void dispatch(hideUserRequested({ targetUserIds: [userId] }));
const showFilters = () => void dispatch(setIsVisibleMatchedUserFilterSettingModal(true));

/** Drawn again only when its conversation changes, wherever it moves. */
const Row = memo(function Row({ item, canPin }: { item: Matches; canPin: boolean }) {
  return (
    <MessageListCell
      {...ofRow(item)}
      onPress={() => openChat(item)}
      onPressFixTopButton={canPin ? pin : undefined}
      onPressRelaseTopButton={canPin ? release : undefined}
      onPressHideButton={hide}
    />
  );
});
/** Conversations can be pinned in their own list only. */
const renderPinnable = ({ item }: { item: Matches }) => <Row item={item} canPin />;
const renderOther = ({ item }: { item: Matches }) => <Row item={item} canPin={false} />;

/**
 * A list keeps the first conversation in sight where it is. One with news has a new key: it goes to the top alone.
 * And a row that moves between the pinned ones and the others is in both lists for a moment.
 */
const keyOf = ({ match, pinned }: Matches) =>
  `${match.id} ${match.last_updated_at}${pinned ? ' pinned' : ''}`;

const memberOf = ({ profile }: Matches) => profile.user_id;

const areAdsComing = areAdvertisementsComingSelector(AdvType.MessageListHeader);
const isHeaderComing = (state: RootState) => areAdsComing(state) || areCallableUsersComingSelector(state);

const none: readonly Matches[] = [];

/** Points above and below the window in which rows are kept ready. */
const drawDistance = 180;

const topHeight = 20 * unit;
const keepingPlace = { autoscrollToTopThreshold: topHeight };

type Scrolled = NativeSyntheticEvent<NativeScrollEvent>;

/** What comes in at the top is seen by whoever is there; whoever reads further down stays where they are. */
function useTopInSight(
  scroller: RefObject<ListHandle<Matches> | null>,
  rows: readonly Matches[],
  isInFront: boolean,
) {
  const isAtTop = useRef(true);
  useEffect(() => {
    if (isInFront) return;
    // Whoever comes back begins at the top.
    isAtTop.current = true;
    scroller.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isInFront, scroller]);
  useLayoutEffect(() => {
    if (isAtTop.current) scroller.current?.scrollToOffset({ offset: 0, animated: false });
  }, [rows, scroller]);
  return ({ nativeEvent }: Scrolled) => {
    isAtTop.current = nativeEvent.contentOffset.y < topHeight;
  };
}

interface MatchingListProps {
  route: { key: string; params: { filterType: MatchListType } };
}

/** One list of the Talk tab. */
export function MatchingList({ route }: MatchingListProps) {
  const { filterType } = route.params;
  const scroller = useRef<ListHandle<Matches>>(null);
  // A chat room over the tab leaves its list in front.
  const isInFront = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  const list = useMessageList(filterType, isInFront);
  const isMessaging = filterType === 'messaging';
  const pinned = useAppSelector((state) => (isMessaging ? pinnedMessagesSelector(state) : none));
  const rows = useMemo(() => mergeMatchingList(pinned, list.rows), [pinned, list.rows]);

  const areNewOnesSeen = useAppSelector(hasNewMatchSelector) && isInFront && filterType === 'matching';
  useEffect(() => {
    if (areNewOnesSeen) dispatch(updateReadMatch());
  }, [areNewOnesSeen]);

  // Whoever narrows a list mustn't read that there is nobody at all.
  const isNarrowed = useAppSelector((state) => Object.keys(selectedFiltersSelector(state) ?? {}).length > 0);
  const isWoman = useAppSelector(myProfileGenderSelector) === Gender.Woman;
  useScrollToTop(scroller);
  useEffect(() => homeTabTapOn('Messages', () => scroller.current?.scrollToTop({ animated: true })), []);

  const scrollReport = useScrollReport();
  const notePlace = useTopInSight(scroller, rows, isInFront);
  return (
    <View style={styles.page}>
      <MatchedUserFilterSettingList />
      <PagedList
        {...list}
        {...scrollReport}
        onScroll={(event: Scrolled) => {
          notePlace(event);
          scrollReport.onScroll(event);
        }}
        ref={scroller}
        rows={rows}
        keyExtractor={keyOf}
        memberOf={memberOf}
        renderItem={isMessaging ? renderPinnable : renderOther}
        maintainVisibleContentPosition={keepingPlace}
        drawDistance={drawDistance}
        contentContainerStyle={isWoman ? styles.forWomen : styles.forMen}
        ListHeaderComponent={
          <>
            <MessageListBanner />
            {(isMessaging || filterType === 'matching') && <CallableList />}
          </>
        }
        isHeaderComing={isHeaderComing}
        skeleton={<MessageListSkeleton />}
        empty={
          isNarrowed
            ? {
                title: t('emptyView.searchResult.Title'),
                caption: t('emptyView.searchResult.Caption'),
                buttonText: t('emptyView.searchResult.Button'),
                onPress: showFilters,
              }
            : {
                imageSource: message,
                title: t(`emptyView.message.${filterType}.Title`),
                caption: t(`emptyView.message.${filterType}.Caption`),
              }
        }
      />
    </View>
  );
}
