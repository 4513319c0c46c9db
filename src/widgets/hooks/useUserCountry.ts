import type { CountryCode } from '@/api/servers';
import { countrySelector } from '@/features/welcome/selectors';
import { useAppSelector } from '@/store/hooks';

/** Nothing while no country is chosen. */
export const useUserCountry = (): CountryCode | undefined =>
  useAppSelector((state) => countrySelector(state)?.country_code);
