/*
 * Draws one blurred member as a tappable cell and, on a tap, dispatches the request to open them.
 * The cell keeps no state of its own: whether the store counts this member among those being
 * opened decides if it shows the price or a spinner, and if it takes taps at all.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { expectSecondPress } from '@/components/PressGuard/secondPress';
import { ProfileImage } from '@/components/ProfileImage/ProfileImage';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { tagOpenHistoriesRequested } from '@/features/genreDetail/actions';
import { openingSelector } from '@/features/genreDetail/selectors';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { UserProfileLayout } from './layout';
import type { UserProfileProps } from './props';

const { colors, fontSizes, fontWeights } = theme;

/**
 * The photo and the veil over it share one radius; with different ones the dark corners would
 * stick out past the picture's, or leave some of it bare.
 */
const styles = StyleSheet.create({
  cell: { width: '100%', alignItems: 'center', marginTop: UserProfileLayout.MarginTop },
  photo: { width: UserProfileLayout.Width, height: UserProfileLayout.Height },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6 * unit,
    borderRadius: UserProfileLayout.Radius,
    // Dark enough for white texts on the brightest photo.
    backgroundColor: colors.strongBlack.rgba(0.6),
  },
  text: {
    color: colors.white.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
    textAlign: 'center',
  },
});

/**
 * `genreId` and `needPoints` are optional in `UserProfileProps` but required here: the request
 * can't be made without the genre, nor the veil's text without the price.
 */
type Props = Pick<UserProfileProps, 'userId' | 'imageUrl' | 'profileImagePlaceholderGender' | 'age'> & {
  genreId: number;
  /** What it costs to see who it is. */
  needPoints: number;
};

/** Somebody in a locked genre: a tap pays, and the member's own cell takes this one's place. */
export function UserProfileWithTagBlur({
  userId,
  genreId,
  imageUrl,
  profileImagePlaceholderGender,
  age,
  needPoints,
}: Props) {
  const dispatch = useAppDispatch();
  // Reduced to a boolean inside the selector, so that the cell draws again when the answer for its
  // own member changes, and not because some other id has joined or left.
  const isOpening = useAppSelector((state) => openingSelector(state).includes(userId));
  return (
    <Pressable
      disabled={isOpening}
      style={styles.cell}
      onPress={() => {
        // It would visit whom the first one has just shown.
        expectSecondPress();
        dispatch(tagOpenHistoriesRequested(userId, genreId));
      }}
    >
      <View style={styles.photo}>
        <ProfileImage
          imageUrl={imageUrl}
          gender={profileImagePlaceholderGender}
          age={age}
          userId={userId}
          blurRadius={24}
          style={styles.photo}
          imageRadius={UserProfileLayout.Radius}
          borderColor={colors.transparent.hex}
        />
        <View style={styles.veil}>
          {isOpening ? (
            <Spinner color={colors.white.hex} />
          ) : (
            <Text style={styles.text}>{t('genreDetail.openWithTap', { needPoints })}</Text>
          )}
        </View>
      </View>
    </Pressable>
  );
}
