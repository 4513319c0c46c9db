import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';

import { balanced } from '@/components/balanced';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';
import { NextButton } from '@/components/NextButton/NextButton';
import { OneAtATime } from '@/components/Overlay/OneAtATime';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { dailyPickupSelector } from '@/features/foregroundValidation/selectors';
import { readEmergencyNotificationssRequested } from '@/features/notification/actions';
import { noticeKey } from '@/features/notification/noticeKey';
import type { Notification } from '@/features/notification/records';
import { emergencyNotificationsSelector } from '@/features/notification/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { currentRouteName } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  card: {
    width: '86%',
    maxHeight: '90%',
    padding: 8 * unit,
    borderRadius: 10 * unit,
    backgroundColor: colors.white.hex,
  },
  title: {
    marginBottom: 6 * unit,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    lineHeight: 1.5 * fontSizes.medium.pixels,
    textAlign: 'center',
  },
  list: { flexGrow: 0, flexShrink: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 26 * unit,
    paddingVertical: 5 * unit,
    borderTopWidth: 1,
    borderTopColor: colors.backgroundGray.hex,
  },
  rowText: { flex: 1, textAlign: 'center' },
  arrow: {
    width: 6 * unit,
    height: 6 * unit,
    marginLeft: 3 * unit,
    tintColor: colors.messageListBodyText.hex,
  },
  buttons: { flexDirection: 'row', alignItems: 'center', marginTop: 6 * unit },
  close: { flex: 1 },
  /** As wide as its words need. */
  toList: { minWidth: '50%', maxWidth: '70%' },
});

/** There members read them anyway. */
const quietPlaces: readonly (string | undefined)[] = [RouteName.Notification, RouteName.NotificationDetail];

const lastOf = (notices: readonly Notification[], kind: string) => {
  const numbers = notices
    .filter(({ notificationType }) => notificationType === kind)
    .map(({ notificationId }) => notificationId);
  return numbers.length > 0 ? Math.max(...numbers) : undefined;
};

/** Brings what every member should read before going on. It stays until the member closes it. */
export function ImportantNotificationModal() {
  const dispatch = useAppDispatch();
  const notices = useAppSelector(emergencyNotificationsSelector);
  // The members of the day open by themselves, and come first.
  const isAwaited = Boolean(useAppSelector(dailyPickupSelector));
  const [shown, setShown] = useState<readonly Notification[]>([]);
  const [tested, setTested] = useState<{ notices: readonly Notification[]; isAwaited: boolean }>();
  if (tested?.notices !== notices || tested.isAwaited !== isAwaited) {
    setTested({ notices, isAwaited });
    // A later fetch that finds none takes nothing away from under the member's eyes.
    if (notices.length > 0 && !isAwaited && !quietPlaces.includes(currentRouteName())) setShown(notices);
  }

  const next = useRef<() => void>(undefined);
  const close = (then?: () => void) => {
    next.current = then;
    setShown([]);
    // Only now: whoever is interrupted before reading is told again.
    dispatch(
      readEmergencyNotificationssRequested({
        lastIdUserNotice: lastOf(shown, 'user'),
        lastIdCommonNotice: lastOf(shown, 'common'),
      }),
    );
  };

  return (
    <OneAtATime>
      <FadeModal
        name={t('importantNotificationModal.Message')}
        place="stack"
        isVisible={shown.length > 0}
        onDismiss={close}
        onPressBeside={null}
        onHidden={() => {
          // Once: it also hides for what comes over it.
          const then = next.current;
          next.current = undefined;
          then?.();
        }}
      >
        <View style={styles.card}>
          <Text {...balanced} accessibilityRole="header" style={styles.title}>
            {t('importantNotificationModal.Message')}
          </Text>
          <ScrollView style={styles.list}>
            {shown.map((notice) => {
              const { notificationId, notificationType, title } = notice;
              const open = () =>
                navigateTo(RouteName.NotificationDetail, { notificationId, notificationType });
              return (
                <Pressable key={noticeKey(notice)} onPress={() => close(open)} style={styles.row}>
                  <Text {...balanced} style={styles.rowText}>
                    {title}
                  </Text>
                  <Image source={arrow} resizeMode="contain" style={styles.arrow} />
                </Pressable>
              );
            })}
          </ScrollView>
          <View style={styles.buttons}>
            <TextButton
              text={t('common.Close')}
              textColor={colors.blackPrimary.hex}
              onPress={() => close()}
              style={styles.close}
            />
            <NextButton onPress={() => close(() => navigateTo(RouteName.Notification))} style={styles.toList}>
              {t('importantNotificationModal.List')}
            </NextButton>
          </View>
        </View>
      </FadeModal>
    </OneAtATime>
  );
}
