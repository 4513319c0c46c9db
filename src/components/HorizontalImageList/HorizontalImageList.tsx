import { useRef } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import matched from '@assets/icons/profile-detail/heart_lock_white.webp';
import play from '@assets/icons/profile-detail/play_button.webp';
import rawImage from '@assets/icons/profile-detail/raw_camera_white.webp';
import rawMovie from '@assets/icons/profile-detail/raw_video_white.webp';
import movie from '@assets/icons/profile-detail/video_play_white.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { doubleTapMs } from '@/components/PressGuard/doubleTapMs';
import { ProfileImage } from '@/components/ProfileImage/ProfileImage';
import { theme, unit } from '@/theme/theme';

/** Why a tile can't be seen yet; each has a mark of its own. */
const locks = { movie, rawImage, rawMovie, liked: matched, matched };
export type Lock = keyof typeof locks;

export interface ImageTile {
  key: string;
  imageUrl: ImageSourcePropType;
  /** What a reading voice calls it. */
  name: string;
  lock?: Lock;
  /** Marks what plays when it is pressed. */
  isMovie?: boolean;
  /** The tile whose picture is shown in large. */
  isChosen?: boolean;
}

export interface HorizontalImageListProps<Tile extends ImageTile> {
  imageList: readonly Tile[];
  onPress?: (tile: Tile) => void;
  /** Of the square tiles, in points. */
  size?: number;
  itemRadius?: number;
  testID?: string;
}

const gap = 4 * unit;

const styles = StyleSheet.create({
  // A strip that has come to its end must not turn the page that it stands on.
  strip: { flexGrow: 0, ...({ overscrollBehaviorX: 'contain' } as object) },
  content: { gap, paddingHorizontal: 8 * unit },
  tile: { overflow: 'hidden' },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.strongBlack.rgba(0.35),
  },
  mark: { width: 14 * unit, height: 14 * unit },
  play: { position: 'absolute', right: 2 * unit, bottom: 2 * unit, width: 10 * unit, height: 10 * unit },
  ring: { ...StyleSheet.absoluteFill, borderWidth: 2, borderColor: theme.colors.quorelPurple.hex },
});

/** A strip of small square pictures. */
export function HorizontalImageList<Tile extends ImageTile>({
  imageList,
  onPress,
  size = 36 * unit,
  itemRadius = 0,
  testID,
}: HorizontalImageListProps<Tile>) {
  const pressed = useRef({ key: '', at: 0 });
  /** The second tap of a double one would open the same thing again. */
  const press = (tile: Tile) => {
    const { key, at } = pressed.current;
    pressed.current = { key: tile.key, at: Date.now() };
    if (key !== tile.key || Date.now() - at > doubleTapMs) onPress?.(tile);
  };
  const box = { width: size, height: size, borderRadius: itemRadius };
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      testID={testID}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {imageList.map((tile) => (
        <Pressable
          key={tile.key}
          accessibilityLabel={tile.name}
          disabled={!onPress}
          onPress={() => press(tile)}
          style={[styles.tile, box]}
        >
          <ProfileImage
            imageUrl={tile.imageUrl}
            width={size}
            height={size}
            imageRadius={itemRadius}
            borderColor={theme.colors.transparent.hex}
            blurRadius={tile.lock && 12}
            hasAvatar={false}
          />
          {tile.lock && (
            <View style={styles.veil}>
              <Image source={locks[tile.lock]} resizeMode="contain" style={styles.mark} />
            </View>
          )}
          {tile.isMovie && !tile.lock && <Image source={play} resizeMode="contain" style={styles.play} />}
          {tile.isChosen && <View style={[styles.ring, { borderRadius: itemRadius }]} />}
        </Pressable>
      ))}
    </ScrollView>
  );
}
