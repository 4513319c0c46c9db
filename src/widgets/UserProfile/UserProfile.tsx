/*
 * Draws one member in a grid as a photo with a veil, two lines of text and marks, or a placeholder
 * of the photo's size while loading. The exported component only chooses between placeholder,
 * blurred variant and ordinary cell; the ordinary cell reads the viewer's gender and column choice
 * from the store. These pick one of four boxes of sizes prepared when the module loads, and the
 * box tells how much room the texts have, from which their font sizes are fitted. A press goes to
 * the handler of the list if there is one, and otherwise opens the member.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import { IncomeCertificationIcon } from '@/components/BadgeIcon/BadgeIcon';
import { fittedFontSize } from '@/components/fittedFontSize';
import { OnlineDot } from '@/components/OnlineDot/OnlineDot';
import { Pressable } from '@/components/Pressable/Pressable';
import { ProfileImage } from '@/components/ProfileImage/ProfileImage';
import { SkeletonPlaceholder } from '@/components/SkeletonPlaceholder/SkeletonPlaceholder';
import { Text } from '@/components/Text/Text';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { searchResultNumColumnsSelector } from '@/features/searchResult/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';
import { theme, unit } from '@/theme/theme';
import { liveRankingMedal, liveRankName } from '@/widgets/LiveRanking/liveRankingMedal';

import { scaleOf, UserProfileLayout } from './layout';
import { openMember } from './openMember';
import type { UserProfileProps } from './props';
import { UserProfileWithTagBlur } from './UserProfileWithTagBlur';

const { colors, fontSizes, fontWeights } = theme;
const usual = fontSizes.small.pixels;
const smaller = fontSizes.smaller.pixels;

/** White texts stand on photos of any brightness: the veil is dark where they are, and gone above them. */
const veil = [
  [0, 0],
  [0.2, 22],
  [0.64, 55],
  [0.95, 100],
].map(([opacity = 0, place]) => `${colors.strongBlack.rgba(opacity)} ${place}%`);

/**
 * Shared by all texts on the photo. It is spread first, so a style can override parts of it, as
 * the age unit does with its letter spacing.
 */
const line = {
  color: colors.white.hex,
  textShadowColor: colors.strongBlack.rgba(0.6),
  textShadowRadius: 2 * unit,
  fontFamily: fontWeights.regular.fontName,
  letterSpacing: 0.2 * unit,
};

const styles = StyleSheet.create({
  skeletons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around' },
  cell: { width: '100%', alignItems: 'center', marginTop: UserProfileLayout.MarginTop },
  shade: {
    position: 'absolute',
    backgroundImage: `linear-gradient(${veil.join(', ')})`,
    borderBottomLeftRadius: UserProfileLayout.Radius,
    borderBottomRightRadius: UserProfileLayout.Radius,
  },
  texts: { position: 'absolute', bottom: 5 * unit },
  row: { flexDirection: 'row', alignItems: 'center' },
  who: {
    ...line,
    flexShrink: 1,
    marginRight: 3.5 * unit,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.moreBold.numerical,
  },
  ageUnit: {
    ...line,
    letterSpacing: 0.175 * unit,
    fontSize: smaller,
    fontWeight: fontWeights.moreBold.numerical,
  },
  medal: { width: 9 * unit, height: 9 * unit, marginLeft: 2 * unit },
  more: { ...line, flexShrink: 1, maxWidth: 85 * unit, fontSize: fontSizes.small.pixels },
  certified: { marginLeft: 3 * unit },
  certifiedSmall: { marginLeft: unit },
});

/** Everything that follows the size of the photo and the gold frame around a VIP member's. */
function boxStyles(scale: number, frame: number) {
  // The frame is added after scaling because it is equally thick at every size. At scale 1 the
  // inset is 4 units for a plain member and 4 + 2.75 = 6.75 for a VIP, whose line of text is thus
  // 5.5 units shorter.
  const inset = 4 * unit * scale + frame;
  // The frame is left out here: it lies within the photo, so VIP cells are as large as their
  // neighbours and the grid stays even.
  const width = UserProfileLayout.Width * scale;
  return {
    /** For a line of text. */
    room: width - 2 * inset,
    ...StyleSheet.create({
      photo: { width, height: UserProfileLayout.Height * scale },
      shade: { left: frame, right: frame, bottom: frame, height: (scale < 1 ? 42 : 55) * unit },
      texts: { left: inset, right: inset },
    }),
  };
}
/** Of the income's mark, in base units. */
const markSize = { large: 8, small: 6 };
const vipFrame = 2.75 * unit;
/**
 * Computed once for the four cases, so that cells look up finished styles instead of creating them
 * while a long grid scrolls.
 */
