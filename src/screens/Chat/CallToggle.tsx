import { StyleSheet } from 'react-native';

import phone from '@assets/icons/chat/calls_phone_icon.webp';

import { isJapan } from '@/api/servers';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { setIsVisibleCallButtonsView } from '@/features/chat/actions';
import { isVisibleCallButtonsViewSelector } from '@/features/chat/selectors';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { unit } from '@/theme/theme';

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  phone: { width: 12 * unit, height: 12 * unit },
});

/** In Japan: shows the ways to call the partner, and hides them again. */
export function CallToggle() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(isVisibleCallButtonsViewSelector);
  if (!useAppSelector((state) => isJapan(countrySelector(state)))) return null;
  return (
    <Pressable
      accessibilityLabel={t('calls.Ways')}
      aria-expanded={isOpen}
      onPress={() => dispatch(setIsVisibleCallButtonsView(!isOpen))}
      style={styles.button}
    >
      <Image source={phone} style={styles.phone} />
    </Pressable>
  );
}
