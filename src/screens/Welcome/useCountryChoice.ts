import { useEffect, useState } from 'react';

import { resetLogin } from '@/features/login/actions';
import { saveCountryRequested } from '@/features/welcome/actions';
import { countryData, type CountryRecord } from '@/features/welcome/countries';
import { countrySelector } from '@/features/welcome/selectors';
import { currentLocale } from '@/localization/currentLocale';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

/** The country whose service the visitor wants; on a Japanese phone that is Japan until they say otherwise. */
export function useCountryChoice() {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(countrySelector);
  const [country, setCountry] = useState<CountryRecord | null>(
    () => stored ?? (currentLocale() === 'ja' ? countryData().JP : null),
  );

  useEffect(() => {
    // Whatever login an earlier run left half done ends here.
    dispatch(resetLogin());
    if (country) dispatch(saveCountryRequested(country));
  }, [country, dispatch]);

  return [country, setCountry] as const;
}
