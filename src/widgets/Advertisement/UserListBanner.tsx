import { StyleSheet } from 'react-native';

import { userListHeaderAdvertisementsSelector } from '@/features/advertisement/selectors';
import { AccessFrom } from '@/routes/billingPages';
import { useAppSelector } from '@/store/hooks';
import { Layout } from '@/theme/layout';
import { unit } from '@/theme/theme';

import { AdvertisementStrip } from './AdvertisementStrip';

const styles = StyleSheet.create({ strip: { marginTop: 5 * unit } });

/** The service's own advertisements above a list of members, which has a margin of its own on both sides. */
export const UserListBanner = ({ marginHorizontal }: { marginHorizontal: number }) => (
  <AdvertisementStrip
    ads={useAppSelector(userListHeaderAdvertisementsSelector)}
    accessFrom={AccessFrom.TopBanner}
    width={Layout.screen.width - 2 * marginHorizontal}
    style={styles.strip}
  />
);
