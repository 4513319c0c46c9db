import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import type { ProfileMovieGalleryRecord } from '@/features/profileMovies/records';
import { memberLine } from '@/localization/memberLine';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

export const itemSize = { width: 64 * unit, height: 102 * unit };

const styles = StyleSheet.create({
  item: {
    ...itemSize,
    marginRight: 3 * unit,
    overflow: 'hidden',
    borderRadius: 4 * unit,
    backgroundColor: theme.colors.black.hex,
  },
  picture: StyleSheet.absoluteFill,
  caption: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    padding: 3 * unit,
    paddingTop: 14 * unit,
    backgroundImage: `linear-gradient(${theme.colors.strongBlack.rgba(0)}, ${theme.colors.strongBlack.rgba(0.75)})`,
  },
  text: {
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.smaller.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
});

interface ProfileMovieItemProps {
  item: ProfileMovieGalleryRecord;
  onPress: (item: ProfileMovieGalleryRecord) => void;
}

/** One movie of the strip, with whom it shows. */
export function ProfileMovieItem({ item, onPress }: ProfileMovieItemProps) {
  const { age, city } = item.profile;
  const text = memberLine({ age, city });
  return (
    <Pressable
      accessibilityLabel={`${t('profileDetail.media.Movie')}, ${text}`}
      style={styles.item}
      onPress={() => onPress(item)}
    >
      <Image source={{ uri: item.movie.wasAcceptedThumbnail }} style={styles.picture} />
      <View style={styles.caption}>
        <Text style={styles.text} numberOfLines={1} adjustsFontSizeToFit>
          {text}
        </Text>
      </View>
    </Pressable>
  );
}
