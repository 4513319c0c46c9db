/*
 * Draws the meet-up board: a paged list of posts under a recruiting header, the member's own post
 * in a modal and a viewer for photos. Posts, paging and own post come from the store, and the
 * screen sends request actions back. Gaining focus asks for what is missing, while refresh and
 * retry ask for the whole set. One day clock serves the requests, the cards and the modal, so a
 * new day redraws them and looks for missing data.
 */
import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import dayjs, { type Dayjs } from 'dayjs';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import post from '@assets/icons/empty_view/post.webp';

import {
  ConfirmImageModal,
  initialConfirmImageProps,
} from '@/components/ConfirmImageModal/ConfirmImageModal';
import type { ListHandle } from '@/components/List/List';
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { useDailyClock } from '@/components/useDailyClock';
import { KarteView } from '@/features/karte/views';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { boardRequests, missingBoardRequests } from '@/features/meetUp/boardRequests';
import { changeIsFocused, meetUpListRequested } from '@/features/meetUp/list/actions';
import {
  fetchInstantDateMeRequestingSelector,
  instantDateBaseInfoRequestingSelector,
} from '@/features/meetUp/instantDates/selectors';
import { meetUpListSelector, meetUpPagingSelector } from '@/features/meetUp/list/selectors';
import { meetUpYourOwnPostSelector } from '@/features/meetUp/ownPost/selectors';
import type { MeetUpRecord } from '@/features/meetUp/records';
import { isMeetUpFilteredSelector } from '@/features/meetUpSelectedFilters/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import type { RootState } from '@/store/rootReducer';
import { theme } from '@/theme/theme';
import { ApplovinMaxBanner } from '@/widgets/ApplovinMaxBanner/ApplovinMaxBanner';
import { PositionType } from '@/widgets/ApplovinMaxBanner/positions';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { PagedList } from '@/widgets/PagedList/PagedList';

import { ConfirmDetailModal } from './ConfirmDetailModal';
import { MeetUpItem } from './MeetUpItem';
import { MeetUpLoaddingItem } from './MeetUpLoaddingItem';
import { RecruitBlock } from './RecruitBlock';
import { TestId } from './testId';

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.colors.white.hex } });

/** Posts are high, and of very different heights: few more than those in sight are kept. */
const drawDistance = 100;

/**
 * Either request being under way is enough. The list is handed this function of the state, not its
 * result.
 */
const isHeaderComing = (state: RootState) =>
  fetchInstantDateMeRequestingSelector(state) || instantDateBaseInfoRequestingSelector(state);

/**
 * Built once outside the component, so each draw hands over the same element. The index can serve
 * as key because the ten placeholders don't change places.
 */
const skeleton = (
  <SkeletonPlaceholder>
    {Array.from({ length: 10 }, (_, index) => (
      <MeetUpLoaddingItem key={index} />
    ))}
  </SkeletonPlaceholder>
);

/** The meet-up board: who wants to meet, when and where, and the member's own calls for a date. */
export function MeetUp({ todayMoment = dayjs }: { todayMoment?: () => Dayjs }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // Keeps its identity within a day and changes it with the next, which is what runs the effect
  // and remakes `renderItem` below.
  const clock = useDailyClock(todayMoment);
  const scroller = useRef<ListHandle<MeetUpRecord>>(null);
  const posts = useAppSelector(meetUpListSelector);
  const paging = useAppSelector(meetUpPagingSelector);
  const ownPost = useAppSelector(meetUpYourOwnPostSelector);
  const isFiltered = useAppSelector(isMeetUpFilteredSelector);
  const age = useAppSelector((state) => myProfileSelector(state)?.age);
  // Counts the posts that the member may see. At age 30, a board whose one post excludes 30 gives
  // false; while the age is unknown, a post counts whatever it excludes.
  const hasPosts = posts.some(({ blacklistAges }) => age === undefined || !blacklistAges.includes(age));
  const [viewer, setViewer] = useState(initialConfirmImageProps);
  const [isOwnPostOpen, setOwnPostOpen] = useState(false);
  useKarteTracking(KarteView.bulletinBoardList);
  useScrollToTop(scroller);
  // New results are read from their top.
  const { hasFetched } = paging;
  // Runs when `hasFetched` changes and scrolls when it is false, as after the list was cleared for
  // another search. A refresh that leaves it true keeps the reader's place.
  useEffect(() => {
    if (!hasFetched) scroller.current?.scrollToOffset({ offset: 0, animated: false });
  }, [hasFetched]);

  // Losing focus is reported as well, but asks for nothing. `getState()` reads the store at that
  // moment without making it a dependency, so a failed request isn't repeated at once but on the
  // next focus or the next day.
  useEffect(() => {
    dispatch(changeIsFocused(isFocused));
    // A press on the tab has asked for everything. Whoever comes another way finds it, too, and so does the next day.
    if (isFocused) missingBoardRequests(getState(), clock()).forEach(dispatch);
  }, [dispatch, isFocused, clock]);

  // Stays the same until the clock changes, so the memoised cards aren't drawn again when, say, a
  // modal opens.
  const renderItem = useCallback(
    ({ item, index }: { item: MeetUpRecord; index: number }) => (
      <MeetUpItem index={index} meetUp={item} todayMoment={clock} onPressImage={setViewer} />
    ),
    [clock],
  );
  // Unlike the effect above, this also repeats requests that have been answered.
  const askAnew = () => boardRequests().forEach(dispatch);
  // With an own post and no filter, an empty board means that nobody else has posted; a filter or
  // no own post gives the general words.
  const empty = ownPost && !isFiltered ? 'emptyView.meetUpOnlyOwner' : 'emptyView.meetUp';
  // The banner appears only with a post the member may see or an own one. The photo viewer lies
  // outside the list, so that one instance serves the cards.
  return (
    <View style={styles.screen}>
      <PagedList
        ref={scroller}
        testID={TestId.Wrapper}
        rows={posts}
        paging={paging}
        onNextPage={() => dispatch(meetUpListRequested())}
        onRefresh={askAnew}
        onRetry={askAnew}
        hiddenAges={hiddenAges}
        renderItem={renderItem}
        keyExtractor={keyOf}
        showsVerticalScrollIndicator={false}
        drawDistance={drawDistance}
        maxItemsInRecyclePool={1}
        ListHeaderComponent={
          <>
            {(hasPosts || ownPost) && <ApplovinMaxBanner positionType={PositionType.BulletinBoard} />}
            <RecruitBlock hasPosts={hasPosts} onOpenOwnPost={() => setOwnPostOpen(true)} />
          </>
        }
        isHeaderComing={isHeaderComing}
        skeleton={skeleton}
        empty={{ imageSource: post, title: t(`${empty}.Title`), caption: t(`${empty}.Caption`) }}
      />
      {ownPost && (
        <ConfirmDetailModal
          isVisible={isOwnPostOpen}
          meetUp={ownPost}
          todayMoment={clock}
          onClose={() => setOwnPostOpen(false)}
        />
      )}
      <ConfirmImageModal {...viewer} onClose={() => setViewer((last) => ({ ...last, visible: false }))} />
    </View>
  );
}

/**
 * Outside the component, so the list gets the same function at each draw. Standing below `MeetUp`
 * is fine for a `const`, as the component first runs after the module has been evaluated.
 */
const hiddenAges = ({ blacklistAges }: MeetUpRecord) => blacklistAges;
const keyOf = ({ id }: MeetUpRecord) => String(id);
