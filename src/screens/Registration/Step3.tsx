/*
 * Shows the registration step that takes a six-digit code, with a button to submit it and links
 * for a code that does not come. The typed text lives in the form field and is copied to the store
 * on each change, while the component itself keeps only whether the text is complete. Submitting
 * dispatches an action without the code, so the store has to hold the latest text before the
 * press. The links either ask first and then dispatch a resend, or lead to the screen where the
 * login is typed again.
 */
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';

import codeIcon from '@assets/icons/registration/verify_code.webp';

import { isIndonesia } from '@/api/servers';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import { LinkText } from '@/components/LinkText/LinkText';
import { NextButton } from '@/components/NextButton/NextButton';
import { KarteView } from '@/features/karte/views';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { authenticatePhone, requestResendCode, setAuthenticationCode } from '@/features/register/actions';
import { isSignedUpSelector, phoneSelector, requestingSelector } from '@/features/register/selectors';
import { TestId } from '@/features/register/testId';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { preload } from '@/routes/knownRoutes';
import { navigateTo } from '@/routes/navigateTo';
import { homesIn } from '@/routes/homes';
import { RouteName } from '@/routes/routeName';
import { WebPageDictionary } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { currentCountry, getState } from '@/store/instance';
import { useKarteTracking } from '@/widgets/hooks/useKarteTracking';

import { FieldTitle } from './FieldTitle';
import { StepFrame } from './StepFrame';
import {
  StyledCodeInput,
  StyledHeading,
  StyledHelper,
  StyledHelpLink,
  StyledHelpLinkText,
  StyledLastConfirmationPage,
  StyledUnderLineLinkText,
} from './styles';

/**
 * Ties the code field to the bar above the keyboard: the field's inputAccessoryViewID and the
 * bar's nativeID must be equal, or iOS shows the number pad without the bar.
 */
const keyboardBar = 'inputAccessoryView';

/**
 * Exactly six digits and nothing around them: "012345" passes, "12345" and "123 456" do not, and
 * null counts as empty. The code stays a string, so leading zeros survive.
 */
const isCode = (text: string | null) => /^[0-9]{6}$/.test(text ?? '');

