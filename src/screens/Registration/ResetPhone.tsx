/*
 * Edits the login in a local form, an e-mail address if the country is Indonesia and a phone
 * number otherwise, and touches the store only on sending. send puts the new value in the store
 * and then dispatches requestResendCode, along with goBack and the former value. The screen closes
 * through goBack, be it from the back button, through the request or because the auth token is
 * gone.
 */
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import arrowLeft from '@assets/icons/arrow-left.webp';

import { isIndonesia } from '@/api/servers';
import { NextButton } from '@/components/NextButton/NextButton';
import { requestResendCode, setEmail, setPhone } from '@/features/register/actions';
import { authTokenSelector, requestingSelector } from '@/features/register/selectors';
import { TestId } from '@/features/register/testId';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { goBackFrom } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

import { FailureNote } from './FailureNote';
import { loginField } from './loginField';
import { StyledBackButton, StyledBackIcon, StyledInput, StyledTitle } from './resetPhoneStyles';
import { StyledFooter, StyledScene, StyledStep } from './styles';

/** A reply that comes after the member has left must not close the screen below as well. */
const goBack = () => goBackFrom(RouteName.ResetPhone);

/** Corrects the phone number or e-mail address to which the code goes. It counts once it is sent. */
export function ResetPhone() {
  const dispatch = useAppDispatch();
  const byEmail = isIndonesia(useAppSelector(countrySelector));
  const isRequesting = useAppSelector(requestingSelector);
  // Read once at mounting, so the form's starting value does not shift when send writes to the
  // store.
  const [defaultValues] = useState(() => {
    const { phone, email } = getState().register;
    return { login: (byEmail ? email : phone) ?? '' };
  });
  const { control, getValues } = useForm({ defaultValues });
  // What went wrong before this screen opened belongs to the one below.
  const [hasSent, setSent] = useState(false);
  // Valid means no more than not empty. It starts from the stored login, so an unchanged number
  // can be sent again at once.
  const [isValid, setValid] = useState(defaultValues.login !== '');

  // The service may have dropped the registration; the screen below begins it anew, and says why.
  const isOver = useAppSelector((state) => authTokenSelector(state) === null);
  // This runs at mounting too: opened without an auth token, the screen closes right away.
  useEffect(() => {
    if (isOver) goBack();
  }, [isOver]);

  const send = () => {
    // The keyboard's done key calls send as well, past the disabled and loading states of the
    // button, so both are checked here.
    if (!isValid || isRequesting) return;
    Keyboard.dismiss();
    setSent(true);
    const { login } = getValues();
    // The former value has to be read before the next dispatch overwrites it. With 0901 stored and
    // 0902 typed, 0902 goes into the store and 0901 travels with the request, to be put back if
    // the service refuses.
    const { phone, email } = getState().register;
    // The request is not handed the new login, so the store must hold it before requestResendCode
    // is dispatched.
    dispatch(byEmail ? setEmail(login) : setPhone(login));
    dispatch(requestResendCode('sms', goBack, (byEmail ? email : phone) ?? undefined));
  };

  return (
    <StyledScene testID={TestId.ResetPhoneWrapper}>
      <StyledStep>
        <StyledBackButton
          testID={TestId.CloseButton}
          accessibilityRole="button"
          accessibilityLabel={t('common.Return')}
          onPress={goBack}
        >
          <StyledBackIcon source={arrowLeft} resizeMode="contain" />
        </StyledBackButton>
        <StyledTitle>{t(`registration.sms.${byEmail ? 'resetEmailLabel' : 'resetPhoneLabel'}`)}</StyledTitle>
        <StyledInput
          {...loginField(byEmail)}
          keyboardType={byEmail ? 'email-address' : 'number-pad'}
          control={control}
          name="login"
          accessibilityLabel={t(
            byEmail ? 'registration.basic3.emailAddress' : 'registration.sms.resetPhoneInputPlaceholder',
          )}
          placeholder={byEmail ? undefined : t('registration.sms.resetPhoneInputPlaceholder')}
          autoFocus
          returnKeyType="done"
          onChangeText={(text) => setValid(text !== '')}
          onSubmitEditing={send}
        />
      </StyledStep>
      <StyledFooter>
        {hasSent && <FailureNote />}
        <NextButton disabled={!isValid} loading={isRequesting} onPress={send}>
          {t('registration.sms.authentication')}
        </NextButton>
      </StyledFooter>
    </StyledScene>
  );
}