const boxes = {
  2: { plain: boxStyles(scaleOf(2), 0), vip: boxStyles(scaleOf(2), vipFrame) },
  3: { plain: boxStyles(scaleOf(3), 0), vip: boxStyles(scaleOf(3), vipFrame) },
};

/** How many columns the grid of this viewer has: only women choose. */
export const useNumColumns = (): number => {
  // Both selectors run for everybody, since hooks may not depend on a condition.
  const isWoman = useAppSelector(myProfileGenderSelector) === Gender.Woman;
  const chosen = useAppSelector(searchResultNumColumnsSelector);
  // A man, or a viewer whose gender is not known yet, gets two columns whatever number is stored.
  return isWoman ? chosen : 2;
};

/** Stands in for a member while a grid loads. */
function UserProfileSkeleton({ numColumns = 2 }: { numColumns?: number }) {
  // Width and height follow the same formula as the photo's box, which keeps the placeholder as
  // large as what replaces it.
  const scale = scaleOf(numColumns);
  return (
    <SkeletonPlaceholder.Item
      width={UserProfileLayout.Width * scale}
      height={UserProfileLayout.Height * scale}
      borderRadius={UserProfileLayout.Radius}
      marginTop={UserProfileLayout.MarginTop}
    />
  );
}

/** Stands in for a grid of members while it loads. */
export const UserGridSkeleton = ({ numColumns }: { numColumns?: number }) => (
  <SkeletonPlaceholder>
    <View style={styles.skeletons}>
      {Array.from({ length: 10 }, (_, index) => (
        <UserProfileSkeleton key={index} numColumns={numColumns} />
      ))}
    </View>
  </SkeletonPlaceholder>
);

/**
 * The ordinary cell. Props named one by one here are kept out of the rest object, and that object
 * is what the default press hands on. The id, list key and parent route therefore reach it, but
 * points, income and looks do not; moving a prop in or out of this list changes what the press
 * receives.
 */
