import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/theme/layout';

import { slides } from './Slides';
import { StyledSlide } from './slideStyles';

interface Props {
  activeSlide: number;
  onSlide: (slide: number) => void;
  /** Builds the slide after the one that shows. */
  preparesNext: boolean;
}

const { width } = Layout.screen;
const styles = StyleSheet.create({ slides: { height: '100%' } });
/** Longer than any platform takes to scroll by one slide, and than a finger rests while it swipes. */
const scrollMs = 700;

/** The promises of the service, one beside the other; the platform's own scrolling moves them. */
export function WelcomeCarousel({ activeSlide, onSlide, preparesNext }: Props) {
  const { top } = useSafeAreaInsets();
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const shown = useRef(activeSlide);
  const movesItselfUntil = useRef(0);
  const touchedAt = useRef(0);
  const [reached, setReached] = useState(activeSlide);
  if (activeSlide > reached) setReached(activeSlide);

  useEffect(() => {
    if (shown.current === activeSlide) return;
    if (Date.now() - touchedAt.current < scrollMs) {
      // A visitor who is swiping isn't carried off elsewhere.
      onSlide(shown.current);
      return;
    }
    movesItselfUntil.current = Date.now() + scrollMs;
    // Back to the start it jumps: nobody wants to see all slides fly past.
    scroller.current?.scrollTo({ x: activeSlide * width, animated: activeSlide > shown.current });
    shown.current = activeSlide;
  }, [activeSlide, onSlide]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (Date.now() < movesItselfUntil.current) return;
    touchedAt.current = Date.now();
    const position = nativeEvent.contentOffset.x / width;
    const slide = Math.round(position);
    if (Math.ceil(position) > reached) setReached(Math.ceil(position));
    if (slide === shown.current) return;
    shown.current = slide;
    onSlide(slide);
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.slides}
      scrollEventThrottle={16}
      onScroll={onScroll}
      // A finger takes over at once.
      onTouchStart={() => {
        movesItselfUntil.current = 0;
        touchedAt.current = Date.now();
      }}
    >
      {slides.map((Slide, index) => (
        <StyledSlide key={index} $inset={top} aria-hidden={index !== activeSlide}>
          {index <= reached + Number(preparesNext) && <Slide />}
        </StyledSlide>
      ))}
    </ScrollView>
  );
}
