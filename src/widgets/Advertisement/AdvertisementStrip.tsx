import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { useReducedMotion } from '@/components/useReducedMotion';
import type { Advertisement } from '@/features/advertisement/records';
import type { AccessFrom } from '@/routes/billingPages';
import { theme } from '@/theme/theme';

import { openAdvertisement } from './openAdvertisement';

const turnMs = 5000;
const height = 50 * theme.sizes.base.pixels;
const styles = StyleSheet.create({ strip: { flexGrow: 0, height }, image: { width: '100%', height } });

interface AdvertisementStripProps {
  ads: readonly Advertisement[];
  accessFrom: AccessFrom;
  width: number;
}

/** Advertisements side by side, which turn by themselves while they can be seen. */
export function AdvertisementStrip({ ads, accessFrom, width }: AdvertisementStripProps) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const page = useRef(0);
  const isFocused = useIsFocused();
  const isStill = useReducedMotion();
  useEffect(() => {
    if (!isFocused || isStill || ads.length < 2) return undefined;
    const timer = setInterval(() => {
      scroller.current?.scrollTo({ x: ((page.current + 1) % ads.length) * width, animated: true });
    }, turnMs);
    return () => clearInterval(timer);
  }, [isFocused, isStill, ads.length, width]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onScroll={({ nativeEvent }) => {
        page.current = Math.round(nativeEvent.contentOffset.x / width);
      }}
      style={[styles.strip, { width }]}
    >
      {ads.map((ad, index) => (
        <Pressable
          key={ad.advertiseKey}
          accessibilityRole="link"
          accessibilityLabel={ad.text}
          style={{ width }}
          onPress={() => void openAdvertisement(ad, accessFrom, index + 1)}
        >
          <Image source={{ uri: ad.image }} resizeMode="contain" style={styles.image} />
        </Pressable>
      ))}
    </ScrollView>
  );
}
