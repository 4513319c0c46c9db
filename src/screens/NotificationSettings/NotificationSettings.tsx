/*
 * Lists the switches for push, calls, SMS and e-mail, each of which dispatches its change as soon
 * as it is flipped. Their values come from two places: the notification settings fetched on mount,
 * and the member's own profile for the two call switches. Until the settings are there, the screen
 * shows an indicator or a failure with a retry. The push rows also need the phone's permission;
 * without it, a single option to activate notifications takes their place.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import bell from '@assets/icons/empty_view/notification.webp';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { FailedView } from '@/components/EmptyView/FailedView';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { SettingsOption } from '@/components/SettingsOption/SettingsOption';
import { SettingsSwitch } from '@/components/SettingsSwitch/SettingsSwitch';
import { Text } from '@/components/Text/Text';
import { updateCallAllowRequest } from '@/features/calls/actions';
import { isUpdateCallAllowRequestingSelector } from '@/features/calls/selectors';
import { KarteView } from '@/features/karte/views';
import { myProfileGenderSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import {
  fetchNotificationSettingsRequested,
  postNotificationSettingsRequested,
} from '@/features/notificationSettings/actions';
import { fieldOf } from '@/features/notificationSettings/fieldOf';
import { failedSelector, notificationSettingsSelector } from '@/features/notificationSettings/selectors';
import { t } from '@/localization/translate';
import { entryTo } from '@/routes/entryTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';
import { PromoteNotificationModal } from '@/widgets/PromoteNotificationModal/PromoteNotificationModal';

import { hearsOfLiveCasts, mailRows, pushRows, smsRows } from './rows';
import { usePushPermission } from './usePushPermission';

const TestId = {
  Wrapper: 'Wrapper',
  ActivateNotification: 'ActivateNotification',
  ScrollView: 'ScrollView',
  RecevingEmail: 'RecevingEmail',
} as const;

const { colors, fontSizes, fontWeights } = theme;

const styles = StyleSheet.create({
  content: { paddingBottom: 20 * unit },
  note: { padding: 10 * unit, color: colors.secondaryText.hex, fontSize: fontSizes.smaller.pixels },
  title: {
    paddingTop: 10 * unit,
    paddingBottom: 4 * unit,
    paddingHorizontal: 10 * unit,
    color: colors.groupText.hex,
    fontWeight: fontWeights.bold.numerical,
  },
  option: { paddingTop: 8 * unit, paddingHorizontal: 10 * unit },
});

/**
 * Completes a short name to a full key: 'VoiceCall' becomes
 * 'settings.notificationSetting.VoiceCall'. Titles, options and the names in the rows all pass
 * through here.
 */
const text = (key: string) => t(`settings.notificationSetting.${key}`);

const Title = ({ name }: { name: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {text(name)}
  </Text>
);

/**
 * Made once for the module, so their `open` functions stay the same between renders.
 */
const email = entryTo(RouteName.SettingEmail);
const liveCasts = entryTo(RouteName.LiveCastNotificationUserList);

/** What the member is told of by push, SMS and e-mail, and which calls come through. */
export function NotificationSettings() {
  const dispatch = useAppDispatch();
  const notify = useAppSelector(notificationSettingsSelector);
  const hasFailed = useAppSelector(failedSelector);
  const isChangingCalls = useAppSelector(isUpdateCallAllowRequestingSelector);
  const profile = useAppSelector(myProfileSelector);
  // Decides which push rows and whether the live cast option are shown. Both hooks are called here
  // in each render, before the early return.
  const viewer = { gender: useAppSelector(myProfileGenderSelector), country: useUserCountry() };
  const { isAllowed, isPrompted, ask, look, endPrompt } = usePushPermission();
  useKarteTracking(KarteView.settingNotification);
  // New in each render, so the effect below can't depend on it without fetching again every time;
  // that is why the effect spells out the same dispatch.
  const load = () => void dispatch(fetchNotificationSettingsRequested());
  useEffect(() => void dispatch(fetchNotificationSettingsRequested()), [dispatch]);

  // Must stay below the hooks, which have to run in the same order on each render. The indicator
  // also turns before the first request has begun, as it only waits for a failure or for the
  // settings.
  if (!notify) {
    return (
      <SettingsMainContainer>
        {hasFailed && <FailedView imageSource={bell} onRetry={load} />}
        <DarkIndicator loading={!hasFailed} transparent />
      </SettingsMainContainer>
    );
  }

  // The row's id is what gets posted, while fieldOf turns it into the name of the field that holds
  // the current value. A row whose id has no such field would have no value to show.
  const switches = (rows: typeof mailRows) =>
    rows.map(({ id, text: name }) => (
      <SettingsSwitch
        key={id}
        id={id}
        label={text(name)}
        isEnabled={notify[fieldOf(id)]}
        onToggleSwitchHandler={(option) => dispatch(postNotificationSettingsRequested(option, id))}
      />
    ));
  // One id serves three ends: it names the switch, the field of the profile and the key of the
  // request, as in { voiceCallAllow: true }. Without a profile the switch shows as off.
  const callSwitch = (id: 'voiceCallAllow' | 'videoCallAllow', name: string) => (
    <SettingsSwitch
      id={id}
      label={text(name)}
      isEnabled={profile?.[id] ?? false}
      onToggleSwitchHandler={(isWanted) => dispatch(updateCallAllowRequest({ [id]: isWanted }))}
    />
  );

  // SMS and e-mail don't depend on the phone's permission, so their rows are there either way. The
  // live cast option needs both the permission and a viewer who hears of live casts. Only a change
  // to the calls brings up the indicator here. Both buttons of the prompt close it, and `look`
  // reads the permission again after the answer, which swaps the activate option for the switches
  // once pushes are allowed.
  return (
    <SettingsMainContainer>
      <ScrollView testID={TestId.ScrollView} contentContainerStyle={styles.content}>
        <View testID={TestId.Wrapper}>
          <Text style={styles.note}>{text('NoteText')}</Text>
          <Title name="PushNotificationSetting" />
          {isAllowed ? (
            switches(pushRows(viewer))
          ) : (
            <View style={styles.option}>
              <SettingsOption
                activated
                testID={TestId.ActivateNotification}
                settingsName={text('ActivateNotification')}
                onPress={() => void ask()}
              />
            </View>
          )}
          {isAllowed && hearsOfLiveCasts(viewer) && (
            <View style={styles.option}>
              <SettingsOption settingsName={text('LiveCastNotificationUserList')} onPress={liveCasts.open} />
            </View>
          )}
          <Title name="CallAllowSetting" />
          {callSwitch('voiceCallAllow', 'VoiceCall')}
          {callSwitch('videoCallAllow', 'VideoCall')}
          <Title name="SNSNotificationSetting" />
          {switches(smsRows)}
          <Title name="EmailSetting" />
          {switches(mailRows)}
          <View style={styles.option}>
            <SettingsOption
              testID={TestId.RecevingEmail}
              settingsName={text('RecevingEmail')}
              onPress={email.open}
            />
          </View>
        </View>
      </ScrollView>
      <DarkIndicator loading={isChangingCalls} />
      <PromoteNotificationModal
        visible={isPrompted}
        onPressLaterButton={endPrompt}
        onPressOkButton={endPrompt}
        onAnswered={look}
      />
    </SettingsMainContainer>
  );
}

export const NotificationSettingsOptions = settingsFormOptions(
  'settings.notificationSetting.ScreenHeaderName',
);
