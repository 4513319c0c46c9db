import { Gender } from '@/api/gender';
import { setGender, visibleDailyPickupModal } from '@/features/register/actions';
import { genderSelector } from '@/features/register/selectors';
import type { CountryRecord } from '@/features/welcome/countries';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

const words = { [Gender.Man]: 'Male', [Gender.Woman]: 'Female' } as const;

/** The way into registration for a woman or a man. The service never changes the sex it was told first. */
export function useStart(country: CountryRecord | null, onRegistration: () => void) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(genderSelector);

  const goOn = (gender: Gender) => {
    dispatch(setGender(gender));
    if (gender === Gender.Man && country?.country_code !== 'ID') {
      navigateTo(RouteName.ExampleUserListStack);
      return;
    }
    onRegistration();
    dispatch(visibleDailyPickupModal(false));
    navigateTo(RouteName.RegistrationStack);
  };

  return (gender: Gender) => {
    const alert = (name: string) => t(`registration.confirmGenderAlert.${name}`);
    if (stored === gender) goOn(gender);
    else if (stored) showAlert('', alert(`${words[gender]}ErrorMessage`));
    else {
      showAlert(alert(`${words[gender]}Title`), alert('Message'), [
        { text: t('common.Cancel'), style: 'cancel' },
        { text: t('common.OK'), onPress: () => goOn(gender) },
      ]);
    }
  };
}
