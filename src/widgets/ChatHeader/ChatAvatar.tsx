import { StyleSheet } from 'react-native';

import { Pressable, type PressableProps } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { t } from '@/localization/translate';
import { unit } from '@/theme/theme';

import { openPartner, type Partner } from './openPartner';

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});

interface ChatAvatarProps extends Pick<PressableProps, 'hitSlop' | 'style'> {
  partner: Partner;
  side?: number;
}

/** The partner's face, in the header or beside a message. It leads to their profile. */
export const ChatAvatar = ({
  partner,
  side = 14 * unit,
  style = styles.button,
  hitSlop,
}: ChatAvatarProps) => (
  <Pressable
    accessibilityLabel={partner.userName ?? t('common.Photo')}
    hitSlop={hitSlop}
    onPress={() => openPartner(partner)}
    style={style}
  >
    <Portrait
      imageUrl={{ uri: partner.profileImageUrl }}
      gender={partner.gender}
      age={partner.age}
      userId={partner.userId}
      side={side}
    />
  </Pressable>
);
