import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { useTurn } from '@/components/Overlay/OneAtATime';
import { fetchInitializeProfileStep } from '@/features/profileRegistration/actions';
import {
  inProgressSelector,
  isProfileRegistrationStepActiveSelector,
  isStandingUnknownSelector,
  stepSelector,
} from '@/features/profileRegistration/selectors';
import { ProfileRegistrationStartStep, Step } from '@/features/profileRegistration/steps';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { unasked } from '@/routes/unasked';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

import { PointPresent } from './PointPresent';

/**
 * Leads members whose profile isn't complete to its registration. Stands once in the home, which alone may
 * show it: a member may be elsewhere when the service's answer arrives.
 */
export function ProfileRegistrationEntry() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isActive = useAppSelector(isProfileRegistrationStepActiveSelector);
  const inProgress = useAppSelector(inProgressSelector);
  const step = useAppSelector(stepSelector) ?? 0;
  const isPresentDue = isActive && step === Step.PointPresent;
  const isPresentVisible = isPresentDue && isFocused;
  // Phones show one modal at a time, so the registration waits until this one has gone.
  const [isPresentUp, setPresentUp] = useState(isPresentVisible);
  if (isPresentVisible && !isPresentUp) setPresentUp(true);

  const hasAsked = useRef(false);
  useEffect(() => {
    // Once, and whenever the member comes back after a word of their step got lost.
    if (hasAsked.current && (!isFocused || !isStandingUnknownSelector(getState()))) return;
    hasAsked.current = true;
    dispatch(fetchInitializeProfileStep());
  }, [dispatch, isFocused]);

  const isDue = inProgress && step >= ProfileRegistrationStartStep && isFocused && !isPresentUp;
  // It takes the screen as a modal does, so it waits until none of the home's modals is up.
  const isTurn = useTurn(isDue);
  useEffect(() => {
    if (isDue && isTurn) unasked(() => navigateTo(RouteName.ProfileRegistration));
  }, [isDue, isTurn]);

  return <PointPresent isVisible={isPresentVisible} onHidden={() => setPresentUp(false)} />;
}
