import { useEffect } from 'react';

import { pressedStyle } from '@/components/pressed';
import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { SettingsOption } from '@/components/SettingsOption/SettingsOption';
import { logoutRequested } from '@/features/login/actions';
import { t } from '@/localization/translate';
import { marketing } from '@/platform/marketing/marketing';
import { useAppDispatch } from '@/store/hooks';
import { useUserCountry } from '@/widgets/hooks/useUserCountry';

import { groups } from './groups';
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
  useEffect(() => marketing.view('setting_list'), []);

  return (
    <SettingsMainContainer>
      <Wrapper testID={TestId.Wrapper}>
        {groups.map(({ title, rows }) => (
          <SettingsGroupContainer key={title}>
            <StyledSettingsGroupTitle>{t(`settings.titles.${title}`)}</StyledSettingsGroupTitle>
            <StyledSectionSeparator />
            {rows.map(
              ({ name, testID, open, isShown }) =>
                (isShown?.(country) ?? true) && (
                  <SettingsOption
                    key={name}
                    settingsName={t(`settings.${name}.ScreenHeaderName`)}
                    testID={testID}
                    onPress={open}
                  />
                ),
            )}
          </SettingsGroupContainer>
        ))}
        <SettingsLogoutWrapper>
          <SettingsLogoutContainer
            accessibilityRole="button"
            testID={TestId.LogoutButton}
            onPress={() => dispatch(logoutRequested())}
            style={pressedStyle(undefined)}
          >
            <StyledLogoutText>{t('settings.titles.Logout')}</StyledLogoutText>
          </SettingsLogoutContainer>
        </SettingsLogoutWrapper>
      </Wrapper>
    </SettingsMainContainer>
  );
}
