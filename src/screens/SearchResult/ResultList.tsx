/*
 * Shows one of the store's lists as a grid of members, with advertisements among them and banners
 * on top. `useResultList` gives the pages, the focus and the ways to load; the pages are joined
 * here and go to `PagedList` with the rules for hiding, merging and drawing rows. Coming into
 * focus names the list as the one in front and fetches advertisements. One scroller ref serves the
 * keeping of the place, the jump to the top of a new list and the taps on the tab.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useCallback, useEffect, useRef, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import search from '@assets/icons/empty_view/search.webp';

import type { Gender } from '@/api/gender';
import type { ListHandle } from '@/components/List/List';
import { fetchAdvertisement } from '@/features/advertisement/actions';
import {
  guardAdvertisementItemInUserList,
  mergeAdvertisementToUserList,
} from '@/features/advertisement/placement';
import { AdvType } from '@/features/advertisement/records';
import {
  areAdvertisementsComingSelector,
  userListAdvertisementsSelector,
} from '@/features/advertisement/selectors';
import type { KarteView } from '@/features/karte/views';
import { requestingSelector as areLivesComing } from '@/features/liveList/selectors';
import { instantDateBaseInfoRequestingSelector } from '@/features/meetUp/instantDates/selectors';
import { setFrontResultList } from '@/features/searchResult/actions';
import type { ResultListKey, UserListRow } from '@/features/searchResult/records';
import { isFreeLikeTimeComingSelector } from '@/features/unlimitedFreeLike/selectors';
import { t } from '@/localization/translate';
import { homeTabTapOn } from '@/routes/homeTabTap';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { unit } from '@/theme/theme';
import { joined } from '@/workflow/pages';
import { AdvertisementListItem } from '@/widgets/Advertisement/AdvertisementListItem';
import { buttonSide } from '@/widgets/DailyPickup/buttonSide';
import { UserListBanner } from '@/widgets/Advertisement/UserListBanner';
import { ApplovinMaxBanner } from '@/widgets/ApplovinMaxBanner/ApplovinMaxBanner';
import { PositionType } from '@/widgets/ApplovinMaxBanner/positions';
import { PromoteLikeBanner } from '@/widgets/FreeLikeTime/PromoteLikeBanner';
import { PagedList } from '@/widgets/PagedList/PagedList';
import { SearchResultMarginHorizontal } from '@/widgets/UserProfile/layout';
import { ofRow } from '@/widgets/UserProfile/ofRow';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { useNumColumns, UserGridSkeleton, UserProfile } from '@/widgets/UserProfile/UserProfile';

import { useListPlace, type GridItem } from './useListPlace';
import { useResultList } from './useResultList';

const styles = StyleSheet.create({
  content: {
    paddingHorizontal: SearchResultMarginHorizontal,
    // The day's button floats over the list: at its end, it covers neither names nor the way to try again.
    paddingBottom: buttonSide + 6 * unit,
  },
  onTheWay: { opacity: 0 },
});

/**
 * A member's id keeps the row's identity when other rows come in before it. The index tells two
 * places of the same advertiser apart: 'abc' at index 6 becomes 'abc_6'.
 */
const keyOf = (item: GridItem, index: number) =>
  guardAdvertisementItemInUserList(item) ? `${item.advertiseKey}_${index}` : String(item.profile.user_id);
/**
 * Cells are reused only within a type, so a member's cell isn't filled with an advertisement.
 */
const typeOf = (item: GridItem) => (guardAdvertisementItemInUserList(item) ? 'advertisement' : 'member');

/** Pixels above and below the window in which members are kept ready. */
const drawDistance = 180;

const hiddenAges = ({ profile }: UserListRow) => profile.blacklist_ages;

/**
 * The call builds a selector, so it is made once here and not at each render.
 */
const areAdsComing = areAdvertisementsComingSelector(AdvType.UserList, AdvType.UserListHeader);
/**
 * One request under way among these is enough. It is handed on as a selector and not as a value,
 * so `ResultList` itself isn't drawn again when one of them starts or ends.
 */
const isHeaderComing = (state: RootState) =>
  areAdsComing(state) ||
  areLivesComing(state) ||
  instantDateBaseInfoRequestingSelector(state) ||
  isFreeLikeTimeComingSelector(state);

interface MemberProps {
  row: UserListRow;
  listKey: ResultListKey;
  route: RouteName;
  gender: Gender;
  onPress?: () => void;
  testID?: string;
}

/**
 * The directive lets the React Compiler memoize this component, so a member with unchanged props
 * needn't be drawn again. That works only while the props keep their identity, the callback among
 * them.
 */
function Member({ row, listKey, route, gender, onPress, testID }: MemberProps) {
  'use memo';
  const { profile } = row;
  return (
    <UserProfile
      testID={testID}
      {...ofRow(profile)}
      profileImagePlaceholderGender={gender}
      searchResultsReducerKey={listKey}
      parentRouteName={route}
      annualIncome={profile.income}
      incomeCertificationStatus={profile.income_certification_status}
      onPress={onPress}
    />
  );
}

