/*
 * Keeps the question about age and its answer in one hook. A caller checks isAgeConfirmed, calls
 * askForAge when it is false, and must render agePrompt itself, or nothing appears.
 */
import { useCallback, useState } from 'react';

import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { goBackFrom, navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { AgeCertificationOverviewModal } from '@/widgets/AgeCertificationOverviewModal/AgeCertificationOverviewModal';

/** Stands between a member whose age isn't confirmed and every live. A `screen` that is named closes with the answer. */
export function useLiveAgePrompt(screen?: RouteName) {
  // A profile not loaded yet counts as unconfirmed.
  const isAgeConfirmed = useAppSelector((state) => Boolean(myProfileSelector(state)?.ageConfirmedAt));
  const [isAsked, setAsked] = useState(false);
  // Keeps its identity between renders, so it can stand in an effect's dependencies.
  const askForAge = useCallback(() => setAsked(true), []);
  const close = () => {
    setAsked(false);
    if (screen) goBackFrom(screen);
  };
  return {
    isAgeConfirmed,
    askForAge,
    agePrompt: (
      <AgeCertificationOverviewModal
        texts="modalLive"
        visible={isAsked && !isAgeConfirmed}
        onPressCloseButton={close}
        onPressDetailButton={() => {
          // Closes first, so a named screen is left before the certification is opened.
          close();
          navigateTo(RouteName.AgeCertificationNavigator);
        }}
      />
    ),
  };
}
