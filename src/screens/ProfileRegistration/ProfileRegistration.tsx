import { useIsFocused } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { FadeInView } from '@/components/FadeInView/FadeInView';
import { StyledProgressBar } from '@/components/RegistrationStep/styles';
import { useBackButton } from '@/components/useBackButton';
import { fetchForceRecommendRequestAction } from '@/features/forceRecommend/actions';
import { fetchedUsersSelector, fetchingUserSelector } from '@/features/forceRecommend/selectors';
import { leadOn } from '@/features/profileRegistration/leadOn';
import { inProgressSelector, stepSelector } from '@/features/profileRegistration/selectors';
import {
  ProfileRegistrationEndStep,
  ProfileRegistrationStartStep,
  Step,
} from '@/features/profileRegistration/steps';
import { preload } from '@/routes/knownRoutes';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { unasked } from '@/routes/unasked';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { currentLogin, getState } from '@/store/instance';

import { AboutYouRegistration } from './AboutYouRegistration';
import { BasicProfileRegistration } from './BasicProfileRegistration';
import { OtherProfileRegistration } from './OtherProfileRegistration';
import { ProfilePictureRegistration } from './ProfilePictureRegistration';
import { SelfIntroductionRegistration } from './SelfIntroductionRegistration';
import { fill, StyledFlowWrapper, StyledProgress } from './styles';

const steps = [
  { step: Step.ProfilePictureRegistration, Screen: ProfilePictureRegistration },
  { step: Step.BasicProfileRegistration, Screen: BasicProfileRegistration },
  { step: Step.AboutYouRegistration, Screen: AboutYouRegistration },
  { step: Step.OtherProfileRegistration, Screen: OtherProfileRegistration },
  { step: Step.SelfIntroductionRegistration, Screen: SelfIntroductionRegistration },
];

/** The bar moves once the new step has been seen. */
const progressDelayMs = 500;

/** Steps without a screen of their own count as the nearest one that has one. */
export const stepIndexOf = (step: number = ProfileRegistrationStartStep) =>
  Math.min(Math.max(step, ProfileRegistrationStartStep), ProfileRegistrationEndStep) -
  ProfileRegistrationStartStep;

function useDelayedProgress(index: number): number {
  const [progress, setProgress] = useState(0);
  useEffect(() => {
    const move = setTimeout(() => setProgress((index + 1) / steps.length), progressDelayMs);
    return () => clearTimeout(move);
  }, [index]);
  return progress;
}

function leave() {
  if (Platform.OS === 'ios') {
    unasked(() => navigateTo(RouteName.CustomIconPresent));
    return;
  }
  goBackFrom(RouteName.ProfileRegistration);
  leadOn();
}

const stay = () => undefined;

interface ProfileRegistrationProps {
  basicProfileRegistrationFocus?: boolean;
}

/** Leads a new member to a complete profile, from the step on that the service knows. */
export function ProfileRegistration({ basicProfileRegistrationFocus = true }: ProfileRegistrationProps) {
  const dispatch = useAppDispatch();
  const index = useAppSelector((state) => stepIndexOf(stepSelector(state)));
  const inProgress = useAppSelector(inProgressSelector);
  const isFocused = useIsFocused();
  const progress = useDelayedProgress(index);
  // Whom the new member may like at the end: nobody waits for them there, so each step asks until they are known.
  useEffect(() => {
    preload([RouteName.ForceRecommend]);
    const state = getState();
    if (fetchedUsersSelector(state).length > 0 || fetchingUserSelector(state)) return;
    dispatch(fetchForceRecommendRequestAction());
  }, [dispatch, index]);
  useEffect(() => {
    // After signing out there is no registration either, and nobody to lead on.
    if (!inProgress && isFocused && currentLogin()) leave();
  }, [inProgress, isFocused]);
  // What was entered in a step would be gone.
  useBackButton(stay);

  const { Screen } = steps[index]!;
  return (
    <StyledFlowWrapper>
      <StyledProgress>
        <StyledProgressBar progress={progress} />
      </StyledProgress>
      <FadeInView key={index} style={fill} from={{ x: 16 }}>
        <Screen focus={basicProfileRegistrationFocus} />
      </FadeInView>
    </StyledFlowWrapper>
  );
}

/** Can't be swiped away. */
export const ProfileRegistrationOptions: NativeStackNavigationOptions = { gestureEnabled: false };
