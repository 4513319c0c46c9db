import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

import gold from '@assets/icons/my_page/gold_icon2.webp';
import income from '@assets/icons/profile-detail/income_certified_icon.webp';
import vip from '@assets/icons/profile-detail/vip.webp';

import { t } from '@/localization/translate';
import { unit } from '@/theme/theme';

export interface BadgeIconProps {
  /** In base units; 15 when absent or 0. */
  iconSize?: number;
  style?: StyleProp<ImageStyle>;
}

const badge = (source: ImageSourcePropType, name: () => string) =>
  function BadgeIcon({ iconSize, style }: BadgeIconProps) {
    const side = (iconSize || 15) * unit;
    return (
      <Image
        source={source}
        resizeMode="contain"
        accessibilityRole="image"
        accessibilityLabel={name()}
        style={[{ width: side, height: side }, style]}
      />
    );
  };

/** A member with the VIP plan. */
export const VipIcon = badge(vip, () => 'VIP');
/** A member with the gold plan. */
export const GoldIcon = badge(gold, () => 'GOLD');
/** A member whose annual income is certified. */
export const IncomeCertificationIcon = badge(income, () => t('searchFilter.status.ProofOfAnnualIncome'));
