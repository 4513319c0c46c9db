import { Gender } from '@/api/gender';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { useAppSelector } from '@/store/hooks';

/** Whoever's profile hasn't arrived yet is shown the women's version. */
export const useIsMan = (): boolean => useAppSelector(myProfileGenderSelector) === Gender.Man;
