/*
 * Takes the login and the password with which the member will sign in. Both are written to the
 * store as they are typed, and submitStep3 is dispatched without arguments, so the stored values
 * are the ones that count. The form holds the same texts for checking: after a change, recheck
 * passes them to check, whose verdict sets the error texts and enables the Next button. The
 * country decides whether the login is an e-mail address or a phone number, with its texts, icons
 * and store field.
 */
import { useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import emailIcon from '@assets/icons/registration/email_address.webp';
import passwordIcon from '@assets/icons/registration/password.webp';
import phoneIcon from '@assets/icons/registration/phone_number.webp';
import checkEmail from '@assets/images/registration/check_email_address.webp';
import checkPhone from '@assets/images/registration/check_phone_number.webp';

import { isIndonesia } from '@/api/servers';
import { StyledError } from '@/components/FormMessage/FormMessage';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { NextButton } from '@/components/NextButton/NextButton';
import { MessagePlace } from '@/components/RegistrationStep/MessagePlace';
import type { InputHandle } from '@/components/TextInput/TextInput';
import { KarteView } from '@/features/karte/views';
import { setEmail, setPassword, setPhone, submitStep3 } from '@/features/register/actions';
import { TestId } from '@/features/register/testId';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { FieldTitle } from './FieldTitle';
import { loginField } from './loginField';
import { unlessSame } from './step1Check';
import { StepFrame } from './StepFrame';
import {
  StyledHelper,
  StyledInput,
  StyledNearlyDone,
  StyledNearlyDoneText,
  StyledNearlyDoneTitle,
} from './styles';

/**
 * Joins both fields to the KeyboardDoneBar at the end of the step; the ids have to match.
 */
const keyboardBar = 'inputAccessoryView';

/**
 * The two faults are kept apart from isValid because a fault can go on being shown after its cause
 * has changed.
 */
interface Checked {
  isValid: boolean;
  isLoginWrong: boolean;
  isPasswordWrong: boolean;
}

/** One fault is told at a time, the password's first; what was said stands until everything is right. */
function check(last: Checked, login: string, password: string): Checked {
  // Seven characters fail and eight pass. The login is not looked at until the password is long
  // enough.
  if (password.length < 8) return { ...last, isValid: false, isPasswordWrong: true };
  // Spreading last keeps the earlier fault. With no login and the password 'abc', isPasswordWrong
  // is set; once the password has eight characters, isLoginWrong joins it, and both stay until a
  // login is typed.
  if (login === '') return { ...last, isValid: false, isLoginWrong: true };
  // The one place where faults are cleared, and both go together.
  return { isValid: true, isLoginWrong: false, isPasswordWrong: false };
}

/** How the member signs in from now on: a phone number, in Indonesia an e-mail address, and a password. */
export function Step2({ isSeen, isNew }: { isSeen: boolean; isNew: boolean }) {
  const dispatch = useAppDispatch();
  const country = useAppSelector(countrySelector);
  const byEmail = isIndonesia(country);
  // Read once, so the form's starting values stay put while typing changes the store. Missing
  // values become empty strings, on which check relies.
  const [defaultValues] = useState(() => {
    const { phone, email, password } = getState().register;
    return { login: (byEmail ? email : phone) ?? '', password: password ?? '' };
  });
  const { control, getValues } = useForm({ defaultValues });
  // The stored values are judged at the first render. With both empty, the password's fault shows
  // from the start and the login's does not.
  const [checked, setChecked] = useState(() =>
    check(
      { isValid: false, isLoginWrong: false, isPasswordWrong: false },
      defaultValues.login,
      defaultValues.password,
    ),
  );
  const [focused, setFocused] = useState<'login' | 'password'>();
  // Lets the return key in the login field move the focus to the password. That field's
  // submitBehavior keeps it from blurring first, which would close the keyboard in between.
  const passwordInput = useRef<InputHandle>(null);
  useKarteTracking(KarteView.registerationPasswordTelephone, isSeen);

  const recheck = () => {
    // Reads the form, where Step1 reads the store, so the form must already hold the new text when
    // onChangeText runs.
    const { login, password } = getValues();
    setChecked((last) => unlessSame(last, check(last, login, password)));
  };
  // Makes no check of its own: the button is disabled and the return key ignored unless isValid
  // holds, and a new caller has to do likewise.
  const submit = () => {
    Keyboard.dismiss();
    dispatch(submitStep3());
  };
  const { isValid, isLoginWrong, isPasswordWrong } = checked;
  // These are the endings of translation keys under registration.basic3, so a renamed key has to
  // be changed here too.
  const texts = byEmail
    ? { placeholder: 'emailAddress', helper: 'emailAddressHelper', error: 'emailAddressError' }
    : { placeholder: 'phonePlaceholder', helper: 'phoneHelper', error: 'phoneError' };

  // The password error is the last text of the step, so the end is asked for while the password
  // has the focus and that error shows.
  return (
    <StepFrame
      testID={TestId.Step3Wrapper}
      showsEnd={focused === 'password' && isPasswordWrong}
      footer={
        <NextButton testID={TestId.NextButton3} disabled={!isValid} onPress={submit}>
          {t('common.next')}
        </NextButton>
      }
    >
      <StyledNearlyDone source={byEmail ? checkEmail : checkPhone}>
        <StyledNearlyDoneTitle>{t('registration.nearlyDone.Title')}</StyledNearlyDoneTitle>
        <StyledNearlyDoneText>
          {t(byEmail ? 'registration.nearlyDone.Email' : 'registration.nearlyDone.Phone')}
        </StyledNearlyDoneText>
      </StyledNearlyDone>
      <FieldTitle icon={byEmail ? emailIcon : phoneIcon}>
        {t(byEmail ? 'registration.fields.Email' : 'registration.fields.Phone')}
      </FieldTitle>
      <StyledInput
        {...loginField(byEmail)}
        control={control}
        name="login"
        autoFocus={isNew}
        testID={TestId.PhoneInput}
        $focused={focused === 'login'}
        placeholder={t(`registration.basic3.${texts.placeholder}`)}
        returnKeyType="done"
        submitBehavior="submit"
        inputAccessoryViewID={keyboardBar}
        onFocus={() => setFocused('login')}
        onBlur={() => setFocused(undefined)}
        onChangeText={(text) => {
          // The login goes to one store field by country, and the other keeps what it had.
          dispatch(byEmail ? setEmail(text) : setPhone(text));
          recheck();
        }}
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <StyledHelper>{t(`registration.basic3.${texts.helper}`)}</StyledHelper>
      <MessagePlace>
        {isLoginWrong && (
          <StyledError testID={TestId.PhoneError}>{t(`registration.basic3.${texts.error}`)}</StyledError>
        )}
      </MessagePlace>

      <FieldTitle icon={passwordIcon}>{t('registration.fields.Password')}</FieldTitle>
      <StyledInput
        control={control}
        name="password"
        inputRef={passwordInput}
        testID={TestId.PasswordInput}
        $focused={focused === 'password'}
        placeholder={t('registration.basic3.passwordPlaceholder')}
        secureTextEntry
        autoCapitalize="none"
        autoComplete="new-password"
        textContentType="newPassword"
        returnKeyType="done"
        inputAccessoryViewID={keyboardBar}
        onFocus={() => setFocused('password')}
        onBlur={() => setFocused(undefined)}
        onChangeText={(text) => {
          // Stored before the recheck, as with the login, so what is submitted matches what was
          // last checked.
          dispatch(setPassword(text));
          recheck();
        }}
        onSubmitEditing={() => isValid && submit()}
      />
      {isPasswordWrong && (
        <StyledError testID={TestId.PasswordError}>{t('registration.basic3.passwordError')}</StyledError>
      )}
      <KeyboardDoneBar nativeID={keyboardBar} />
    </StepFrame>
  );
}
