import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { t } from '@/localization/translate';
import { unit } from '@/theme/theme';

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
    <Portrait
      imageUrl={{ uri: partner.profileImageUrl }}
      gender={partner.gender}
      age={partner.age}
      userId={partner.userId}
      side={size}
    />
  </Pressable>
);