/** The code that the service sent; whoever enters it agrees to the terms and is a member. */
export function Step3({ isSeen, isNew }: { isSeen: boolean; isNew: boolean }) {
  const dispatch = useAppDispatch();
  // Decides the wording of the helper and of the retype link, and takes away the offer of a phone
  // call where it is true.
  const byEmail = isIndonesia(useAppSelector(countrySelector));
  const isRequesting = useAppSelector(requestingSelector);
  const isSignedUp = useAppSelector(isSignedUpSelector);
  // Read once, when the step mounts, so a code typed earlier is back in the field. A selector here
  // would draw the whole step again with each keystroke, as each one changes the store.
  const [defaultValues] = useState(() => ({ code: getState().register.authenticationCode ?? '' }));
  const { control } = useForm({ defaultValues });
  // Starts from the restored code, so a complete one enables the button without another keystroke.
  const [isCodeValid, setCodeValid] = useState(() => isCode(defaultValues.code));
  useKarteTracking(KarteView.registerationConfirmTelephone, isSeen);
  useEffect(() => {
    // Waits until the step is in view, so a step that is mounted but unseen loads nothing ahead.
    if (isSeen) preload(homesIn(currentCountry()));
  }, [isSeen]);

  const confirm = () => {
    // The branch below depends on the login, not on the field: if signing up worked but the
    // profile did not arrive, another press repeats the profile request alone. The button still
    // wants six digits in the field for that.
    Keyboard.dismiss();
    // The code is used up once the member has their login; what may still be missing is the profile.
    dispatch(isSignedUp ? fetchMyProfileRequested() : authenticatePhone());
  };

  // Nothing is dispatched until the second button of the alert is pressed; cancelling has no
  // handler and changes nothing.
  const askForResend = () =>
    showAlert(
      t('registration.sms.resendTitle'),
      t('registration.sms.resendMessage'),
      [
        { text: t('registration.sms.cancel'), style: 'cancel' },
        { text: t('registration.sms.resend'), onPress: () => dispatch(requestResendCode('sms')) },
      ],
      { cancelable: true },
    );

  // The phone number is read from the store at the press, so the alert names the number as it
  // stands then, on its own line after an empty one.
  const askForCall = () => {
    const body = t('registration.sms.callAlertBody');
    const question = t('registration.sms.confirmMessage');
    showAlert(
      t('registration.sms.callAlertTitle'),
      `${body} \n${question} \n\n${phoneSelector(getState())}`,
      [
        { text: t('registration.sms.cancel'), style: 'cancel' },
        { text: t('registration.sms.call'), onPress: () => dispatch(requestResendCode('call')) },
      ],
      { cancelable: true },
    );
  };

  // A plain function called while drawing, not a component: a component defined in here would be a
  // new type on each render, and its links would be mounted afresh.
  const helpLink = (testID: string, text: string, onPress: () => void) => (
    <StyledHelpLink testID={testID} accessibilityRole="button" onPress={onPress}>
      <StyledHelpLinkText>{text}</StyledHelpLinkText>
    </StyledHelpLink>
  );

  return (
    <StepFrame
      testID={TestId.Step4Wrapper}
      footer={
        <>
          <NextButton
            testID={TestId.AuthenticationButton}
            disabled={!isCodeValid || isRequesting}
            onPress={confirm}
          >
            {t('registration.basic3.checkPolicy')}
          </NextButton>
          <StyledLastConfirmationPage>
            <LinkText
              testID={TestId.RuleLink}
              style={StyledUnderLineLinkText}
              onPress={() => navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.Rule })}
            >
              {t('welcome.TermsOfUse')}
            </LinkText>
            <LinkText
              testID={TestId.PrivacyPolicyLink}
              style={StyledUnderLineLinkText}
              onPress={() => navigateTo(RouteName.WebPage, { webPage: WebPageDictionary.PrivacyPolicy })}
            >
              {t('welcome.PrivacyPolicy')}
            </LinkText>
          </StyledLastConfirmationPage>
        </>
      }
    >
      <FieldTitle icon={codeIcon}>{t('registration.fields.Code')}</FieldTitle>
      <StyledCodeInput
        control={control}
        name="code"
        autoFocus={isNew}
        testID={TestId.VerificationCodeInput}
        placeholder={t('registration.sms.codePlaceholder')}
        keyboardType="number-pad"
        inputMode="numeric"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        returnKeyType="done"
        inputAccessoryViewID={keyboardBar}
        onChangeText={(text) => {
          // Incomplete text is stored too, which is what lets a later mount restore it.
          dispatch(setAuthenticationCode(text));
          // React skips the redraw while the answer stays the same, so typing "123456" changes the
          // button only at the sixth digit.
          setCodeValid(isCode(text));
        }}
      />
      <StyledHelper>{t(`registration.basic4.${byEmail ? 'smsHelperEmail' : 'smsHelper'}`)}</StyledHelper>

      <StyledHeading>{t('registration.sms.troubleHeader')}</StyledHeading>
      {helpLink(TestId.AuthorizationCodeLink, t('registration.sms.authCodeNotReceived'), askForResend)}
      {helpLink(
        TestId.RetypePhoneNumberLink,
        t(byEmail ? 'registration.sms.sendRetype' : 'registration.sms.phoneRetype'),
        () => navigateTo(RouteName.ResetPhone),
      )}
      {!byEmail &&
        helpLink(TestId.VerificationCodeOverPhoneLink, t('registration.sms.codeOverPhone'), askForCall)}
      <KeyboardDoneBar nativeID={keyboardBar} />
    </StepFrame>
  );
}
