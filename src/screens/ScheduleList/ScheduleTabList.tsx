/*
 * Connects one tab to the store and lays its dates out in a PagedList. The flag isFuture picks the
 * rows, the paging state and the tab whose next page is requested, while retry and refresh are
 * dispatched without naming a tab. Each row learns by comparing ids whether it is the one waiting
 * for its questions. As waitingId can change while the rows stay the same, it is also passed as
 * extraData, which tells the list to draw its rows again.
 */
import appointment from '@assets/icons/empty_view/appointment.webp';

import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { fetchScheduleListRequested, refreshScheduleList } from '@/features/scheduleList/actions';
import type { ScheduleWithProfileRecord } from '@/features/scheduleList/records';
import {
  futureScheduleListSelector,
  pastScheduleListSelector,
  scheduleTabSelector,
} from '@/features/scheduleList/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { PagedList } from '@/widgets/PagedList/PagedList';

import { ScheduleListItem } from './ScheduleListItem';
import { ScheduleListSkeletonItem } from './ScheduleListSkeletonItem';

/**
 * Both tabs give their list this same ID, so it does not tell one from the other.
 */
export const TestId = { Wrapper: 'ScheduleListWrapper' } as const;

/**
 * Built once and shared by both tabs, since it depends on no props. The index will do as a key
 * because the ten outlines never change places.
 */
const skeleton = (
  <SkeletonPlaceholder>
    {Array.from({ length: 10 }, (_, index) => (
      <ScheduleListSkeletonItem key={index} />
    ))}
  </SkeletonPlaceholder>
);

interface ScheduleTabListProps {
  /**
   * Also decides which selectors are used, so rows and paging state must be picked by the same
   * flag.
   */
  isFuture: boolean;
  /** The date whose questions are on their way. */
  waitingId?: number;
  onFeedback: (item: ScheduleWithProfileRecord) => void;
}

/** The member's dates, ahead or past. */
export function ScheduleTabList({ isFuture, waitingId, onFeedback }: ScheduleTabListProps) {
  const dispatch = useAppDispatch();
  const tab = isFuture ? 'future' : 'past';
  // The condition picks the selector, not whether the hook is called, so the order of hooks stays
  // the same.
  const rows = useAppSelector(isFuture ? futureScheduleListSelector : pastScheduleListSelector);
  const paging = useAppSelector(scheduleTabSelector(tab));
  const gender = useAppSelector(myProfileGenderSelector);
  return (
    <PagedList
      testID={TestId.Wrapper}
      rows={rows}
      paging={paging}
      onNextPage={() => dispatch(fetchScheduleListRequested(tab))}
      onRetry={() => dispatch(fetchScheduleListRequested())}
      onRefresh={() => dispatch(refreshScheduleList())}
      renderItem={({ item }) => (
        <ScheduleListItem item={item} isWaiting={item.id === waitingId} onFeedback={onFeedback} />
      )}
      extraData={waitingId}
      keyExtractor={({ id }) => String(id)}
      showsVerticalScrollIndicator={false}
      skeleton={skeleton}
      empty={{
        imageSource: appointment,
        title: t('emptyView.appointment.Title'),
        caption: t('emptyView.appointment.Caption'),
        buttonText: t('emptyView.appointment.Button'),
        // Without a gender in the store the press does nothing; the gender itself is not passed
        // on.
        onPress: () => gender && navigateTo(RouteName.Messages),
      }}
    />
  );
}
