import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { changeAgreementsModalVisible } from '@/features/agreements/actions';
import {
  isForcePrivacyPolicySelector,
  isForceTermsOfServiceSelector,
} from '@/features/foregroundValidation/selectors';
import { fetchInitializeProfileStep } from '@/features/profileRegistration/actions';
import { inProgressSelector, stepSelector } from '@/features/profileRegistration/selectors';
import { ProfileRegistrationStartStep } from '@/features/profileRegistration/steps';
import { isKnownRoute } from '@/routes/knownRoutes';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** What the home looks after, whichever of its lists is in front. */
export function useHomeDuties(): void {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();

  // Changed terms are asked about at each visit, until the member has agreed.
  useEffect(() => {
    if (!isFocused) return;
    const state = getState();
    const isPending = isForcePrivacyPolicySelector(state) || isForceTermsOfServiceSelector(state);
    dispatch(changeAgreementsModalVisible(isPending));
  }, [isFocused, dispatch]);

  // A profile that was left half complete goes on where it stopped.
  useEffect(() => void dispatch(fetchInitializeProfileStep()), [dispatch]);
  const goesOn = useAppSelector(
    (state) => inProgressSelector(state) && (stepSelector(state) ?? 0) >= ProfileRegistrationStartStep,
  );
  useEffect(() => {
    if (goesOn && isKnownRoute(RouteName.ProfileRegistration)) navigateTo(RouteName.ProfileRegistration);
  }, [goesOn]);
}
