import { isLoggedInSelector } from '@/features/login/selectors';
import { useAppSelector } from '@/store/hooks';

/** Signed in is who has a login and whose own profile has arrived. */
export const useIsLoggedIn = (): boolean => useAppSelector(isLoggedInSelector);
