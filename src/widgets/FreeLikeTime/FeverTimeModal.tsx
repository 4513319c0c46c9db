/*
 * Shows a picture as wide as the window, with the time and a close button, while likes are free.
 * `FeverTimeModal` asks the store whether the member is to be offered it and mounts `FeverTime`
 * only then. `FeverTime` shows the modal while the free period runs, the screen is focused and it
 * hasn't been closed. The layout derives from the window's width, so that the time and the button
 * keep their places on the picture.
 */
import { useIsFocused } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Gender } from '@/api/gender';
import { isIndonesia } from '@/api/servers';
import { FadeModal } from '@/components/FadeModal/FadeModal';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { dailyPickupSelector } from '@/features/foregroundValidation/selectors';
import { myProfileGenderSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import { isFreeLikeTimeSelector } from '@/features/unlimitedFreeLike/selectors';
import { countrySelector } from '@/features/welcome/selectors';
import { fevertimeComebackModaBgSource, fevertimeModalBgSource } from '@/localization/localizedImages';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { theme, unit } from '@/theme/theme';

import { FreeLikeTime } from './FreeLikeTime';

const { colors, fontSizes, fontWeights } = theme;

/** Width to height of the pictures, and where they leave room for the time. */
const shape = 331 / 428;
/**
 * Shares of the picture's height. On a picture 331 wide and 428 high, the clock begins about 16
 * from the top and is about 54 high.
 */
const clock = { top: '3.7%', height: '12.6%' } as const;

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  clock: { position: 'absolute', ...clock, width: '100%', alignItems: 'center', justifyContent: 'center' },
  time: { color: colors.blackPrimary.hex, fontWeight: fontWeights.black.numerical },
  close: {
    position: 'absolute',
    alignSelf: 'center',
    width: '80%',
    borderRadius: 12.5 * unit,
    boxShadow: theme.boxShadow.general,
    elevation: 10,
  },
  ground: {
    minHeight: 25 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12.5 * unit,
  },
  label: {
    color: colors.white.hex,
    fontSize: fontSizes.medium.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
});

const gradient = [colors.quorelPurple.hex, colors.quorelPink.hex] as const;

/**
 * 604,800,000 ms. The comparison below is strict, so exactly a week is no comeback yet. A date
 * that can't be parsed gives NaN and therefore false.
 */
const weekMs = 7 * 24 * 60 * 60 * 1000;
/** Whoever has been here longer than a week is welcomed back. */
export const isComeback = (createdAt: string | undefined, now = Date.now()): boolean =>
  createdAt !== undefined && now - Date.parse(createdAt) > weekMs;

/** The pickup of the day comes first. */
const isOfferedSelector = (state: RootState) =>
  myProfileGenderSelector(state) === Gender.Man &&
  !isIndonesia(countrySelector(state)) &&
  !dailyPickupSelector(state);

function FeverTime() {
  const { width } = useWindowDimensions();
  const isFocused = useIsFocused();
  const isRunning = useAppSelector(isFreeLikeTimeSelector);
  // Without a profile or its date this is false, and the ordinary picture and label are used.
  const hasComeBack = useAppSelector((state) => isComeback(myProfileSelector(state)?.createdAt));
  // Loss of focus hides the modal without setting this, so it returns with the focus. A dismissal
  // or the button keeps it away for as long as the component stays mounted.
  const [isClosed, setClosed] = useState(false);
  const label = t(hasComeBack ? 'fevertimeModal.ComebackCloseButton' : 'fevertimeModal.CloseButton');
  // The box gets its height from `shape`, the proportion of the pictures, so "contain" leaves no
  // bars and the clock's percentages fit what is drawn. The rest scales along: at a width of 400
  // the time has a font size of 40 and a line height of 44, and the button stands 20 above the
  // bottom.
  return (
    <FadeModal
      name={t('promoteLike.Title', { minutes: 30 })}
      isVisible={isRunning && !isClosed && isFocused}
      onDismiss={() => setClosed(true)}
      onPressBeside={null}
    >
      <View style={{ width, height: width / shape }}>
        <Image
          source={hasComeBack ? fevertimeComebackModaBgSource : fevertimeModalBgSource}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={styles.clock}>
          <FreeLikeTime style={[styles.time, { fontSize: width / 10, lineHeight: (1.1 * width) / 10 }]} />
        </View>
        <Pressable
          accessibilityLabel={label}
          onPress={() => setClosed(true)}
          style={[styles.close, { bottom: 0.05 * width }]}
        >
          <LinearGradient colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.ground}>
            <Text style={styles.label}>{label}</Text>
          </LinearGradient>
        </Pressable>
      </View>
    </FadeModal>
  );
}

/** Tells men once in a running client that likes cost nothing for a while. */
export const FeverTimeModal = () => (useAppSelector(isOfferedSelector) ? <FeverTime /> : null);
