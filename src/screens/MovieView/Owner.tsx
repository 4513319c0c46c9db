/*
 * Draws the bar over the top of a playing movie: picture, name and a line with age and city on the
 * left, the close button on the right. The picture is settled once per render and serves both the
 * bar and the profile that a press opens, so the two begin with the same image. The caller passes
 * in the top inset, which keeps the content below the status bar.
 */
import { StyleSheet, View } from 'react-native';

import type { GeneralProfileRecord } from '@/api/profileRecords';
import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { memberLine } from '@/localization/memberLine';
import { openAnother } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;
/**
 * The border radius is half of this, which makes the square photo a circle; change the size here
 * and both follow.
 */
const side = 20 * unit;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 6 * unit,
    paddingBottom: 10 * unit,
    backgroundImage: `linear-gradient(${colors.strongBlack.rgba(0.7)}, ${colors.strongBlack.rgba(0)})`,
  },
  owner: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', minHeight: 44 },
  photo: { width: side, height: side, borderRadius: side / 2, borderWidth: 1, borderColor: colors.white.hex },
  texts: { flexShrink: 1, marginLeft: 4 * unit },
  name: {
    color: colors.white.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  place: { color: colors.white.hex, fontSize: fontSizes.smaller.pixels },
});

/** Whose movie plays. A press leads to their profile. */
export function Owner({ profile, top }: { profile: GeneralProfileRecord; top: number }) {
  const { userId, name, age, city, gender, profileImageUrl } = profile;
  // Without a picture of their own, the member gets a default one chosen by gender, age and id.
  const imageUrl = profileImageUrl ? { uri: profileImageUrl } : getDefaultAvatarIcon({ gender, age, userId });
  const open = () =>
    openAnother(RouteName.ProfileDetail, {
      userId,
      name,
      imageUrl,
      city,
      age,
      transitionSource: TransitionSource.ProfileMovieGallery,
    });
  // The bar starts at the very top, so its gradient also lies behind the status bar; only the
  // padding grows with the inset. A long name is cut to one line and shrinks before it can push
  // the close button out.
  return (
    <View style={[styles.bar, { paddingTop: top + 4 * unit }]}>
      <Pressable style={styles.owner} onPress={open}>
        <Image source={imageUrl} style={styles.photo} />
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.place} numberOfLines={1}>
            {memberLine({ age, city })}
          </Text>
        </View>
      </Pressable>
      <GoBackCloseButton white />
    </View>
  );
}
