import { StyleSheet, View } from 'react-native';

import apprentice from '@assets/icons/profile-detail/apprentice.webp';
import hunter from '@assets/icons/profile-detail/hunter.webp';
import princess from '@assets/icons/profile-detail/princess.webp';
import sniper from '@assets/icons/profile-detail/sniper.webp';

import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import type { UserType } from '@/features/pickedUpData/records';
import { convertUserTypeToCharacteristics, type Characteristics } from '@/features/pickedUpData/texts';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const icons: Record<Characteristics, number> = {
  Hunter: hunter,
  Princess: princess,
  Sniper: sniper,
  Apprentice: apprentice,
};
export const getCharacteristicsIcon = (characteristics: Characteristics) => icons[characteristics];

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 35 * unit,
    margin: 8 * unit,
    marginBottom: 0,
    padding: 5 * unit,
    borderRadius: 6 * unit,
    backgroundColor: colors.goldBackGround.rgba(0.12),
  },
  disc: {
    width: 24 * unit,
    height: 24 * unit,
    marginRight: 5 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12 * unit,
    backgroundColor: colors.white.hex,
  },
  icon: { width: 16 * unit, height: 16 * unit },
  type: { flex: 1 },
  small: { color: colors.greyText.hex, fontSize: fontSizes.smaller.pixels },
  large: {
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  since: { alignItems: 'flex-end', marginLeft: 4 * unit },
  date: {
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
});

const text = (key: string) => t(`profileDetail.pickedUpData.${key}`);

/** What kind of member she is, as VIP members learn. */
export function UserCharacteristics({ registrationDate, ...userType }: UserType) {
  const { characteristics, colorCharacteristics } = convertUserTypeToCharacteristics(userType);
  return (
    <View accessible style={styles.banner}>
      <View style={styles.disc}>
        <Image source={getCharacteristicsIcon(characteristics)} resizeMode="contain" style={styles.icon} />
      </View>
      <View style={styles.type}>
        <Text style={styles.small}>{text(`colorCharacteristics.${colorCharacteristics}`)}</Text>
        <Text style={styles.large}>{text(`characteristics.${characteristics}`)}</Text>
      </View>
      <View style={styles.since}>
        <Text style={styles.small}>{text('RegistrationDateTitle')}</Text>
        <Text style={styles.date}>{registrationDate}</Text>
      </View>
    </View>
  );
}
