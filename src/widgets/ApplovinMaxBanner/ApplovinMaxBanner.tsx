/*
 * Puts an outside advertisement into a list, with a cross that opens a card about the plan that
 * removes advertisements. The outer component decides from the store whether the member gets a
 * banner at all; the inner one is mounted only then and holds the loading, height and closing
 * state. The banner is mounted while its box is still folded to nothing, because only a mounted
 * banner can report that it has loaded. A later failure takes the cross away again.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import deletion from '@assets/icons/applovinmax/deletion.webp';

import { Gender } from '@/api/gender';
import { useRoom } from '@/components/List/steady';
import { Pressable } from '@/components/Pressable/Pressable';
import { userListHeaderAdvertisementsSelector } from '@/features/advertisement/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { AdBanner, ads } from '@/platform/ads/ads';
import { useAppSelector } from '@/store/hooks';
import { Layout } from '@/theme/layout';
import { unit } from '@/theme/theme';

import { CloseOverviewModal } from './CloseOverviewModal';
import { PositionType } from './positions';

/**
 * The screen less the box's side margins of 3 units each, so the height is asked for the width
 * that the banner really gets.
 */
const bannerWidth = () => Layout.screen.width - 6 * unit;

const styles = StyleSheet.create({
  box: { marginVertical: 5 * unit, marginHorizontal: 3 * unit, overflow: 'hidden' },
  folded: { height: 0, marginVertical: 0 },
  banner: { ...StyleSheet.absoluteFill, width: '100%' },
  close: { position: 'absolute', top: 0, right: 5 * unit },
  closeIcon: { width: 10 * unit, height: 10 * unit },
});

interface ApplovinMaxBannerProps {
  positionType: PositionType;
}

function Banner({ positionType }: ApplovinMaxBannerProps) {
  // Stands until the platform names a height, and stays if it names none or zero.
  const [height, setHeight] = useState(30 * unit);
  const [isLoaded, setLoaded] = useState(false);
  const [isClosing, setClosing] = useState(false);
  const hasRoom = useRoom(isLoaded);
  useEffect(() => {
    // Keeps an answer that comes after unmounting from setting state.
    let isThere = true;
    void ads.bannerHeight(bannerWidth()).then((known) => {
      if (isThere && known) setHeight(known);
    });
    return () => {
      isThere = false;
    };
  }, []);
  return (
    <View style={[styles.box, hasRoom ? { height } : styles.folded]}>
      <AdBanner onLoaded={() => setLoaded(true)} onFailed={() => setLoaded(false)} style={styles.banner} />
      {isLoaded && hasRoom && (
        <Pressable
          accessibilityLabel={t('common.Close')}
          hitSlop={12}
          onPress={() => setClosing(true)}
          style={styles.close}
        >
          <Image source={deletion} style={styles.closeIcon} />
        </Pressable>
      )}
      <CloseOverviewModal
        visible={isClosing}
        positionType={positionType}
        onPressCloseButton={() => setClosing(false)}
      />
    </View>
  );
}

/** An outside advertisement for members whose plan doesn't free them from it; takes no room until one is there. */
export function ApplovinMaxBanner({ positionType }: ApplovinMaxBannerProps) {
  const profile = useAppSelector(myProfileSelector);
  const ownAds = useAppSelector(userListHeaderAdvertisementsSelector);
  // A man is free with gold, anyone else with the plus membership. A profile that isn't there yet
  // counts as not free.
  const isFree =
    profile?.gender === Gender.Man ? profile.goldChargingMember : profile?.quorelPlusMember === true;
  // The service's own advertisements come first.
  const hasPlace = positionType !== PositionType.UserList || ownAds?.length === 0;
  // In the user list, ownAds that are still undefined fail the comparison with 0, so nothing shows
  // until an empty list is known.
  return ads.isAvailable && !isFree && hasPlace ? <Banner positionType={positionType} /> : null;
}
