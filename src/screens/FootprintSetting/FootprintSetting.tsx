/*
 * Shows one switch for a value kept in the store, and a link to a page with the details. Mounting
 * dispatches a fetch and turning the switch dispatches an update; the results come back through
 * the selectors. While an update is under way, the requested value is shown in place of the stored
 * one. If the fetch fails before a value is known, a retry is offered.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { Pressable } from '@/components/Pressable/Pressable';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { SettingsSwitch } from '@/components/SettingsSwitch/SettingsSwitch';
import { Text } from '@/components/Text/Text';
import { TextButton } from '@/components/TextButton/TextButton';
import {
  fetchFootprintSettingRequested,
  updateFootprintSettingRequested,
} from '@/features/footprintSetting/actions';
import {
  fetchRequestedSelector,
  hasFetchFailedSelector,
  isEnabledSelector,
  updateRequestedSelector,
} from '@/features/footprintSetting/selectors';
import { KarteView } from '@/features/karte/views';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

const { colors, fontSizes } = theme;

/**
 * The text may shrink, so a long translation wraps and leaves the arrow its place.
 */
const styles = StyleSheet.create({
  failure: { alignItems: 'center', padding: unit * 8, gap: unit * 4 },
  failureText: { color: colors.greyText.hex, textAlign: 'center' },
  more: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: unit * 2,
    paddingHorizontal: unit * 10,
  },
  moreText: { flexShrink: 1, color: colors.greyText.hex, fontSize: fontSizes.smallest.pixels },
  arrow: { width: unit * 5, height: unit * 5 },
});

/** Whether the member's visits show in the visitor lists of others. */
export function FootprintSetting() {
  const dispatch = useAppDispatch();
  // Undefined means not known yet, which differs from false: the failure view tests for undefined,
  // so a member who has switched this off doesn't get to see it.
  const isEnabled = useAppSelector(isEnabledSelector);
  const isFetching = useAppSelector(fetchRequestedSelector);
  // Counts only while no value is known; a failed fetch over a known value brings no message.
  const hasFailed = useAppSelector(hasFetchFailedSelector);
  // Holds the change under way, not just a flag. With true stored and the switch turned off, its
  // isEnabled is false and the switch shows false at once. When the change is gone from the store,
  // the stored value shows again.
  const update = useAppSelector(updateRequestedSelector);
  useKarteTracking(KarteView.settingFootPrint);
  // Runs on each mount, so the value is asked for anew whenever the screen is opened.
  useEffect(() => void dispatch(fetchFootprintSettingRequested()), [dispatch]);

  return (
    <SettingsMainContainer testID="Wrapper">
      <SettingsSwitch
        id="FootprintSettingToggleSwitcher"
        testID="ToggleSwitch"
        label={t('settings.footprintSetting.SettingTitle')}
        isEnabled={update ? update.isEnabled : isEnabled}
        onToggleSwitchHandler={(value) => dispatch(updateFootprintSettingRequested(value))}
      />
      {isEnabled === undefined && hasFailed && (
        <View style={styles.failure}>
          <Text style={styles.failureText}>{t('emptyView.failed.Title')}</Text>
          <TextButton
            text={t('emptyView.failed.Button')}
            onPress={() => dispatch(fetchFootprintSettingRequested())}
          />
        </View>
      )}
      <Pressable
        accessibilityRole="link"
        onPress={() => navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.Footprint })}
        style={styles.more}
      >
        <Text style={styles.moreText}>{t('settings.footprintSetting.CheckTheDetail')}</Text>
        <Image source={arrow} resizeMode="contain" style={styles.arrow} />
      </Pressable>
      <DarkIndicator loading={isFetching || Boolean(update)} />
    </SettingsMainContainer>
  );
}

/**
 * Takes the translation key, not the translated text.
 */
export const FootprintSettingOptions = settingsFormOptions('settings.footprintSetting.ScreenHeaderName');
