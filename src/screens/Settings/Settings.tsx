import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useState } from 'react';

import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { SettingsOption } from '@/components/SettingsOption/SettingsOption';
import { KarteView } from '@/features/karte/views';
import { logoutRequested } from '@/features/login/actions';
import { t } from '@/localization/translate';
import { push } from '@/platform/push/push';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch } from '@/store/hooks';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';

import { shownGroups } from './groups';
import {
  SettingsGroupContainer,
  SettingsLogoutContainer,
  SettingsLogoutWrapper,
  StyledLogoutText,
  StyledSectionSeparator,
  StyledSettingsGroupTitle,
  Wrapper,
} from './styles';
import { TestId } from './testId';

/** The way to every setting and to the service's own pages, and the way out. */
export function Settings() {
  const dispatch = useAppDispatch();
  const country = useUserCountry();
  const [isPushEnabled, setPushEnabled] = useState(false);
  useKarteTracking(KarteView.settingList);
  // Looked up at each return: the member may have been in the phone's own settings.
  useFocusEffect(useCallback(() => void push.isEnabled().then(setPushEnabled), []));

  return (
    <SettingsMainContainer>
      <Wrapper testID={TestId.Wrapper}>
        {shownGroups(country).map(({ title, rows }) => (
          <SettingsGroupContainer key={title}>
            <StyledSettingsGroupTitle>{t(`settings.titles.${title}`)}</StyledSettingsGroupTitle>
            <StyledSectionSeparator />
            {rows.map(({ name, testID, route, open }) => (
              <SettingsOption
                key={name}
                settingsName={t(`settings.${name}.ScreenHeaderName`)}
                testID={testID}
                onPress={open}
                activated={route === RouteName.NotificationSettings && !isPushEnabled}
              />
            ))}
          </SettingsGroupContainer>
        ))}
        <SettingsLogoutWrapper>
          <SettingsLogoutContainer
            accessibilityRole="button"
            testID={TestId.LogoutButton}
            onPress={() => dispatch(logoutRequested())}
          >
            <StyledLogoutText>{t('settings.titles.Logout')}</StyledLogoutText>
          </SettingsLogoutContainer>
        </SettingsLogoutWrapper>
      </Wrapper>
    </SettingsMainContainer>
  );
}

export const SettingsOptions = (): NativeStackNavigationOptions => ({
  title: t('settings.titles.ScreenHeaderName'),
  headerBackButtonDisplayMode: 'minimal',
});
