/*
 * Lays out the member's own row: the portrait on the left, and on the right the name, the edit
 * link and the plan marks. It keeps no state and reads no store, so what it shows comes from
 * props, and taps go back through two optional callbacks. The photo and the link share
 * onEditprofileButtonPress; without it the photo is disabled, and the link and the plus mark are
 * gone. The plan pill is drawn for men only, while the gold and VIP icons each follow a flag of
 * their own.
 */
import { StyleSheet, View } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';
import privateMode from '@assets/icons/eye/private_mode_circle_icon.webp';
import freePlan from '@assets/icons/my_page/free_plan.webp';
import gold from '@assets/icons/my_page/gold_icon2.webp';
import plus from '@assets/icons/my_page/plus.webp';
import purchasedPlan from '@assets/icons/my_page/purchased_plan.webp';
import vip from '@assets/icons/my_page/vip_icon2.webp';

import { Gender } from '@/api/gender';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

import { TestId } from './testId';

/**
 * The plan flags are read one by one and never weighed against each other, so the caller decides
 * which may be true together. With onlyGoldChargingMember and isVip both true, both icons would
 * appear.
 */
export interface MyPageSelfProfileProps {
  testID?: string;
  profileImageUrl?: { uri: string };
  /** Lies over the photo, which it blurs. */
  overlayText?: string;
  /**
   * Held to one line. The text shrinks and is cut when space runs out, so that a long name doesn't
   * push the private mode icon out of the row.
   */
  loginUserName: string;
  /** Without it, nothing offers to change the profile. */
  onEditprofileButtonPress?: () => void;
  /**
   * Decides whether the private mode icon is there at all; the callback only decides whether it
   * can be tapped.
   */
  isPrivate: boolean;
  /**
   * Without it the icon still shows, but its Pressable is disabled.
   */
  onPrivateModeIconPress?: () => void;
  isYellowcard: boolean;
  /**
   * Goes to the portrait, and also opens the plan pill, which needs Gender.Man.
   */
  gender: Gender;
  age: number;
  userId: number;
  /**
   * Not tied to gender: a woman with this flag gets the icon with no pill before it.
   */
  isVip: boolean;
  onlyGoldChargingMember: boolean;
  /**
   * Switches the pill's icon, text, ground and text colour at once. All four must read this same
   * flag, or a paid text could stand on the free ground.
   */
  purchasedMember: boolean;
}

/**
 * Side of the portrait. The plus mark in its corner is 12 units wide, so it spans 12 / 40, or 30
 * %, of this.
 */
const photo = unit * 40;
/** Both are lower than a finger is wide. */
const hitSlop = 12;

/**
 * column has flex: 1 to take the width beside the photo, which gives the name a limit to shrink
 * against. The private icon keeps a 4:3 shape: 28 / 3 units wide by 7 high. paid and paidText
 * stand last in their style arrays because the later style wins; they replace a colour and leave
 * the rest.
 */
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
  plus: { position: 'absolute', right: 0, bottom: 0, width: unit * 12, height: unit * 12 },
  edit: { flexDirection: 'row', alignItems: 'center', minHeight: unit * 10 },
  editText: {
    color: theme.colors.quorelPurple.hex,
    fontSize: theme.fontSizes.small.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
  arrow: { width: unit * 6, height: unit * 6, marginLeft: unit },
  plan: { flexDirection: 'row', alignItems: 'center', gap: unit * 2, marginTop: unit * 2 },
  planName: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: unit * 2,
    minHeight: unit * 11,
    paddingHorizontal: unit * 5,
    borderRadius: unit * 6,
    backgroundColor: theme.colors.paleGray.hex,
  },
  paid: { backgroundColor: theme.colors.quorelPurple.hex },
  planIcon: { width: unit * 7, height: unit * 7 },
  planText: {
    flexShrink: 1,
    color: theme.colors.secondaryText.hex,
    fontSize: theme.fontSizes.smallest.pixels,
    fontWeight: theme.fontWeights.bold.numerical,
  },
  paidText: { color: theme.colors.white.hex },
  gold: { width: unit * 9, height: unit * 9 },
  vip: { width: unit * 11, height: unit * 11 },
});

/** Who the member is, as My Page's first row. */
export const MyPageSelfProfile = ({
  testID,
  profileImageUrl,
  overlayText,
  loginUserName,
  onEditprofileButtonPress,
  isPrivate,
  onPrivateModeIconPress,
  isYellowcard,
  gender,
  age,
  userId,
  isVip,
  onlyGoldChargingMember,
  purchasedMember,
}: MyPageSelfProfileProps) => (
  <View testID={testID} style={styles.row}>
    {/* Whoever doesn't see the photo has the link beside it. */}
    <Pressable accessible={false} disabled={!onEditprofileButtonPress} onPress={onEditprofileButtonPress}>
      <Portrait
        imageUrl={profileImageUrl}
        overlayText={overlayText}
        side={photo}
        gender={gender}
        age={age}
        userId={userId}
        isYellowcard={isYellowcard}
      />
      {onEditprofileButtonPress && <Image source={plus} resizeMode="contain" style={styles.plus} />}
    </Pressable>
    <View style={styles.column}>
      <View style={styles.nameRow}>
        <Text numberOfLines={1} style={styles.name}>
          {loginUserName}
        </Text>
        {isPrivate && (
          <Pressable
            testID={TestId.PrivateModeIcon}
            accessibilityLabel={t('mainUserProfile.PrivateMode.AlertTitle')}
            disabled={!onPrivateModeIconPress}
            hitSlop={hitSlop}
            onPress={onPrivateModeIconPress}
          >
            <Image source={privateMode} resizeMode="contain" style={styles.private} />
          </Pressable>
        )}
      </View>
      {onEditprofileButtonPress && (
        <Pressable
          testID={TestId.EditProfileButton}
          accessibilityRole="link"
          hitSlop={hitSlop}
          style={styles.edit}
          onPress={onEditprofileButtonPress}
        >
          <Text style={styles.editText}>{t('mainUserProfile.EditProfile')}</Text>
          <Image
            source={arrow}
            resizeMode="contain"
            tintColor={theme.colors.quorelPurple.hex}
            style={styles.arrow}
          />
        </Pressable>
      )}
      <View style={styles.plan}>
        {gender === Gender.Man && (
          <View style={[styles.planName, purchasedMember && styles.paid]}>
            <Image source={purchasedMember ? purchasedPlan : freePlan} style={styles.planIcon} />
            <Text style={[styles.planText, purchasedMember && styles.paidText]}>
              {t(purchasedMember ? 'mainUserProfile.PaidPlan' : 'mainUserProfile.FreePlan')}
            </Text>
          </View>
        )}
        {onlyGoldChargingMember && <Image source={gold} resizeMode="contain" style={styles.gold} />}
        {isVip && <Image source={vip} resizeMode="contain" style={styles.vip} />}
      </View>
    </View>
  </View>
);
