import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Carousel } from '@/components/Carousel/Carousel';

import { slides } from './Slides';
import { StyledSlide } from './slideStyles';

interface Props {
  activeSlide: number;
  onSlide: (slide: number) => void;
  /** Builds the slide after the one that shows. */
  preparesNext: boolean;
}

/** The promises of the service, one beside the other. */
export function WelcomeCarousel({ activeSlide, onSlide, preparesNext }: Props) {
  const { top } = useSafeAreaInsets();
  const [reached, setReached] = useState(activeSlide);
  if (activeSlide > reached) setReached(activeSlide);
  return (
    <Carousel
      page={activeSlide}
      onSnapToItem={onSlide}
      style={StyleSheet.absoluteFill}
      data={slides.map((Slide, index) => (
        <StyledSlide key={index} $inset={top} aria-hidden={index !== activeSlide}>
          {index <= reached + Number(preparesNext) && <Slide />}
        </StyledSlide>
      ))}
    />
  );
}
