import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';

import {
  SettingsForm,
  StyledFormGroup,
  StyledFormInput,
  StyledFormTitle,
} from '@/components/SettingsForm/SettingsForm';
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';
import type { InputHandle } from '@/components/TextInput/TextInput';
import { updatePasswordRequestAction } from '@/features/changePassword/actions';
import { requestingSelector } from '@/features/changePassword/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { passwordSchema, showsHint } from './passwordRules';
import { StyledConfirmationLine } from './styles';

const hidden = { secureTextEntry: true, autoCapitalize: 'none', returnKeyType: 'next' } as const;
const fresh = { ...hidden, autoComplete: 'new-password', textContentType: 'newPassword' } as const;

/** A member changes the password. */
export function InputPassword() {
  const dispatch = useAppDispatch();
  const isRequesting = useAppSelector(requestingSelector);
  const passwordInput = useRef<InputHandle>(null);
  const confirmationInput = useRef<InputHandle>(null);
  const [isHintShown, setHintShown] = useState(true);
  const { control, handleSubmit, formState, trigger } = useForm({
    resolver: zodResolver(passwordSchema()),
    mode: 'onChange',
    defaultValues: { currentPassword: '', password: '', confirmPassword: '' },
  });
  const { errors } = formState;
  // The button waits for a confirmation from the start.
  useEffect(() => void trigger('confirmPassword'), [trigger]);

  return (
    <SettingsForm
      buttonText={t('settings.passwordSetting.Save')}
      disabled={Object.keys(errors).length > 0}
      loading={isRequesting}
      onSubmit={handleSubmit(({ currentPassword, password }) =>
        dispatch(updatePasswordRequestAction(currentPassword, password)),
      )}
    >
      <StyledFormGroup>
        <StyledFormTitle>{t('settings.passwordSetting.titles.CurrentPassword')}</StyledFormTitle>
        <StyledFormInput
          {...hidden}
          control={control}
          name="currentPassword"
          placeholder={t('settings.passwordSetting.Placeholder')}
          autoComplete="current-password"
          textContentType="password"
          submitBehavior="submit"
          onSubmitEditing={() => passwordInput.current?.focus()}
        />
      </StyledFormGroup>
      <StyledFormGroup>
        <StyledFormTitle>{t('settings.passwordSetting.titles.NewPassword')}</StyledFormTitle>
        <StyledFormInput
          {...fresh}
          control={control}
          name="password"
          inputRef={passwordInput}
          placeholder={t('settings.passwordSetting.NewPasswordPlaceholder')}
          // What was confirmed may no longer, or only now, be the same.
          onChangeText={() => void trigger('confirmPassword')}
          submitBehavior="submit"
          onSubmitEditing={() => confirmationInput.current?.focus()}
        />
        <StyledFormInput
          {...fresh}
          control={control}
          name="confirmPassword"
          inputRef={confirmationInput}
          placeholder={t('settings.passwordSetting.ConfirmPlaceholder')}
          onChangeText={(text) => setHintShown(showsHint(text, isHintShown))}
        />
        <StyledConfirmationLine>
          {isHintShown ? t('settings.passwordSetting.DescriptionText') : errors.confirmPassword?.message}
        </StyledConfirmationLine>
      </StyledFormGroup>
    </SettingsForm>
  );
}

export const InputPasswordOptions = settingsFormOptions('settings.passwordSetting.ScreenHeaderName');
