/*
 * Shows the notices in a paged list and offers a header button that marks them all as read. Rows
 * and paging state both come from the notification slice of the store, while fetching, refreshing
 * and resetting are dispatched as actions. For a member whom isPearSelector picks out, the list
 * stays empty whatever the slice holds, and its paging is adjusted to match. A press on a row
 * marks that notice as read and opens it in full.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useMemo } from 'react';
import { View, StyleSheet } from 'react-native';

import bell from '@assets/icons/empty_view/notification.webp';

import { HeaderTextButton } from '@/components/TextButton/HeaderTextButton';
import { isPearSelector } from '@/features/foregroundValidation/selectors';
import { KarteView } from '@/features/karte/views';
import {
  fetchNotificationsRequested,
  markNotificationAsReadRequested,
  notificationAllReadRequested,
  refreshNotifications,
  resetNotifications,
} from '@/features/notification/actions';
import { noticeKey } from '@/features/notification/noticeKey';
import type { Notification as Notice } from '@/features/notification/records';
import { list } from '@/features/notification/reducer';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { PagedList } from '@/widgets/PagedList/PagedList';
import { useListWhileOpen } from '@/widgets/PagedList/useListWhileOpen';

import { NotificationListItem } from './NotificationListItem';
import { NotificationSkeletonItem } from './NotificationSkeletonItem';

const TestId = { Wrapper: 'Wrapper', AllReadButton: 'AllReadButton' } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.white.hex },
});

/**
 * Built once for the module, so the list gets the same element on each render. The index will do
 * as a key because these ten rows never change order.
 */
const skeleton = (
  <View>
    {Array.from({ length: 10 }, (_, index) => (
      <NotificationSkeletonItem key={index} />
    ))}
  </View>
);

/**
 * One shared array, so an empty list keeps the same reference from render to render.
 */
const nothing: readonly Notice[] = [];

/** What the service lets its members know, newest first. */
export function Notification() {
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ notification }) => notification);
  const isPear = useAppSelector(isPearSelector);
  useKarteTracking(KarteView.notificationList);
  useListWhileOpen(fetchNotificationsRequested, resetNotifications);

  // With isPear set, paging counts as finished as soon as the first fetch is done, even if the
  // store knows of further pages. Otherwise the list could go on asking for pages whose rows are
  // never shown.
  const paging = useMemo(() => {
    const now = list.paging(state);
    return isPear ? { ...now, isFinishedPaging: now.hasFetched } : now;
  }, [state, isPear]);
  // The type travels with the id in both calls, since a notice is told apart by the two together.
  const open = useCallback(
    ({ notificationId, notificationType }: Notice) => {
      dispatch(markNotificationAsReadRequested(notificationId, notificationType));
      navigateTo(RouteName.NotificationDetail, { notificationId, notificationType });
    },
    [dispatch],
  );
  // Depends on `open` alone, which in turn depends on `dispatch`, so the memoized rows receive the
  // same onPress each time.
  const renderItem = useCallback(
    ({ item }: { item: Notice }) => <NotificationListItem item={item} onPress={open} />,
    [open],
  );
  return (
    <View testID={TestId.Wrapper} style={styles.screen}>
      <PagedList
        rows={isPear ? nothing : state.notifications}
        paging={paging}
        onNextPage={() => dispatch(fetchNotificationsRequested())}
        onRefresh={() => dispatch(refreshNotifications())}
        renderItem={renderItem}
        keyExtractor={noticeKey}
        skeleton={skeleton}
        empty={{
          imageSource: bell,
          title: t('emptyView.notification.Title'),
          caption: t('emptyView.notification.Caption'),
        }}
      />
    </View>
  );
}

/**
 * A component of its own because useAppDispatch is a hook and can't be called in the options
 * below.
 */
function AllReadButton() {
  const dispatch = useAppDispatch();
  return (
    <HeaderTextButton
      testID={TestId.AllReadButton}
      text={t('notification.allReadButton')}
      textColor={theme.colors.greyText.hex}
      onPress={() => dispatch(notificationAllReadRequested())}
    />
  );
}

/**
 * A function rather than an object, so the title is translated when the options are asked for and
 * not when the module loads.
 */
export const NotificationOptions = (): NativeStackNavigationOptions => ({
  title: t('notification.ScreenHeaderName'),
  headerBackButtonDisplayMode: 'minimal',
  headerRight: () => <AllReadButton />,
});
