/*
 * Feeds the strip with the store's advertisements for the message lists and tells it how wide a
 * page is. The margin counts on both sides: a window of 375 points with a margin of 15 leaves 345.
 */
import { StyleSheet } from 'react-native';

import { messageListHeaderAdvertisementsSelector } from '@/features/advertisement/selectors';
import { AccessFrom } from '@/routes/billingPages';
import { useAppSelector } from '@/store/hooks';
import { Layout } from '@/theme/layout';
import { unit } from '@/theme/theme';

import { AdvertisementStrip } from './AdvertisementStrip';

/**
 * Five units are 10 points, above and below.
 */
const styles = StyleSheet.create({ strip: { marginVertical: 5 * unit } });

/** The service's own advertisements above the lists of the Talk tab. */
export const MessageListBanner = ({ marginHorizontal = 0 }: { marginHorizontal?: number }) => (
  <AdvertisementStrip
    ads={useAppSelector(messageListHeaderAdvertisementsSelector)}
    accessFrom={AccessFrom.MessageTopBanner}
    width={Layout.screen.width - 2 * marginHorizontal}
    style={styles.strip}
  />
);
