/*
 * Shows a banner about free movies until it is confirmed or no longer applies. Whether it is
 * hidden lies in the store, not in the component, so pressing OK only dispatches, and the banner
 * goes when the selector reports it hidden. VIP and gold members do not see it.
 */
import { StyleSheet } from 'react-native';

import { ImageBackground } from '@/components/ImageBackground/ImageBackground';
import { TextButton } from '@/components/TextButton/TextButton';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { setHiddenProfileMovieFree3Days } from '@/features/profileMovie/actions';
import { profileMovieSelector } from '@/features/profileMovie/selectors';
import { free3daysProfileMovieSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

/**
 * The button lies over the right fifth of the picture: at the full width of 480 that is 96 points.
 */
const styles = StyleSheet.create({
  banner: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    aspectRatio: 1031 / 278,
    borderRadius: 6 * unit,
  },
  button: { position: 'absolute', top: 0, right: 0, bottom: 0, width: '20%' },
});

/** Tells a man once that he watches movies for free in his first days. */
export function FreeMoviesBanner({ canWatchMoviesForFree }: { canWatchMoviesForFree: boolean }) {
  const dispatch = useAppDispatch();
  const isHidden = useAppSelector(profileMovieSelector).isHiddenProfileMovieFree3DaysBanner;
  const me = useAppSelector(myProfileSelector);
  // Comes after the hooks, which must run in the same order at every drawing. With no profile in
  // the store, the two plan checks are undefined and do not hide the banner.
  if (isHidden || !canWatchMoviesForFree || me?.isVip || me?.goldChargingMember) return null;
  return (
    <ImageBackground source={free3daysProfileMovieSource} resizeMode="contain" style={styles.banner}>
      <TextButton
        text={t('common.OK')}
        textColor={theme.colors.white.hex}
        style={styles.button}
        onPress={() => dispatch(setHiddenProfileMovieFree3Days())}
      />
    </ImageBackground>
  );
}
