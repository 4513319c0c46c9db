import { LinearGradient } from 'expo-linear-gradient';
import { memo, useEffect, useState } from 'react';
import { View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

import yellowCard from '@assets/icons/yellow_card/yellow_card.webp';
import newUser from '@assets/icons/search-result/new_user_icon.webp';
import vipFlag from '@assets/icons/search-result/vip_flag.webp';
import goldMedal from '@assets/icons/search-result/gold_member_medal.webp';

import { Gender } from '@/api/gender';
import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { onLineBack } from '@/platform/reachability/onLineBack';
import { theme } from '@/theme/theme';

import { ProfileImageYellowCardIcon } from './ProfileImageYellowCardIcon';
import { flagScale, shapeOf, styles } from './styles';

export interface ProfileImageProps {
  imageUrl?: ImageSourcePropType | { uri?: string | null } | null;
  style?: StyleProp<ViewStyle>;
  /** Blurs the picture and stands over it, such as the state of its review. */
  overlayText?: string;
  /** For pictures that aren't open to the viewer. */
  blurRadius?: number;
  /** Without an avatar, a missing picture leaves the pale ground: for those that show no member's face. */
  hasAvatar?: boolean;
  userId?: number;
  gender?: Gender;
  age?: number | null;
  width?: number;
  height?: number;
  imageRadius?: number;
  imageTopLeftRadius?: number;
  imageTopRightRadius?: number;
  imageBottomLeftRadius?: number;
  imageBottomRightRadius?: number;
  isYellowcard?: boolean;
  borderColor?: string;
  testID?: string;
  isNewUser?: boolean;
  isVip?: boolean;
  isOnlyForGoldMembers?: boolean;
  /** One line along the bottom. */
  bottomText?: string | null;
  isSearchResult?: boolean;
  /** Columns of the list that the picture stands in. */
  numColumns?: number;
}

const ownPicture = (source: ProfileImageProps['imageUrl']) => {
  if (typeof source === 'number') return source;
  const uri =
    typeof source === 'object' && source && !Array.isArray(source) && 'uri' in source ? source.uri : '';
  return uri ? { uri } : undefined;
};

/** The address of a picture that couldn't be loaded. It is tried again once the connection is back. */
function useMissingPicture() {
  const [missing, setMissing] = useState<string>();
  useEffect(() => (missing === undefined ? undefined : onLineBack(() => setMissing(undefined))), [missing]);
  return [missing, setMissing] as const;
}

/** A member's picture, with the marks that lists show on it. */
export const ProfileImage = memo(function ProfileImage({
  imageUrl,
  style,
  overlayText,
  blurRadius,
  hasAvatar = true,
  userId,
  gender = Gender.Man,
  age,
  width,
  height,
  imageRadius = 0,
  imageTopLeftRadius = imageRadius,
  imageTopRightRadius = imageRadius,
  imageBottomLeftRadius = imageRadius,
  imageBottomRightRadius = imageRadius,
  isYellowcard = false,
  borderColor = theme.colors.lightGray.hex,
  testID,
  isNewUser = false,
  isVip = false,
  isOnlyForGoldMembers = false,
  bottomText,
  isSearchResult = false,
  numColumns = 2,
}: ProfileImageProps) {
  const own = ownPicture(imageUrl);
  const [missing, setMissing] = useMissingPicture();
  const photo = typeof own === 'object' && own.uri === missing ? undefined : own;
  const avatar = hasAvatar ? (getDefaultAvatarIcon({ gender, age, userId }) as number) : undefined;
  const source = photo ?? avatar;
  const shape = shapeOf({
    width,
    height,
    borderTopLeftRadius: imageTopLeftRadius,
    borderTopRightRadius: imageTopRightRadius,
    borderBottomLeftRadius: imageBottomLeftRadius,
    borderBottomRightRadius: imageBottomRightRadius,
    borderColor,
  });
  const uri = typeof source === 'object' ? source.uri : undefined;
  const picture = (
    <Image
      source={source}
      // A row that is used again for another member must not show the last one's face.
      recyclingKey={uri}
      // An avatar is there at once; in a long list, each fade costs a frame.
      transition={photo && 160}
      blurRadius={overlayText ? 5 : blurRadius}
      onError={photo ? () => setMissing(uri) : undefined}
      style={[styles.fill, shape.picture, styles.awaited]}
    />
  );
  const flag = flagScale(numColumns);

  return (
    <View testID={testID} style={[styles.wrapper, shape.box, style]}>
      {isVip && !overlayText ? (
        <LinearGradient
          colors={[theme.colors.white.hex, theme.colors.liveRankingGold.hex]}
          start={{ x: 1, y: 1 }}
          end={{ x: 0.9, y: 0.9 }}
          style={styles.vipFrame}
        >
          {picture}
        </LinearGradient>
      ) : (
        picture
      )}
      {isYellowcard && !isSearchResult && <ProfileImageYellowCardIcon />}
      {isYellowcard && isSearchResult && (
        <Image source={yellowCard} resizeMode="contain" style={styles.topLeftCard} />
      )}
      {overlayText ? (
        <View style={styles.overlay}>
          <Text style={styles.overlayText}>{overlayText}</Text>
        </View>
      ) : null}
      {isNewUser && !isYellowcard && (
        <Image
          source={newUser}
          resizeMode="contain"
          style={[styles.newUser, numColumns === 3 && styles.raised]}
        />
      )}
      {(isVip || isOnlyForGoldMembers) && (
        <Image source={isVip ? vipFlag : goldMedal} resizeMode="contain" style={flag} />
      )}
      {bottomText ? (
        <View style={[styles.strip, shape.strip]}>
          <Text numberOfLines={1} ellipsizeMode="tail" style={styles.stripText}>
            {bottomText}
          </Text>
        </View>
      ) : null}
    </View>
  );
});