export interface ResultListProps {
  /** The list in the state. */
  listKey: ResultListKey;
  route: RouteName;
  /** The sex of the members in the list. */
  gender: Gender;
  view: KarteView;
  /** What stands above the members and scrolls with them. */
  header?: ReactElement | null;
  /** The member wants the list anew, and with it what stands in its header. */
  onRefresh?: () => void;
  /** Takes the place of opening a member. */
  onPressMember?: () => void;
  /** For the first member. */
  testID?: string;
}

/** One tab of the member's home: a grid of members, for as long as there are any. */
export function ResultList({
  listKey,
  route,
  gender,
  view,
  header,
  onRefresh,
  onPressMember,
  testID,
}: ResultListProps) {
  const dispatch = useAppDispatch();
  const numColumns = useNumColumns();
  const scroller = useRef<ListHandle<GridItem>>(null);
  const list = useResultList(listKey);
  const ads = useAppSelector(userListAdvertisementsSelector);
  const { displayCount } = list;
  // The merge takes advertisements alone, so other kinds of items are filtered out of `between`
  // first. The function changes only with `displayCount`, not with each new list object.
  const withAdvertisements = useCallback(
    (members: readonly UserListRow[], between: readonly GridItem[]) =>
      mergeAdvertisementToUserList(members, between.filter(guardAdvertisementItemInUserList), displayCount),
    [displayCount],
  );
  const place = useListPlace(listKey, list.profiles, scroller);
  useKarteTracking(view, list.isFocused);
  useEffect(() => {
    // Tabs that are mounted but not in front stop here; otherwise they would claim the front and
    // fetch advertisements too. The effect runs again at each return to the tab.
    if (!list.isFocused) return;
    dispatch(setFrontResultList(listKey));
    dispatch(fetchAdvertisement(AdvType.UserList));
    dispatch(fetchAdvertisement(AdvType.UserListHeader));
  }, [dispatch, list.isFocused, listKey]);
  // A list that begins anew is read from its top; further pages have no time of their own.
  const { loadingAt } = list;
  useEffect(() => {
    // With no loading time there is nothing to jump for, and the ref is empty while no grid is
    // mounted.
    if (loadingAt) scroller.current?.scrollToOffset({ offset: 0, animated: false });
  }, [loadingAt]);
  useScrollToTop(scroller);
  // What `homeTabTapOn` returns serves as the effect's cleanup. The ref is read only at the tap,
  // so one subscription also reaches a grid that was mounted later under another key.
  useEffect(() => homeTabTapOn('Home', () => scroller.current?.scrollToTop({ animated: true })), []);

  // Always the same function, so that members aren't drawn again with the list around them.
  const renderItem = useCallback(
    ({ item, index }: { item: GridItem; index: number }) =>
      guardAdvertisementItemInUserList(item) ? (
        <AdvertisementListItem {...item} />
      ) : (
        <Member
          row={item}
          listKey={listKey}
          route={route}
          gender={gender}
          onPress={onPressMember}
          testID={index === 0 ? testID : undefined}
        />
      ),
    [listKey, route, gender, onPressMember, testID],
  );

  // Until its place is reached, the grid is drawn at zero opacity and not left out, since it has
  // to load and scroll to get there. The key mounts a new grid when the columns change, say from 2
  // to 3, as cells laid out for one width don't fit the other.
  return (
    <PagedList
      // Another number of columns makes another grid.
      key={numColumns}
      ref={scroller}
      rows={joined(list.profiles)}
      paging={list.paging}
      onNextPage={list.loadMore}
      onRetry={list.fetch}
      onRefresh={() => {
        // The members come first, then what the owner of the header adds. Without `onRefresh`,
        // only the members are loaded anew.
        list.refresh();
        onRefresh?.();
      }}
      hiddenAges={hiddenAges}
      arrange={withAdvertisements}
      others={ads}
      numColumns={numColumns}
      keyExtractor={keyOf}
      renderItem={renderItem}
      getItemType={typeOf}
      style={!place.isThere && styles.onTheWay}
      onLoad={place.onLoad}
      onScroll={place.onScroll}
      onEndReachedThreshold={2}
      // Few members beyond the window: each is a large photo, and quickly drawn.
      drawDistance={drawDistance}
      maxItemsInRecyclePool={4}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <>
          <PromoteLikeBanner />
          <UserListBanner marginHorizontal={SearchResultMarginHorizontal} />
          <ApplovinMaxBanner positionType={PositionType.UserList} />
          {header}
        </>
      }
      isHeaderComing={isHeaderComing}
      skeleton={<UserGridSkeleton numColumns={numColumns} />}
      empty={{
        imageSource: search,
        title: t('emptyView.searchResult.Title'),
        caption: t('emptyView.searchResult.Caption'),
        buttonText: t('emptyView.searchResult.Button'),
        // An empty result leads to the filters, while a failed one is asked for again through
        // `onRetry`.
        onPress: () => navigateTo(RouteName.SearchFilter),
      }}
      failure={{
        title: t('searchResult.failed.Title'),
        caption: t('searchResult.failed.Caption'),
        more: t('searchResult.failed.More'),
      }}
    />
  );
}
