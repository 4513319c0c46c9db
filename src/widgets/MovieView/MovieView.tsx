/*
 * Plays one movie over the full area, with the failure text, the banner and the close button laid
 * on top, either by itself or inside an overlay. The overlay form takes its visibility from its
 * opener and does not change it. The close button, a dismissal and a call all ask the opener
 * through onClose, which then has to set isVisible to false.
 */
import { useNavigation } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { Overlay, type OverlayProps } from '@/components/Overlay/Overlay';
import { Text } from '@/components/Text/Text';
import { Video } from '@/components/Video/Video';
import { isCallingSelector } from '@/features/calls/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';

import { FreeMoviesBanner } from './FreeMoviesBanner';

const styles = StyleSheet.create({
  wrapper: { flex: 1, backgroundColor: theme.colors.black.hex },
  bar: { position: 'absolute', left: 0, right: 4 * unit, alignItems: 'flex-end' },
  close: { borderRadius: 22, backgroundColor: theme.colors.strongBlack.rgba(0.45) },
  banner: { position: 'absolute', left: 10 * unit, right: 10 * unit, bottom: 50 * unit },
  failure: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: 20 * unit },
  failureText: {
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.medium.pixels,
    textAlign: 'center',
  },
});

export interface MovieViewProps {
  /** Without an address it waits: somebody is just opening the movie. */
  source: { uri?: string };
  /** The picture that is shown until the movie begins. */
  poster?: string;
  /** The viewer needs no points for this member's movies. */
  canWatchMoviesForFree: boolean;
  /** Without it, the screen is left. */
  onClose?: () => void;
}

/** Plays a movie of a member's in full size. */
export function MovieView({ source, poster, canWatchMoviesForFree, onClose }: MovieViewProps) {
  const navigation = useNavigation();
  const [hasFailed, setFailed] = useState(false);
  // Read from the context and not by the library's hook, which throws where no provider stands
  // above; here the inset is then 0.
  const top = use(SafeAreaInsetsContext)?.top ?? 0;
  // Later children lie over earlier ones, so the video comes first. The wrappers of the banner and
  // the bar use box-none to let touches beside their contents through to what lies below.
  return (
    <View style={styles.wrapper}>
      <Video
        uri={source.uri}
        poster={poster}
        name={t('profileDetail.media.Movie')}
        onFailure={() => setFailed(true)}
        style={StyleSheet.absoluteFill}
      />
      {hasFailed && (
        <View style={styles.failure}>
          <Text style={styles.failureText}>{t('profileMovie.Unplayable')}</Text>
        </View>
      )}
      <View style={styles.banner} pointerEvents="box-none">
        <FreeMoviesBanner canWatchMoviesForFree={canWatchMoviesForFree} />
      </View>
      <View style={[styles.bar, { top: top + 3 * unit }]} pointerEvents="box-none">
        <View style={styles.close}>
          <GoBackCloseButton white onPress={onClose ?? (() => navigation.goBack())} />
        </View>
      </View>
    </View>
  );
}

interface MovieViewModalProps extends Pick<OverlayProps, 'isVisible' | 'onHidden'> {
  movieViewProps: MovieViewProps;
}

/** The same over a screen. It makes way for a call, which could be neither seen nor answered below it. */
export function MovieViewModal({ movieViewProps, ...overlay }: MovieViewModalProps) {
  // Both must hold, so a call does not trigger onClose while the movie is hidden.
  const isInTheWay = useAppSelector(isCallingSelector) && overlay.isVisible;
  // An effect event sees the latest onClose without being a dependency. Were onClose one, an
  // opener passing a new function at each drawing would make the effect run, and close, again
  // during the call.
  const close = useEffectEvent(() => movieViewProps.onClose?.());
  // Acts when the value turns true: as a call begins over an open movie, or as a movie is opened
  // during a call.
  useEffect(() => {
    if (isInTheWay) close();
  }, [isInTheWay]);
  return (
    <Overlay
      {...overlay}
      name={t('profileDetail.media.Movie')}
      onDismiss={movieViewProps.onClose}
      onPressBeside={null}
    >
      <MovieView {...movieViewProps} />
    </Overlay>
  );
}
