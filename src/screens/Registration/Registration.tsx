import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ActivityIndicator } from 'react-native';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { NextButton } from '@/components/NextButton/NextButton';
import { useJustChanged } from '@/components/useJustChanged';
import { requestingSelector as profileLoadingSelector } from '@/features/mainUserProfile/selectors';
import { submitFirstStep } from '@/features/register/actions';
import {
  activeStepSelector,
  ageValiditySelector,
  failedSelector,
  failureMessageSelector,
  genderSelector,
  isSignedUpSelector,
  requestingSelector,
} from '@/features/register/selectors';
import { finishBasicInformationInputStep, RegistrationBasicInformationStep } from '@/features/register/steps';
import { TestId } from '@/features/register/testId';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { AgeRestriction } from './AgeRestriction';
import { Step1 } from './Step1';
import { Step2 } from './Step2';
import { Step3 } from './Step3';
import {
  StyledHeader,
  StyledProgressBar,
  StyledProgressText,
  StyledProgressTrack,
  StyledScene,
  StyledTitle,
  StyledWaiting,
  StyledWaitingText,
} from './styles';

const steps = {
  [RegistrationBasicInformationStep.Step1]: Step1,
  [RegistrationBasicInformationStep.Step2]: Step2,
  [RegistrationBasicInformationStep.Step3]: Step3,
};

const close = () => navigateTo(RouteName.Welcome);

/** The three steps to an account. The store knows the step, so that a registration goes on where it was left. */
export function Registration() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const activeStep = useAppSelector(activeStepSelector);
  const isJustChanged = useJustChanged(isFocused && activeStep);
  const gender = useAppSelector(genderSelector);
  const isOldEnough = useAppSelector(ageValiditySelector);
  const isRequesting = useAppSelector(requestingSelector);
  // The signed-in screens take over once the new member's profile has arrived.
  const isFinishing = useAppSelector((state) => isSignedUpSelector(state) && profileLoadingSelector(state));

  const begin = useCallback(() => void dispatch(submitFirstStep(gender)), [dispatch, gender]);
  useEffect(() => {
    if (activeStep < RegistrationBasicInformationStep.Step1) begin();
  }, [activeStep, begin]);

  if (!isOldEnough) {
    return (
      <StyledScene testID={TestId.Wrapper}>
        <AgeRestriction onPress={close} />
      </StyledScene>
    );
  }
  const Step = steps[activeStep as keyof typeof steps];
  return (
    <StyledScene testID={TestId.Wrapper} style={isJustChanged && { pointerEvents: 'none' }}>
      <StyledHeader>
        <GoBackCloseButton testID={TestId.CloseButton} onPress={close} />
        <StyledProgressText>{`${activeStep}/3`}</StyledProgressText>
      </StyledHeader>
      <StyledProgressTrack>
        <StyledProgressBar $step={activeStep} />
      </StyledProgressTrack>
      <StyledTitle>{t('registration.Title')}</StyledTitle>
      {activeStep < finishBasicInformationInputStep && Step ? (
        <Step key={activeStep} isSeen={isFocused} />
      ) : (
        <Beginning onRetry={begin} />
      )}
      <DarkIndicator loading={isRequesting || isFinishing} />
    </StyledScene>
  );
}

/** Until the service has opened the registration there is nothing to fill in yet. */
function Beginning({ onRetry }: { onRetry: () => void }) {
  const hasFailed = useAppSelector(failedSelector);
  const message = useAppSelector(failureMessageSelector);
  return (
    <StyledWaiting>
      {hasFailed ? (
        <>
          <StyledWaitingText accessibilityRole="alert">{message}</StyledWaitingText>
          <NextButton onPress={onRetry}>{t('registration.retry')}</NextButton>
        </>
      ) : (
        <ActivityIndicator />
      )}
    </StyledWaiting>
  );
}
