import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Carousel } from '@/components/Carousel/Carousel';
import { useTurningPage } from '@/components/Carousel/useTurningPage';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import type { Advertisement } from '@/features/advertisement/records';
import type { AccessFrom } from '@/routes/billingPages';
import { unit } from '@/theme/theme';

import { openAdvertisement } from './openAdvertisement';

const turnMs = 5000;
const height = 50 * unit;
const styles = StyleSheet.create({ strip: { flexGrow: 0, height }, image: { width: '100%', height } });

interface AdvertisementStripProps {
  ads: readonly Advertisement[];
  accessFrom: AccessFrom;
  width: number;
}

/** Advertisements side by side, which turn by themselves while they can be seen. */
export function AdvertisementStrip({ ads, accessFrom, width }: AdvertisementStripProps) {
  const [page, setPage] = useTurningPage(ads.length, turnMs, useIsFocused());
  return (
    <Carousel
      page={page}
      onSnapToItem={setPage}
      width={width}
      style={styles.strip}
      data={ads.map((ad, index) => (
        <Pressable
          key={ad.advertiseKey}
          accessibilityRole="link"
          accessibilityLabel={ad.text}
          onPress={() => void openAdvertisement(ad, accessFrom, index + 1)}
        >
          <Image source={{ uri: ad.image }} resizeMode="contain" style={styles.image} />
        </Pressable>
      ))}
    />
  );
}
