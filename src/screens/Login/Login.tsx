import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { z } from 'zod';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { DismissKeyboardView } from '@/components/DismissKeyboardView/DismissKeyboardView';
import { focusOnInput } from '@/components/focusOnInput';
import { StyledFailure } from '@/components/FormMessage/FormMessage';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { KeyboardDoneBar } from '@/components/KeyboardDoneBar/KeyboardDoneBar';
import type { InputHandle } from '@/components/TextInput/TextInput';
import { loginRequested } from '@/features/login/actions';
import { authTokenSelector, requestingSelector } from '@/features/login/selectors';
import { requestingSelector as profileLoadingSelector } from '@/features/mainUserProfile/selectors';
import { visibleDailyPickupModal } from '@/features/register/actions';
import { genderSelector } from '@/features/register/selectors';
import { t } from '@/localization/translate';
import { preload } from '@/routes/knownRoutes';
import { navigateTo } from '@/routes/navigateTo';
import { homesIn } from '@/routes/homes';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { currentCountry } from '@/store/instance';

import {
  StyledCloseWrapper,
  StyledEmailInput,
  StyledForgotPassword,
  StyledForgotPasswordWrapper,
  StyledFormWrapper,
  StyledMainWrapper,
  StyledNextButton,
  StyledNextButtonWrapper,
  StyledPasswordInput,
  StyledRegistrationCta,
  StyledRegistrationText,
  StyledRegistrationTextWrapper,
  StyledScroller,
  StyledTitle,
  StyledWrapper,
} from './styles';
import { TestId } from './testId';

const schema = z.object({ emailOrPhone: z.string().min(1), password: z.string().min(8) });
const keyboardBar = 'LoginKeyboardBar';

/** A member signs in. Success needs no step of its own: the signed-in screens take this one's place. */
export function Login() {
  const dispatch = useAppDispatch();
  const isRequesting = useAppSelector(requestingSelector);
  const isProfileLoading = useAppSelector(profileLoadingSelector);
  const isBusy = isRequesting || isProfileLoading;
  // The service has let the member in, but not said who they are: only a further try helps.
  const lacksProfile = useAppSelector(authTokenSelector) !== undefined && !isBusy;
  const hasStoredGender = useAppSelector(genderSelector) !== null;
  const passwordInput = useRef<InputHandle>(null);
  useEffect(() => preload(homesIn(currentCountry())), []);
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues: { emailOrPhone: '', password: '' },
  });
  const submit = handleSubmit(({ emailOrPhone, password }) => {
    Keyboard.dismiss();
    dispatch(loginRequested(emailOrPhone, password));
  });

  return (
    <StyledWrapper testID={TestId.Wrapper}>
      <StyledScroller>
        <DismissKeyboardView>
          <StyledMainWrapper>
            <StyledCloseWrapper>
              <GoBackCloseButton testID={TestId.CloseButton} />
            </StyledCloseWrapper>
            <StyledTitle>{t('login.titles.EnterYourInformation')}</StyledTitle>
            <StyledFormWrapper>
              <StyledEmailInput
                control={control}
                name="emailOrPhone"
                testID={TestId.EmailOrPhoneInput}
                placeholder={t('login.enterEmailOrPhone')}
                returnKeyType="next"
                submitBehavior="submit"
                onSubmitEditing={() => focusOnInput(passwordInput)()}
                inputAccessoryViewID={keyboardBar}
              />
              <StyledPasswordInput
                control={control}
                name="password"
                inputRef={passwordInput}
                testID={TestId.PasswordInput}
                placeholder={t('login.enterPassword')}
                secureTextEntry
                autoCapitalize="none"
                autoComplete="current-password"
                textContentType="password"
                returnKeyType="done"
                onSubmitEditing={() => void submit()}
                inputAccessoryViewID={keyboardBar}
              />
            </StyledFormWrapper>
            <StyledForgotPasswordWrapper
              accessibilityRole="link"
              testID={TestId.ForgotPasswordButton}
              onPress={() => navigateTo(RouteName.ForgotPassword)}
            >
              <StyledForgotPassword>{t('login.forgotPassword')}</StyledForgotPassword>
            </StyledForgotPasswordWrapper>
            <StyledRegistrationTextWrapper
              accessibilityRole="link"
              testID={TestId.RegisterCta}
              // The first screen asks for the sex, which can't be changed later.
              onPress={() => {
                // The day's members wait until the profile is complete.
                dispatch(visibleDailyPickupModal(false));
                navigateTo(hasStoredGender ? RouteName.RegistrationStack : RouteName.Welcome);
              }}
            >
              <StyledRegistrationText>{t('login.registerLabel')} </StyledRegistrationText>
              <StyledRegistrationCta>{t('login.registerCtaLabel')}</StyledRegistrationCta>
            </StyledRegistrationTextWrapper>
          </StyledMainWrapper>
          <StyledNextButtonWrapper>
            {lacksProfile && <StyledFailure>{t('netInfo.OfflineDescription')}</StyledFailure>}
            <StyledNextButton
              testID={TestId.SubmitButton}
              disabled={!formState.isValid}
              onPress={() => void submit()}
            >
              {t('login.cta')}
            </StyledNextButton>
          </StyledNextButtonWrapper>
        </DismissKeyboardView>
      </StyledScroller>
      <KeyboardDoneBar nativeID={keyboardBar} />
      <DarkIndicator loading={isBusy} />
    </StyledWrapper>
  );
}
