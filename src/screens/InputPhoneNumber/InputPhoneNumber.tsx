import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';

import {
  SettingsForm,
  StyledFormInput,
  StyledFormRemark,
  StyledFormTitle,
} from '@/components/SettingsForm/SettingsForm';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import { useNews } from '@/components/useNews';
import { updatePhoneNumberRequestAction } from '@/features/changePhoneNumber/actions';
import { requestingSelector, succeededSelector } from '@/features/changePhoneNumber/selectors';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const schema = z.object({ phoneNumber: z.string().min(1) });

/** The member's new phone number; the service sends a code to it. */
export function InputPhoneNumber() {
  const dispatch = useAppDispatch();
  const isRequesting = useAppSelector(requestingSelector);
  const isSent = useNews(useAppSelector(succeededSelector));
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues: { phoneNumber: '' },
  });
  useEffect(() => {
    if (isSent) navigateTo(RouteName.InputAuthenticationCode);
  }, [isSent]);

  return (
    <SettingsForm
      buttonText={t('settings.inputPhoneNumber.Send')}
      disabled={!formState.isValid}
      loading={isRequesting}
      onSubmit={handleSubmit(({ phoneNumber }) => dispatch(updatePhoneNumberRequestAction(phoneNumber)))}
    >
      <StyledFormTitle>{t('settings.inputPhoneNumber.InputPhoneNumber')}</StyledFormTitle>
      <StyledFormInput
        control={control}
        name="phoneNumber"
        placeholder={t('settings.inputPhoneNumber.PhoneNumberPlaceHolder')}
        keyboardType="number-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
        returnKeyType="done"
      />
      <StyledFormRemark>{t('settings.inputPhoneNumber.Remarks1')}</StyledFormRemark>
      <StyledFormRemark>{t('settings.inputPhoneNumber.Remarks2')}</StyledFormRemark>
    </SettingsForm>
  );
}

export const InputPhoneNumberOptions = settingsFormOptions('settings.inputPhoneNumber.ScreenHeaderName');
