import { StyleSheet, View } from 'react-native';

import camera from '@assets/icons/profile-detail/raw_camera_white.webp';
import video from '@assets/icons/profile-detail/raw_video_white.webp';

import { Image } from '@/components/Image/Image';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Text } from '@/components/Text/Text';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { openRawMediaRequested } from '@/features/profileDetail/actions';
import { RawCameraType } from '@/features/profileDetail/rawCameraType';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { AccessFrom, BillingWebPageDictionary, openBilling } from '@/routes/billingPages';
import { useAppDispatch } from '@/store/hooks';
import { getState } from '@/store/instance';
import { theme, unit } from '@/theme/theme';
import { beginningsSoFar, stayHere } from '@/widgets/ProfileFooter/stayHere';

export interface RawMedium {
  type: RawCameraType;
  rawMediaId: number;
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16 * unit,
    backgroundColor: theme.colors.strongBlack.rgba(0.5),
  },
  icon: { width: 26 * unit, height: 26 * unit },
  title: {
    marginTop: 4 * unit,
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.sLargest.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
    textAlign: 'center',
  },
  caption: {
    marginTop: 2 * unit,
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.small.pixels,
    textAlign: 'center',
  },
  button: {
    marginTop: 8 * unit,
    paddingHorizontal: 14 * unit,
    borderWidth: 1,
    borderColor: theme.colors.white.hex,
    backgroundColor: theme.colors.white.rgba(0.16),
  },
  buttonText: {
    color: theme.colors.white.hex,
    fontSize: theme.fontSizes.medium.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
});

const text = (key: string) => t(`rawMedia.userDetailModal.${key}`);

function offerPlan(kind: 'RawImage' | 'RawMovie', { normalChargingMember }: Partial<MyProfile>) {
  const [header, body, page] = normalChargingMember
    ? [text(kind), text('alert.Caption'), BillingWebPageDictionary.PurchaseGold]
    : [
        t('searchFilter.alerts.freeMembers.Header'),
        t('searchFilter.alerts.freeMembers.Body'),
        BillingWebPageDictionary.PurchaseNormalCharging,
      ];
  showAlert(
    header,
    body,
    [
      { text: t('common.Close'), style: 'cancel' },
      { text: t('common.SeeMore'), onPress: () => openBilling(page, AccessFrom.OpenRawCamera) },
    ],
    { cancelable: false },
  );
}

/** Opens a raw photo or movie for gold members, after a yes; others learn which plan it takes. */
function askToOpen(type: RawCameraType, open: () => void): void {
  stayHere();
  const viewer: Partial<MyProfile> = myProfileSelector(getState()) ?? {};
  const isImage = type === RawCameraType.Image;
  if (!viewer.goldChargingMember) return offerPlan(isImage ? 'RawImage' : 'RawMovie', viewer);
  const words = `alert.${isImage ? 'rawImage' : 'rawMovie'}`;
  showAlert(
    text(`${words}.Title`),
    text(`${words}.Caption`),
    [
      { text: t('common.Close'), style: 'cancel' },
      { text: text(`${words}.See`), onPress: open },
    ],
    { cancelable: false },
  );
}

interface RawMediaWarningProps extends RawMedium {
  userId: number;
  isOpening: boolean;
  /** Not called for whoever has gone on with something else on the profile meanwhile. */
  onOpened: () => void;
}

/** Hides a raw photo or movie that the viewer hasn't opened yet, and offers it. */
export function RawMediaWarning({ userId, type, rawMediaId, isOpening, onOpened }: RawMediaWarningProps) {
  const dispatch = useAppDispatch();
  const isImage = type === RawCameraType.Image;
  const kind = isImage ? 'RawImage' : 'RawMovie';
  const open = () => {
    const since = beginningsSoFar();
    const tell = () => since === beginningsSoFar() && onOpened();
    dispatch(openRawMediaRequested(userId, type, rawMediaId, tell));
  };
  return (
    <View style={styles.layer}>
      <Image source={isImage ? camera : video} resizeMode="contain" style={styles.icon} />
      <Text style={styles.title}>{text(kind)}</Text>
      <Text style={styles.caption}>{text(`${kind}Caption`)}</Text>
      <RoundButton disabled={isOpening} style={styles.button} onPress={() => askToOpen(type, open)}>
        <Text style={styles.buttonText}>{text(`See${kind}`)}</Text>
      </RoundButton>
    </View>
  );
}
