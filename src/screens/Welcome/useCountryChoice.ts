import { useEffect, useState } from 'react';

import { AdjustTrackEventIdentifier, trackAdjustEvent } from '@/features/adjust/events';
import { resetLogin } from '@/features/login/actions';
import { saveCountryRequested } from '@/features/welcome/actions';
import { countryData, type CountryRecord } from '@/features/welcome/countries';
import { countrySelector } from '@/features/welcome/selectors';
import { currentLocale } from '@/localization/currentLocale';
import { useAppDispatch } from '@/store/hooks';
import { getState } from '@/store/instance';

/** The country whose service the visitor wants; on a Japanese phone that is Japan until they say otherwise. */
export function useCountryChoice() {
  const dispatch = useAppDispatch();
  const [country, setCountry] = useState<CountryRecord | null>(
    () => countrySelector(getState()) ?? (currentLocale() === 'ja' ? countryData().JP : null),
  );

  useEffect(() => {
    // Whatever login an earlier run left half done ends here.
    dispatch(resetLogin());
    if (country && country !== countrySelector(getState())) dispatch(saveCountryRequested(country));
    trackAdjustEvent(AdjustTrackEventIdentifier.StartUp);
  }, [country, dispatch]);

  return [country, setCountry] as const;
}
