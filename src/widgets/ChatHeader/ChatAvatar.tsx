import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { ProfileImage } from '@/components/ProfileImage/ProfileImage';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

import { openPartner, type Partner } from './openPartner';

const size = 14 * unit;

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});

/** The partner's face in the header, which leads to their profile. */
export const ChatAvatar = ({ partner }: { partner: Partner }) => (
  <Pressable
    accessibilityLabel={partner.userName ?? t('common.Photo')}
    onPress={() => openPartner(partner)}
    style={styles.button}
  >
    <ProfileImage
      imageUrl={{ uri: partner.profileImageUrl }}
      gender={partner.gender}
      age={partner.age}
      userId={partner.userId}
      width={size}
      height={size}
      imageRadius={size / 2}
      borderColor={theme.colors.transparent.hex}
    />
  </Pressable>
);
