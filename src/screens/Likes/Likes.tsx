import { useScrollToTop } from '@react-navigation/native';
import { memo, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import heart from '@assets/icons/empty_view/heart.webp';

import type { ListHandle } from '@/components/List/List';
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { KarteView } from '@/features/karte/views';
import { likesListRequested, refreshLikesList } from '@/features/likes/actions';
import type { ReceivedLike } from '@/features/likes/records';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { userListRoute } from '@/routes/userListRoute';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { ApplovinMaxBanner } from '@/widgets/ApplovinMaxBanner/ApplovinMaxBanner';
import { PositionType } from '@/widgets/ApplovinMaxBanner/positions';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { SectionedList, type SectionedItem } from '@/widgets/PagedList/SectionedList';
import { ToYouNotification } from '@/widgets/ToYouNotification/ToYouNotification';

import { TestId } from './testId';
import { ToYouNotificationSkeletonItem } from './ToYouNotificationSkeletonItem';
import { useReceivedLikes } from './useReceivedLikes';

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white.hex },
  content: { paddingHorizontal: 8 * unit, paddingBottom: 12 * unit },
});

const skeleton = (
  <SkeletonPlaceholder>
    {Array.from({ length: 10 }, (_, index) => (
      <ToYouNotificationSkeletonItem key={index} />
    ))}
  </SkeletonPlaceholder>
);

/** Whoever stands in this list likes the member, and an answer costs one like. */
const ToYouItem = memo(function ToYouItem({ profiles }: { profiles: ReceivedLike }) {
  const profile = useMemo(() => ({ ...profiles, likeRate: 1, incomingLike: true }), [profiles]);
  const { displayDate, displayMessage, isRead } = profiles;
  return <ToYouNotification {...{ profile, displayDate, displayMessage, isRead }} />;
});

const renderRow = (row: ReceivedLike) => <ToYouItem profiles={row} />;
const keyOf = ({ userId }: ReceivedLike) => String(userId);
const memberOf = (item: SectionedItem<ReceivedLike>) => ('row' in item ? item.row.userId : undefined);

/** The likes that the member has received, newest first. */
export function Likes() {
  const dispatch = useAppDispatch();
  const scroller = useRef<ListHandle<SectionedItem<ReceivedLike>>>(null);
  const gender = useAppSelector(myProfileGenderSelector);
  const { likes, sections, onScroll } = useReceivedLikes();
  useKarteTracking(KarteView.likeFromPartner);
  useScrollToTop(scroller);

  return (
    <View style={styles.screen}>
      <SectionedList
        ref={scroller}
        testID={TestId.Wrapper}
        sections={sections}
        heading="sectionType"
        paging={likes}
        onNextPage={() => dispatch(likesListRequested())}
        onRefresh={() => dispatch(refreshLikesList())}
        onScroll={onScroll}
        renderRow={renderRow}
        keyOf={keyOf}
        memberOf={memberOf}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        ListHeaderComponent={<ApplovinMaxBanner positionType={PositionType.LikeList} />}
        skeleton={skeleton}
        empty={{
          imageSource: heart,
          title: t('emptyView.toYou.Title'),
          caption: t('emptyView.toYou.Caption'),
          buttonText: t('emptyView.toYou.Button'),
          onPress: () => gender && navigateTo(userListRoute(gender)),
        }}
      />
    </View>
  );
}
