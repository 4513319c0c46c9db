/*
 * Fetches one notice when the screen opens and shows it, a failure with a retry, or a loading
 * indicator. The store has room for a single notice, so the screen compares the key it was asked
 * for with its own before using what is there. Id and type together make up that key, and both go
 * into the request.
 */
import { useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import bell from '@assets/icons/empty_view/notification.webp';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { FailedView } from '@/components/EmptyView/FailedView';
import { LinkedText } from '@/components/LinkedText/LinkedText';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { Text } from '@/components/Text/Text';
import { KarteView } from '@/features/karte/views';
import { noticeKey } from '@/features/notification/noticeKey';
import { noticeTime } from '@/features/notification/noticeTime';
import { fetchNotificationDetailRequested } from '@/features/notificationDetail/actions';
import { AccessFrom } from '@/routes/billingPages';
import type { ScreenProps } from '@/routes/params';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white.hex },
  head: {
    padding: 8 * unit,
    borderBottomWidth: 1,
    borderBottomColor: colors.dividerColor.hex,
  },
  time: { color: colors.greyText.hex, fontSize: fontSizes.smaller.pixels },
  title: {
    marginTop: 3 * unit,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    lineHeight: 1.5 * fontSizes.medium.pixels,
  },
  body: { padding: 8 * unit, fontSize: fontSizes.small.pixels, lineHeight: 1.8 * fontSizes.small.pixels },
});

/** One notice in full. */
export function NotificationDetail({ route }: ScreenProps<'NotificationDetail'>) {
  const { notificationId, notificationType } = route.params;
  const dispatch = useAppDispatch();
  const { requesting, failed, asked, notificationDetail } = useAppSelector(
    (state) => state.notificationDetail,
  );
  // The notice before this one may still be in the store.
  const isOurs = asked === noticeKey({ notificationId, notificationType });
  // Undefined until the store's key matches, so an older notice is never drawn, not even in the
  // first render, which comes before the effect has asked for the new one.
  const notice = isOurs ? notificationDetail : undefined;
  useKarteTracking(KarteView.notificationDetail);
  // `void` makes it return undefined, which an effect needs, since React takes a returned value
  // for a cleanup function. The failure view uses the same function to try again.
  const load = useCallback(
    () => void dispatch(fetchNotificationDetailRequested(notificationId, notificationType)),
    [dispatch, notificationId, notificationType],
  );
  // `load` changes only with the id, the type or dispatch, so a new notice in the route is fetched
  // without a remount.
  useEffect(load, [load]);

  // A failure counts only if it is this notice's own; one left by another notice shows nothing.
  // The indicator is hidden once the notice is there, even if a request is still running. A notice
  // without a body ends after its head.
  return (
    <View style={styles.screen}>
      {notice && (
        <ScrollView testID="Wrapper">
          <View style={styles.head}>
            <Text style={styles.time}>{noticeTime(notice.createdAt)}</Text>
            <Text accessibilityRole="header" style={styles.title}>
              {notice.title}
            </Text>
          </View>
          {Boolean(notice.body) && (
            <LinkedText accessFrom={AccessFrom.Notifications} style={styles.body}>
              {notice.body!}
            </LinkedText>
          )}
        </ScrollView>
      )}
      {!notice && isOurs && failed && <FailedView imageSource={bell} onRetry={load} />}
      <DarkIndicator loading={!notice && requesting} />
    </View>
  );
}

export const NotificationDetailOptions = settingsFormOptions('notification.ScreenHeaderName');
