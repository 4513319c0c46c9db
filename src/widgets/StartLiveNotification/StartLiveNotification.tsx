/*
 * Shows a banner with two answers when the store holds live news and the member may see it now.
 * The news passes through one filter, by gender and pending pickup, and the result feeds both the
 * spoken announcement and the banner. A fling and both buttons clear it from the store, so the
 * banner never keeps a dismissed state of its own.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { Gender } from '@/api/gender';
import { NextButton } from '@/components/NextButton/NextButton';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import { TopBanner } from '@/components/TopBanner/TopBanner';
import { dailyPickupSelector } from '@/features/foregroundValidation/selectors';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { startLiveNotification, type StartLiveInfo } from '@/features/startLiveNotification/actions';
import { startLiveInfoSelector } from '@/features/startLiveNotification/selectors';
import { t } from '@/localization/translate';
import { announce } from '@/platform/announce/announce';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { dispatch } from '@/store/instance';
import { theme, unit } from '@/theme/theme';

const styles = StyleSheet.create({
  banner: { backgroundColor: theme.colors.white.hex },
  message: {
    fontSize: theme.fontSizes.medium.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 6 * unit, marginTop: 6 * unit },
  button: { flex: 1, minHeight: 44 },
});

const messageOf = ({ name }: StartLiveInfo) => t('startLiveNotification.Message', { name });
/**
 * The action without a payload empties the held news. It is shared by the fling and both buttons,
 * and void keeps the dispatch result from reaching those handlers.
 */
const forget = () => void dispatch(startLiveNotification());

/** Tells a man that somebody has just gone live, until he answers or moves on. */
export function StartLiveNotification() {
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  // The day's pickup comes first.
  const hasPickup = useAppSelector(dailyPickupSelector);
  const info = useAppSelector(startLiveInfoSelector);
  // News that is held back stays in the store. When the pickup ends, the same info passes the
  // filter and is shown then.
  const news = isMan && !hasPickup ? info : undefined;
  // Keyed on the news object, so a redraw with the same object stays silent, while a newer caster,
  // or news let through after the pickup, is spoken.
  useEffect(() => {
    if (news) announce(messageOf(news));
  }, [news]);
  // The content is drawn from the value that the banner hands over, because news itself may be
  // undefined.
  return (
    <TopBanner news={news} onFling={forget} style={styles.banner}>
      {(told) => (
        <>
          <Text style={styles.message}>{messageOf(told)}</Text>
          <View style={styles.buttons}>
            <TextButton text={t('startLiveNotification.Later')} onPress={forget} style={styles.button} />
            <NextButton
              onPress={() => {
                // The news is cleared before the move, so the live list doesn't open with the
                // banner's news still held.
                forget();
                navigateTo(RouteName.LiveList);
              }}
              style={styles.button}
            >
              {t('startLiveNotification.See')}
            </NextButton>
          </View>
        </>
      )}
    </TopBanner>
  );
}
