import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useCallback, useEffect, useEffectEvent } from 'react';

import errorIcon from '@assets/icons/setting_email/error_icon.webp';
import successIcon from '@assets/icons/setting_email/success_icon.webp';

import { StyledFormTitle } from '@/components/SettingsForm/SettingsForm';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { SettingsMainContainer } from '@/components/SettingsMainContainer/SettingsMainContainer';
import { HeaderTextButton } from '@/components/TextButton/HeaderTextButton';
import { Toast } from '@/components/Toast/Toast';
import {
  ActionType,
  clearUpdateEmailState,
  fetchRegistrationRequested,
  updateEditingEmail,
  updateEmailRequested,
} from '@/features/settingEmail/actions';
import {
  editingEmailSelector,
  emailSelector,
  fetchMessagesStateSelector,
  isSavingSelector,
  messageSelector,
  updateEmailStateSelector,
} from '@/features/settingEmail/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useDisableHTTPErrorAlerts } from '@/widgets/hooks/useDisableHTTPErrorAlerts';

import { StyledContent, StyledEmailInput, toastStyle, toastIconStyle } from './styles';

/** Where the service's e-mails go. The header's button saves. */
export function SettingEmail() {
  const dispatch = useAppDispatch();
  const email = useAppSelector(emailSelector);
  const editingEmail = useAppSelector(editingEmailSelector);
  const isFetching = useAppSelector(fetchMessagesStateSelector) === ActionType.FetchRegistrationRequested;
  const outcome = useAppSelector(updateEmailStateSelector);
  const message = useAppSelector(messageSelector);
  const isSaving = useAppSelector(isSavingSelector);
  const isSaved = outcome === ActionType.UpdateEmailSucceeded;

  useDisableHTTPErrorAlerts();
  useFocusEffect(
    useCallback(() => {
      dispatch(fetchRegistrationRequested());
      return () => void dispatch(clearUpdateEmailState());
    }, [dispatch]),
  );
  const show = useEffectEvent((editingEmail: string) => {
    // Whoever comes back sees the address that is on its way.
    if (!isSaving) dispatch(updateEditingEmail({ editingEmail }));
  });
  useEffect(() => show(email), [email]);

  return (
    <SettingsMainContainer>
      <StyledContent>
        <StyledFormTitle>{t('settingEmail.Title')}</StyledFormTitle>
        <StyledEmailInput
          value={editingEmail}
          onChangeText={(text) => dispatch(updateEditingEmail({ editingEmail: text }))}
          editable={!isFetching && !isSaving}
          placeholder={t('settingEmail.EmailPlaceholder')}
          accessibilityLabel={t('settingEmail.Title')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
        />
        {(isSaved || outcome === ActionType.UpdateEmailFailed) && (
          <Toast
            icon={isSaved ? successIcon : errorIcon}
            message={message ?? ''}
            style={toastStyle}
            iconStyle={toastIconStyle}
          />
        )}
      </StyledContent>
    </SettingsMainContainer>
  );
}

function SaveButton() {
  const dispatch = useAppDispatch();
  const email = useAppSelector(editingEmailSelector);
  const isSaving = useAppSelector(isSavingSelector);
  return (
    <HeaderTextButton
      text={t('settingEmail.Save')}
      disabled={isSaving || email.trim() === ''}
      onPress={() => dispatch(updateEmailRequested({ email }))}
    />
  );
}

export const SettingEmailOptions = (): NativeStackNavigationOptions => ({
  ...settingsFormOptions('settingEmail.HeaderTitle')(),
  headerRight: () => <SaveButton />,
});
