import { useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import type { Gender } from '@/api/gender';
import { Image } from '@/components/Image/Image';
import { ProfileImage } from '@/components/ProfileImage/ProfileImage';
import { ZoomableView } from '@/components/ZoomableView/ZoomableView';
import { TestId } from '@/features/profileDetail/testId';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

import { uriOf } from './strip';

const { width } = Layout.screen;
const side = { width, height: width };

const styles = StyleSheet.create({
  photo: {
    ...side,
    overflow: 'hidden',
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: theme.colors.backgroundGray.hex,
  },
  layer: StyleSheet.absoluteFill,
  pinched: { zIndex: 2, overflow: 'visible' },
  bars: {
    position: 'absolute',
    bottom: 6 * unit,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 2 * unit,
  },
  bar: {
    height: 2 * unit,
    borderRadius: unit,
    backgroundColor: theme.colors.white.rgba(0.5),
    boxShadow: '0px 0px 3px rgba(21, 15, 30, 0.5)',
  },
  chosen: { backgroundColor: theme.colors.white.hex },
});

const barsWidth = 120 * unit;

export interface MainPhotoProps {
  source: ImageSourcePropType;
  gender: Gender;
  age?: number | null;
  userId: number;
  /** The photos that a tap leads through, and which of them is shown. */
  count: number;
  index: number;
  /** Something lies over the photo, which then takes no gesture. */
  isCovered: boolean;
  onPinchChange: (isPinched: boolean) => void;
  onStep: (step: 1 | -1) => void;
}

/** Taps in the upper left lead back, all others on. */
const stepAt = ({ x, y }: { x: number; y: number }) => (x < y / 1.5 ? -1 : 1);

/** The photo in full width. Two fingers enlarge it, a tap shows the next one. */
export function MainPhoto({
  source,
  gender,
  age,
  userId,
  count,
  index,
  isCovered,
  onPinchChange,
  onStep,
}: MainPhotoProps) {
  const [isPinched, setPinched] = useState(false);
  // The last photo stays below the next one until that has come: nothing flashes in between. A covered one doesn't, as
  // it would stand there without its cover; and the first one, which is there already, has nothing over it.
  const [shown, setShown] = useState({ first: source, before: '', now: '', isCovered });
  const now = source === shown.first ? '' : (uriOf(source) ?? '');
  if (now !== shown.now) {
    setShown({ ...shown, before: now && !shown.isCovered ? shown.now : '', now, isCovered });
  } else if (isCovered !== shown.isCovered) setShown({ ...shown, isCovered });
  return (
    <View style={[styles.photo, isPinched && styles.pinched]}>
      <ZoomableView
        style={side}
        isEnabled={!isCovered}
        onPinchChange={(isNow) => {
          setPinched(isNow);
          onPinchChange(isNow);
        }}
        onTap={(place) => onStep(stepAt(place))}
      >
        <View testID={TestId.MainProfileImage} style={side}>
          <ProfileImage
            imageUrl={shown.first}
            gender={gender}
            age={age}
            userId={userId}
            width={width}
            height={width}
            borderColor={theme.colors.transparent.hex}
          />
          {[shown.before, shown.now].filter(Boolean).map((uri) => (
            <Image
              key={uri}
              source={{ uri }}
              transition={160}
              blurRadius={isCovered ? 24 : undefined}
              style={styles.layer}
            />
          ))}
        </View>
      </ZoomableView>
      {count > 1 && !isCovered && !isPinched && (
        <View pointerEvents="none" style={styles.bars}>
          {Array.from({ length: count }, (_, place) => (
            <View
              key={place}
              style={[styles.bar, { width: barsWidth / count }, place === index && styles.chosen]}
            />
          ))}
        </View>
      )}
    </View>
  );
}
