import { View } from 'react-native';

import shadow from '@assets/icons/genre/genre_shadow.webp';
import lock from '@assets/icons/genre/lock.webp';
import featuredShadow from '@assets/icons/genre/pickup_shadow.webp';

import { balanced } from '@/components/balanced';
import { fittedFontSize } from '@/components/fittedFontSize';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import type { Genre } from '@/features/genreList/records';
import { genreRegisteredSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { theme } from '@/theme/theme';

import { cardSize, lockRoom, styles, textMargin } from './styles';

interface GenreCardProps {
  genre: Genre;
  /** One of the popular ones: wide, and without the member's own mark. */
  isFeatured?: boolean;
}

/** A genre's picture with its name on it; leads to those who joined it. */
export function GenreCard({ genre, isFeatured = false }: GenreCardProps) {
  const { id, name, description, image, registered, needPoints } = genre;
  const isMarked = registered && !isFeatured;
  const size = isFeatured ? cardSize.featured : cardSize.plain;
  const isLocked = needPoints > 0;
  const room = size.width - 2 * textMargin - (isLocked ? lockRoom : 0);
  return (
    <Pressable
      accessibilityLabel={[
        name,
        isLocked && t('genreList.Locked', { needPoints }),
        isMarked && t('genreDetail.joinedGenre'),
      ]
        .filter(Boolean)
        .join(', ')}
      style={[styles.card, size]}
      onPress={() => navigateTo(RouteName.GenreDetail, { id, name, registered, needPoints })}
    >
      <Image source={{ uri: image }} recyclingKey={image} style={styles.fill} />
      <Image source={isFeatured ? featuredShadow : shadow} style={styles.fill} />
      <View style={styles.texts}>
        <View style={[styles.nameRow, !isFeatured && styles.centred]}>
          <Text
            numberOfLines={1}
            style={[styles.name, { fontSize: fittedFontSize(name, room, theme.fontSizes.medium.pixels) }]}
          >
            {name}
          </Text>
          {isLocked && <Image source={lock} resizeMode="contain" style={styles.lock} />}
        </View>
        <Text
          {...balanced}
          numberOfLines={3}
          // Larger ones would need a line more than the picture has.
          maxFontSizeMultiplier={1.2}
          style={[styles.description, !isFeatured && styles.centredText]}
        >
          {description}
        </Text>
      </View>
      {isMarked && <Image source={genreRegisteredSource} resizeMode="contain" style={styles.registered} />}
    </Pressable>
  );
}
