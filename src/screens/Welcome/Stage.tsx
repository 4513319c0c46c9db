import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import background from '@assets/backgrounds/welcome/background.webp';
import video from '@assets/backgrounds/welcome/background_video.mp4';

import { BackgroundVideo } from '@/components/BackgroundVideo/BackgroundVideo';
import { CarouselPagination } from '@/components/CarouselPagination/CarouselPagination';
import { Image } from '@/components/Image/Image';
import { useReducedMotion } from '@/components/useReducedMotion';
import { theme } from '@/theme/theme';

import { MaxSlideLength, useActiveSlide, WelcomeSlide } from './activeSlide';
import { sceneHeight } from './scene';
import { Shade } from './Shade';
import { StyledDots } from './styles';
import { WelcomeCarousel } from './WelcomeCarousel';

const styles = StyleSheet.create({
  scene: { position: 'absolute', right: 0, bottom: 0, left: 0, height: sceneHeight },
});

/** All that moves. It stands apart, so that a change of slide redraws none of the buttons over it. */
export const Stage = memo(function Stage({ covered }: { covered: number }) {
  // The screen stays beneath registration and login, where its motion would only cost power.
  const isInFront = useIsFocused();
  const isStill = useReducedMotion();
  const [activeSlide, setActiveSlide] = useActiveSlide(isInFront);
  // The buttons come first, the promises a frame later, and what moves after that: a visitor who only wants
  // to sign in waits for nothing else.
  const [hasPromises, setPromises] = useState(false);
  const [isStarted, setStarted] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setPromises(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  useEffect(() => {
    const start = setTimeout(() => setStarted(true), 300);
    return () => clearTimeout(start);
  }, []);
  return (
    <>
      <View style={styles.scene}>
        <Image source={background} style={StyleSheet.absoluteFill} />
        {isStarted && !isStill && <BackgroundVideo source={video} paused={!isInFront} repeats />}
      </View>
      <Shade isDeep={activeSlide !== WelcomeSlide.First} covered={covered} />
      {hasPromises && (
        <>
          <WelcomeCarousel activeSlide={activeSlide} onSlide={setActiveSlide} preparesNext={isStarted} />
          <StyledDots $above={covered}>
            <CarouselPagination
              dotsLength={MaxSlideLength}
              activeDotIndex={activeSlide}
              inactiveDotColor={theme.colors.white.hex}
              inactiveDotOpacity={1}
            />
          </StyledDots>
        </>
      )}
    </>
  );
});
