/*
 * Draws the frame of the registration, with its close button, progress and title, and puts the
 * step named by the store inside it. While that step lies below Step1, it dispatches
 * submitFirstStep, and Beginning shows a spinner or the failure with a retry that runs the same
 * dispatch. Moving on is left to the store; no step number is set here. A visitor who is not old
 * enough gets the age restriction in place of the whole scene.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { DarkIndicator } from '@/components/DarkIndicator/DarkIndicator';
import { FadeInView } from '@/components/FadeInView/FadeInView';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { NextButton } from '@/components/NextButton/NextButton';
import { Spinner } from '@/components/Spinner/Spinner';
import { useJustChanged } from '@/components/useJustChanged';
import { ProgressBar } from '@/components/ProgressBar/ProgressBar';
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
import { announce } from '@/platform/announce/announce';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { AgeRestriction } from './AgeRestriction';
import { Step1 } from './Step1';
import { Step2 } from './Step2';
import { Step3 } from './Step3';
import {
  StyledHeader,
  StyledProgressText,
  StyledScene,
  StyledTitle,
  StyledWaiting,
  StyledWaitingText,
  stepEntrance,
} from './styles';

const steps = {
  [RegistrationBasicInformationStep.Step1]: Step1,
  [RegistrationBasicInformationStep.Step2]: Step2,
  [RegistrationBasicInformationStep.Step3]: Step3,
};

const close = () => navigateTo(RouteName.Welcome);

/** Whether the visitor has got to this step just now, and not come back to it: then it is said, and takes the keyboard. */
function useIsNewStep(activeStep: number): boolean {
  // Keeps the step at which the screen was mounted. A registration taken up again at 2 has nothing
  // new about step 2, but step 3 then counts as new; Step1 never does, as the comparison is
  // strict.
  const [firstStep] = useState(activeStep);
  const isNew = activeStep > Math.max(firstStep, RegistrationBasicInformationStep.Step1);
  useEffect(() => {
    if (isNew) announce(`${t('registration.Title')} ${activeStep}/3`);
  }, [activeStep, isNew]);
  return isNew;
}

/** The three steps to an account. The store knows the step, so that a registration goes on where it was left. */
export function Registration() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const activeStep = useAppSelector(activeStepSelector);
  const isNew = useIsNewStep(activeStep);
  // The watched value is false while the screen is out of focus and the step number otherwise. It
  // therefore changes on a new step and on a return to the screen, and presses are held off after
  // both.
  const isJustChanged = useJustChanged(isFocused && activeStep);
  const gender = useAppSelector(genderSelector);
  const isOldEnough = useAppSelector(ageValiditySelector);
  const isRequesting = useAppSelector(requestingSelector);
  // The signed-in screens take over once the new member's profile has arrived.
  const isFinishing = useAppSelector((state) => isSignedUpSelector(state) && profileLoadingSelector(state));

  // begin gets a new identity when the gender changes, and the effect below depends on it: a
  // gender changed before Step1 is sent again.
  const begin = useCallback(() => void dispatch(submitFirstStep(gender)), [dispatch, gender]);
  useEffect(() => {
    // This also begins anew when the store falls back below Step1. A failure that leaves the step
    // as it was does not run it again, which is why Beginning needs its retry button.
    if (activeStep < RegistrationBasicInformationStep.Step1) begin();
  }, [activeStep, begin]);

  // This return has to stay below the hooks, which React needs in the same order at every render.
  if (!isOldEnough) {
    return (
      <StyledScene testID={TestId.Wrapper}>
        <AgeRestriction onPress={close} />
      </StyledScene>
    );
  }
  // The cast hides that a number without an entry gives undefined, so Step is tested before it is
  // drawn.
  const Step = steps[activeStep as keyof typeof steps];
  // The key gives a new step its own FadeInView instead of reusing the last one.
  return (
    <StyledScene testID={TestId.Wrapper} style={isJustChanged && { pointerEvents: 'none' }}>
      <StyledHeader>
        <GoBackCloseButton testID={TestId.CloseButton} onPress={close} />
        <StyledProgressText>{`${activeStep}/3`}</StyledProgressText>
      </StyledHeader>
      <ProgressBar
        progress={activeStep / 3}
        endColor={theme.colors.quorelPink.hex}
        height={2 * unit}
        borderRadius={0}
      />
      <StyledTitle>{t('registration.Title')}</StyledTitle>
      {activeStep < finishBasicInformationInputStep && Step ? (
        <FadeInView key={activeStep} {...stepEntrance}>
          <Step isSeen={isFocused} isNew={isNew} />
        </FadeInView>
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
        <Spinner />
      )}
    </StyledWaiting>
  );
}
