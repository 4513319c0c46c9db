import { StyleSheet, View } from 'react-native';

import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { userListHeaderAdvertisementsSelector } from '@/features/advertisement/selectors';
import { AccessFrom } from '@/routes/billingPages';
import { useAppSelector } from '@/store/hooks';
import { Layout } from '@/theme/layout';
import { unit } from '@/theme/theme';

import { AdvertisementStrip } from './AdvertisementStrip';

const styles = StyleSheet.create({ strip: { marginTop: 5 * unit } });

interface UserListBannerProps {
  /** The list's own margin on both sides. */
  marginHorizontal: number;
  /** Keeps its place while nobody knows whether there is any. */
  hasPlaceholder?: boolean;
}

/** The service's own advertisements above a list of members. */
export function UserListBanner({ marginHorizontal, hasPlaceholder = false }: UserListBannerProps) {
  const ads = useAppSelector(userListHeaderAdvertisementsSelector);
  if (!ads) {
    return hasPlaceholder ? (
      <SkeletonPlaceholder>
        <SkeletonPlaceholder.Item height={50 * unit} marginTop={5 * unit} borderRadius={4 * unit} />
      </SkeletonPlaceholder>
    ) : null;
  }
  if (ads.length === 0) return null;
  return (
    <View style={styles.strip}>
      <AdvertisementStrip
        ads={ads}
        accessFrom={AccessFrom.TopBanner}
        width={Layout.screen.width - 2 * marginHorizontal}
      />
    </View>
  );
}
