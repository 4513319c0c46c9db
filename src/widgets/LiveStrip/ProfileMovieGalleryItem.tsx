/*
 * Draws one caster as a portrait in a ring, with a badge across the ring's lower edge and a line
 * of text beneath. The measures at the top build on one another and are shared with the gallery,
 * which sizes its strip and skeleton by them. Ring and badge follow the viewer's plan, not the
 * caster's.
 */
import { Image, StyleSheet, View } from 'react-native';

import plainRing from '@assets/icons/profilemovies/background.webp';
import goldRing from '@assets/icons/profilemovies/gold_background.webp';
import plainBadge from '@assets/icons/profilemovies/movie_gallery_livecast.webp';
import goldBadge from '@assets/icons/profilemovies/movie_gallery_livecast_gold.webp';
import vipBadge from '@assets/icons/profilemovies/movie_gallery_livecast_vip.webp';
import vipRing from '@assets/icons/profilemovies/vip_background.webp';

import type { Gender } from '@/api/gender';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { memberLine } from '@/localization/memberLine';
import { t } from '@/localization/translate';
import type { RootState } from '@/store/rootReducer';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';

export const ringSide = 40 * unit;
/**
 * Leaves 2.5 units of the ring visible all round, half of 40 less 35.
 */
const portraitSide = 35 * unit;
const badgeHeight = 9 * unit;
const lineHeight = 10 * unit;

/**
 * The badge hangs half its height below the ring, so the height is 40 + 4.5 + 10 = 54.5 units. The
 * text's top margin keeps the same 4.5 free; a change to one has to reach the other.
 */
export const itemSize = { width: 46 * unit, height: ringSide + badgeHeight / 2 + lineHeight };

const styles = StyleSheet.create({
  item: { ...itemSize, alignItems: 'center' },
  ring: { width: ringSide, height: ringSide, alignItems: 'center', justifyContent: 'center' },
  ringImage: { ...StyleSheet.absoluteFill, width: ringSide, height: ringSide },
  badge: { position: 'absolute', bottom: -badgeHeight / 2, width: 24 * unit, height: badgeHeight },
  line: {
    width: '100%',
    height: lineHeight,
    marginTop: badgeHeight / 2,
    fontSize: theme.fontSizes.smallest.pixels,
    lineHeight,
    textAlign: 'center',
  },
  onPremiumGround: { color: theme.colors.white.hex },
});

/** In the colours of the viewer's plan. */
function lookSelector(state: RootState) {
  // VIP is asked first and wins where both plans are held; a profile that isn't loaded gets the
  // plain look.
  const me = myProfileSelector(state);
  if (me?.isVip) return looks.vip;
  return me?.goldChargingMember ? looks.gold : looks.plain;
}
/**
 * The selector returns one of these fixed objects. Building a new one on each call would look like
 * a change and render every item again with each store update. It may stand below the function,
 * which is first called after the module has loaded.
 */
const looks = {
  vip: { ring: vipRing, badge: vipBadge },
  gold: { ring: goldRing, badge: goldBadge },
  plain: { ring: plainRing, badge: plainBadge },
};

interface ProfileMovieGalleryItemProps {
  userId: number;
  age: number;
  city: string | null;
  /**
   * Null is passed on as no image at all, not as a source with an empty uri.
   */
  profileImage: string | null;
  gender: Gender;
  onPress: () => void;
}

/** A caster who is live now. */
export function ProfileMovieGalleryItem({
  userId,
  age,
  city,
  profileImage,
  gender,
  onPress,
}: ProfileMovieGalleryItemProps) {
  const { ring, badge } = useAppSelector(lookSelector);
  // Decides only the colour of the text; ring and badge are chosen separately above.
  const isOnPremiumGround = useAppSelector(premiumMemberSelector);
  // Serves both as the visible text and as the end of the accessibility label, so the two can't
  // drift apart.
  const line = memberLine({ age, city });
  return (
    <Pressable
      accessibilityLabel={`${t('mainUserProfile.LiveStreaming')}, ${line}`}
      onPress={onPress}
      style={styles.item}
    >
      <View style={styles.ring}>
        <Image source={ring} style={styles.ringImage} />
        <Portrait
          side={portraitSide}
          imageUrl={profileImage ? { uri: profileImage } : undefined}
          gender={gender}
          age={age}
          userId={userId}
        />
        <Image source={badge} resizeMode="contain" style={styles.badge} />
      </View>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.line, isOnPremiumGround && styles.onPremiumGround]}
      >
        {line}
      </Text>
    </Pressable>
  );
}