function Member({
  profileImagePlaceholderGender,
  isNewUser,
  isSearchResult = false,
  liveRank,
  bottomText,
  annualIncome,
  incomeCertificationStatus,
  needPoints: _needPoints,
  opened: _opened,
  numColumns: ownColumns,
  onPress,
  testID,
  ...member
}: UserProfileProps) {
  'use memo';
  const chosenColumns = useNumColumns();
  // A number given by the grid wins over the viewer's own, but the hook above has to run either
  // way.
  const numColumns = ownColumns ?? chosenColumns;
  const isMan = useAppSelector(myProfileGenderSelector) === Gender.Man;
  const { userId, imageUrl, age, city, isOnline, isVip = false, isOnlyForGoldMembers, isYellowcard } = member;

  // Dropping the text here removes it from the spoken label and the second line at once.
  const tweet = isMan ? bottomText : undefined;
  // Boxes exist for two and three columns only; any other number falls back to two.
  const box = boxes[numColumns === 3 ? 3 : 2][isVip ? 'vip' : 'plain'];
  // Filling the phrase with an empty age leaves the unit alone, so it can be set in a style of its
  // own after the number.
  const ageUnit = t('common.Age', { age: '' });
  const isCertified = incomeCertificationStatus === ReviewStatus.Accepted;
  const isSmall = numColumns === 3;
  // Beside it stand the dot and, now and then, a medal.
  const whoRoom = box.room - (liveRank === undefined ? 10 : 21) * unit;
  // Age, unit and city are fitted as one string, because they share one line. The room set aside
  // beside it is 10 units without a medal and 21 with one, the difference being the medal's 9
  // units of width and 2 of margin.
  const whoSize = fittedFontSize(
    `${age}${ageUnit} ${city}`,
    whoRoom,
    isSmall ? smaller : usual,
    fontSizes.smallest.pixels,
  );
  // The icon's size plus its left margin in the styles: 6 + 1 units in three columns, 8 + 3 in
  // two. A change to either margin has to be made here as well.
  const mark = isSmall ? markSize.small + 1 : markSize.large + 3;
  // A certified income gives up 7 or 11 units to its mark; without certification it has the whole
  // line. The tweet is not fitted but cut off after one line.
  const incomeRoom = box.room - (isCertified ? mark * unit : 0);

  // The label carries in words what the picture shows only as marks, and empty parts are filtered
  // out. The live rank is compared with undefined, so a rank of 0 would still be spoken and get
  // its medal. VIP hides the gold-only mark, and a yellow card hides "NEW". The mark of a proven
  // income gets its margin only when a text stands before it.
  return (
    <Pressable
      testID={testID}
      accessible
      accessibilityRole="button"
      accessibilityLabel={[
        `${age ?? ''}${ageUnit}`,
        city,
        isOnline && t('profileDetail.onlineStatus.Online'),
        liveRank !== undefined && liveRankName(liveRank),
        isVip ? 'VIP' : isOnlyForGoldMembers && t('searchFilter.OnlyGoldMember'),
        isYellowcard ? t('profileDetail.yellowCard') : isNewUser && 'NEW',
        annualIncome,
        tweet,
      ]
        .filter(Boolean)
        .join(', ')}
      style={styles.cell}
      onPress={onPress ?? (() => openMember(member))}
    >
      <View style={box.photo}>
        <ProfileImage
          imageUrl={imageUrl}
          gender={profileImagePlaceholderGender}
          age={age}
          userId={userId}
          style={box.photo}
          imageRadius={UserProfileLayout.Radius}
          borderColor={isVip ? colors.liveRankingGold.hex : colors.transparent.hex}
          isYellowcard={isYellowcard}
          isNewUser={isNewUser}
          isVip={isVip}
          isOnlyForGoldMembers={isOnlyForGoldMembers}
          isSearchResult={isSearchResult}
          numColumns={numColumns}
        />
        <View pointerEvents="none" style={[styles.shade, box.shade]} />
        <View pointerEvents="none" style={[styles.texts, box.texts]}>
          <View style={styles.row}>
            <Text numberOfLines={1} style={[styles.who, { fontSize: whoSize }]}>
              {age}
              <Text style={styles.ageUnit}>{ageUnit}</Text> {city}
            </Text>
            <OnlineDot isOnline={isOnline} />
            {liveRank !== undefined && <Image source={liveRankingMedal(liveRank)} style={styles.medal} />}
          </View>
          <View style={styles.row}>
            {annualIncome ? (
              <Text
                numberOfLines={1}
                style={[
                  styles.more,
                  {
                    letterSpacing: 0,
                    fontSize: fittedFontSize(annualIncome, incomeRoom, isSmall ? smaller : usual),
                  },
                ]}
              >
                {annualIncome}
              </Text>
            ) : null}
            {tweet ? (
              <Text numberOfLines={1} style={styles.more}>
                {tweet}
              </Text>
            ) : null}
            {isCertified && (
              <IncomeCertificationIcon
                iconSize={isSmall ? markSize.small : markSize.large}
                style={(annualIncome || tweet) && (isSmall ? styles.certifiedSmall : styles.certified)}
              />
            )}
          </View>
        </View>
      </View>
    </Pressable>
  );
}

/** One member in a grid: a large photo with its marks, who they are, and the way to their profile. */
export const UserProfile = memo(function UserProfile(props: UserProfileProps | { isLoading: unknown }) {
  // Tests for the presence of the key, not its value: even isLoading={false} gives the
  // placeholder.
  if (!('isLoading' in props)) {
    const { genreId, needPoints = 0, opened } = props;
    // No genre, nothing to pay or already opened each lead to the ordinary cell. Genre 7 at 3
    // points is blurred until "opened" is set; genre 0 would count as a genre, since only
    // undefined is ruled out.
    if (genreId === undefined || needPoints <= 0 || opened) return <Member {...props} />;
    // Passed again after the spread, as the check above has narrowed both to definite numbers.
    return <UserProfileWithTagBlur {...props} genreId={genreId} needPoints={needPoints} />;
  }
  // No column number is handed on, so a single placeholder has the size used for two columns.
  return (
    <SkeletonPlaceholder>
      <UserProfileSkeleton />
    </SkeletonPlaceholder>
  );
});
