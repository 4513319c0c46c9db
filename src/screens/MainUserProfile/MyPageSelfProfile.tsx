import { Image, StyleSheet, View } from 'react-native';

import privateMode from '@assets/icons/eye/private_mode_circle_icon.webp';
import gold from '@assets/icons/my_page/gold_icon2.webp';
import vip from '@assets/icons/my_page/vip_icon2.webp';

import { Gender } from '@/api/gender';
import { ProfileImage } from '@/components/ProfileImage/ProfileImage';
import { Text } from '@/components/Text/Text';
import { myPageFreePlanSource, myPagePurchasedPlanSource } from '@/localization/localizedImages';
import { theme, unit } from '@/theme/theme';

import { TestId } from './testId';

export interface MyPageSelfProfileProps {
  testID?: string;
  profileImageUrl?: { uri: string };
  /** Lies over the photo, which it blurs. */
  overlayText?: string;
  loginUserName: string;
  isPrivate: boolean;
  isYellowcard: boolean;
  gender: Gender;
  age: number;
  userId: number;
  isVip: boolean;
  onlyGoldChargingMember: boolean;
  purchasedMember: boolean;
}

const photo = unit * 40;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: unit * 8, marginHorizontal: unit * 10 },
  column: { flex: 1, marginLeft: unit * 8, alignItems: 'flex-start' },
  nameRow: { flexDirection: 'row', alignItems: 'center', minHeight: unit * 15 },
  name: {
    flexShrink: 1,
    fontSize: theme.fontSizes.large.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
  private: { height: unit * 7, width: (unit * 28) / 3, marginLeft: unit * 2 },
  plan: { flexDirection: 'row', alignItems: 'center', gap: unit * 2 },
  paid: { height: unit * 11, width: (unit * 11 * 348) / 67 },
  free: { height: unit * 11, width: (unit * 11 * 231) / 67 },
  gold: { width: unit * 9, height: unit * 9 },
  vip: { width: unit * 11, height: unit * 11 },
});

/** Who the member is, as My Page's first row. */
export const MyPageSelfProfile = ({
  testID,
  profileImageUrl,
  overlayText,
  loginUserName,
  isPrivate,
  isYellowcard,
  gender,
  age,
  userId,
  isVip,
  onlyGoldChargingMember,
  purchasedMember,
}: MyPageSelfProfileProps) => (
  <View testID={testID} style={styles.row}>
    <ProfileImage
      imageUrl={profileImageUrl}
      overlayText={overlayText}
      width={photo}
      height={photo}
      imageRadius={photo / 2}
      borderColor={theme.colors.transparent.hex}
      gender={gender}
      age={age}
      userId={userId}
      isYellowcard={isYellowcard}
    />
    <View style={styles.column}>
      <View style={styles.nameRow}>
        <Text numberOfLines={1} style={styles.name}>
          {loginUserName}
        </Text>
        {isPrivate && (
          <Image
            testID={TestId.PrivateModeIcon}
            source={privateMode}
            resizeMode="contain"
            style={styles.private}
          />
        )}
      </View>
      <View style={styles.plan}>
        {gender === Gender.Man && (
          <Image
            source={purchasedMember ? myPagePurchasedPlanSource : myPageFreePlanSource}
            resizeMode="contain"
            style={purchasedMember ? styles.paid : styles.free}
          />
        )}
        {onlyGoldChargingMember && <Image source={gold} resizeMode="contain" style={styles.gold} />}
        {isVip && <Image source={vip} resizeMode="contain" style={styles.vip} />}
      </View>
    </View>
  </View>
);
