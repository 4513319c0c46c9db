import { useIsFocused } from '@react-navigation/native';
import { use, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Carousel } from '@/components/Carousel/Carousel';
import { useTurningPage } from '@/components/Carousel/useTurningPage';
import { Image } from '@/components/Image/Image';
import { RowsAreRead, useRoom } from '@/components/List/steady';
import { Pressable } from '@/components/Pressable/Pressable';
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import type { Advertisement } from '@/features/advertisement/records';
import type { AccessFrom } from '@/routes/billingPages';
import { unit } from '@/theme/theme';

import { openAdvertisement } from './openAdvertisement';

const turnMs = 5000;
const height = 50 * unit;
const styles = StyleSheet.create({ strip: { flexGrow: 0, height }, image: { width: '100%', height } });

const skeleton = (
  <SkeletonPlaceholder>
    <SkeletonPlaceholder.Item height={height} borderRadius={4 * unit} />
  </SkeletonPlaceholder>
);

interface StripProps {
  ads: readonly Advertisement[];
  accessFrom: AccessFrom;
  width: number;
}

function Turning({ ads, accessFrom, width }: StripProps) {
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

interface AdvertisementStripProps extends Omit<StripProps, 'ads'> {
  /** Absent while nobody knows whether there are any. */
  ads?: readonly Advertisement[];
  style: StyleProp<ViewStyle>;
}

/** Advertisements side by side above a list, which turn by themselves while they can be seen. */
export function AdvertisementStrip({ ads, style, ...strip }: AdvertisementStripProps) {
  // Rows that can wait no longer leave no room for what nobody knows of.
  const isComing = !use(RowsAreRead) && !ads;
  const hasRoom = useRoom(isComing || Boolean(ads?.length));
  // Those that the service has taken back stay for as long as their room does.
  const [last, setLast] = useState(ads);
  if (ads !== last && ads?.length) setLast(ads);
  if (!hasRoom) return null;
  return (
    <View style={[styles.strip, style]}>{last?.length ? <Turning {...strip} ads={last} /> : skeleton}</View>
  );
}
