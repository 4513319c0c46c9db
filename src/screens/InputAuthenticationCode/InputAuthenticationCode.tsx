import { zodResolver } from '@hookform/resolvers/zod';
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';

import { SettingsForm, StyledFormInput, StyledFormTitle } from '@/components/SettingsForm/SettingsForm';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { authenticationCodeRequestAction } from '@/features/changePhoneNumber/actions';
import {
  authenticationRequestingSelector,
  authenticationSucceededSelector,
} from '@/features/changePhoneNumber/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const schema = z.object({ authenticationCode: z.string().min(1) });

/** Proves that the new phone number is the member's own. */
export function InputAuthenticationCode() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isRequesting = useAppSelector(authenticationRequestingSelector);
  const isAccepted = useAppSelector(authenticationSucceededSelector);
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues: { authenticationCode: '' },
  });
  useEffect(() => {
    // This screen and the one where the number was typed.
    if (isAccepted) navigation.dispatch(StackActions.pop(2));
  }, [isAccepted, navigation]);

  return (
    <SettingsForm
      buttonText={t('registration.sms.authentication')}
      disabled={!formState.isValid}
      loading={isRequesting}
      onSubmit={handleSubmit(({ authenticationCode }) =>
        dispatch(authenticationCodeRequestAction(authenticationCode)),
      )}
    >
      <StyledFormTitle>{t('registration.sms.codeLabel')}</StyledFormTitle>
      <StyledFormInput
        control={control}
        name="authenticationCode"
        placeholder={t('registration.sms.codePlaceholder')}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        returnKeyType="done"
      />
    </SettingsForm>
  );
}

export const InputAuthenticationCodeOptions = settingsFormOptions(
  'settings.authenticationCode.ScreenHeaderName',
);
