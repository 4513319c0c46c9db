import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';

import { SettingsForm, StyledFormTitle } from '@/components/SettingsForm/SettingsForm';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { useJustChanged } from '@/components/useJustChanged';
import { resetAllAction } from '@/features/changePhoneNumber/actions';
import { phoneNumberSelector } from '@/features/login/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { StyledPhoneNumber } from './styles';

/** The member's phone number, and the way to change it. */
export function ConfirmPhoneNumber() {
  const dispatch = useAppDispatch();
  const phoneNumber = useAppSelector(phoneNumberSelector);
  // Whoever comes here, from the menu or back from a change, begins anew.
  useFocusEffect(useCallback(() => void dispatch(resetAllAction()), [dispatch]));

  // The button that ended the change stood where this one does.
  const isJustBack = useJustChanged(useIsFocused());

  return (
    <SettingsForm
      buttonText={t('settings.confirmPhoneNumber.DoChangePhoneNumber')}
      onSubmit={() => isJustBack || navigateTo(RouteName.InputPhoneNumber)}
    >
      <StyledFormTitle>{t('settings.confirmPhoneNumber.CurrentPhoneNumber')}</StyledFormTitle>
      <StyledPhoneNumber>{phoneNumber ?? ''}</StyledPhoneNumber>
    </SettingsForm>
  );
}

export const ConfirmPhoneNumberOptions = settingsFormOptions('settings.confirmPhoneNumber.ScreenHeaderName');
