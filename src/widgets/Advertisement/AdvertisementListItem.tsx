/*
 * Draws an advertisement as one cell in a list of members, as large as a member's card at the
 * current number of columns. A press goes to `openAdvertisement` with the user list as its origin
 * and without a position.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import type { Advertisement } from '@/features/advertisement/records';
import { AccessFrom } from '@/routes/billingPages';
import { scaleOf, UserProfileLayout } from '@/widgets/UserProfile/layout';
import { useNumColumns, UserProfile } from '@/widgets/UserProfile/UserProfile';

import { openAdvertisement } from './openAdvertisement';
import { TestId } from './testId';

const styles = StyleSheet.create({
  cell: { width: '100%', alignItems: 'center' },
  image: { marginTop: UserProfileLayout.MarginTop, borderRadius: UserProfileLayout.Radius },
  loading: { position: 'absolute', top: 0 },
});

export type AdvertisementListItemProps = Pick<
  Advertisement,
  'link' | 'text' | 'image' | 'useExternalBrowser'
>;

/** An advertisement between members; it takes the place of one. */
export function AdvertisementListItem(ad: AdvertisementListItemProps) {
  // Only the image's load event sets this. The image therefore has to be mounted from the start,
  // with the placeholder positioned absolutely so that it takes no room; if the image fails to
  // load, the placeholder stays.
  const [isLoaded, setLoaded] = useState(false);
  const scale = scaleOf(useNumColumns());
  // Both sides take the same scale, which keeps the proportions of a member's card.
  const size = { width: UserProfileLayout.Width * scale, height: UserProfileLayout.Height * scale };
  return (
    <Pressable
      testID={TestId.Wrapper}
      accessibilityRole="link"
      accessibilityLabel={ad.text}
      style={styles.cell}
      onPress={() => void openAdvertisement(ad, AccessFrom.UserList)}
    >
      {!isLoaded && (
        <View style={styles.loading}>
          <UserProfile isLoading />
        </View>
      )}
      <Image
        source={{ uri: ad.image }}
        resizeMode="contain"
        style={[styles.image, size]}
        onLoad={() => setLoaded(true)}
      />
    </Pressable>
  );
}
