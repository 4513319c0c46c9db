/*
 * Draws one post of the board as a card with portrait, member line, time since posting and
 * details. A pressable beneath the content opens the poster's profile, while a press on the posted
 * photo goes to `onPressImage`. The views above let touches through where they have nothing to
 * press, which is how two targets share one card. The card is memoised, and the time since posting
 * follows the clock in a component of its own.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ConfirmImageProps } from '@/components/ConfirmImageModal/ConfirmImageModal';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import { useClock } from '@/components/useClock';
import { formatMeetUpTime, type TimeZone } from '@/features/meetUp/meetUpTime';
import type { MeetUpRecord } from '@/features/meetUp/records';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { memberLine, spokenMember } from '@/localization/memberLine';
import { timeAgo } from '@/localization/timeAgo';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { theme, unit } from '@/theme/theme';

import { placeOf, PostDetails } from './PostDetails';
import { TestId } from './testId';

const { colors, fontSizes, fontWeights } = theme;

export const photoSide = 28 * unit;

/**
 * The pointer rules let presses reach the pressable underneath: `none` makes the portrait and the
 * title ignore touches, and `box-none` does so for the body's gaps while the details inside it can
 * still be pressed.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 6 * unit,
    paddingHorizontal: 8 * unit,
    paddingVertical: 8 * unit,
    borderBottomWidth: 1,
    borderBottomColor: colors.brightGray.hex,
  },
  held: { backgroundColor: colors.backgroundGray.hex },
  photo: { pointerEvents: 'none' },
  body: { flex: 1, gap: 3 * unit, pointerEvents: 'box-none' },
  title: { flexDirection: 'row', alignItems: 'baseline', gap: 4 * unit, pointerEvents: 'none' },
  name: { flex: 1, fontSize: fontSizes.small.pixels, fontWeight: fontWeights.bold.numerical },
  time: { color: colors.greyText.hex, fontSize: fontSizes.smallest.pixels },
});

interface MeetUpItemProps {
  /** The card's place in the list. */
  index: number;
  meetUp: MeetUpRecord;
  /**
   * Should keep its identity between draws, or `memo` has no effect; a new function is also what
   * redraws the card on a new day.
   */
  todayMoment?: () => Dayjs;
  /** Shows the photo that was sent with the post by itself. */
  onPressImage?: (viewer: ConfirmImageProps) => void;
}

/** Goes with the clock by itself, or each card would be drawn anew. */
function PostedAgo({ postedAt, todayMoment }: { postedAt: string; todayMoment: () => Dayjs }) {
  // Worked out again as time goes on, so an open board moves from "a few seconds ago" to "5
  // minutes ago" while the rest of the card stays as it is.
  const text = useClock(() => timeAgo(postedAt, todayMoment().valueOf()));
  return <Text style={styles.time}>{text}</Text>;
}

/** One member's call for a date. It leads to the poster's profile, and from there through the board's others. */
export const MeetUpItem = memo(function MeetUpItem({
  index,
  meetUp,
  todayMoment = dayjs,
  onPressImage,
}: MeetUpItemProps) {
  'use memo';
  const { userId, name, age, city, gender, profilePicture, postedPhoto } = meetUp;
  // Without a picture there is no source at all, rather than an object without an address.
  const imageUrl = profilePicture ? { uri: profilePicture } : undefined;
  // `searchResultsReducerKey` has to name the list that this card belongs to, because the
  // neighbouring profiles are looked up by it.
  const open = () =>
    navigateTo(RouteName.ProfileDetail, {
      userId,
      name,
      age,
      city,
      gender,
      imageUrl,
      tweet: meetUp.tweetText,
      transitionSource: TransitionSource.MeetUp,
      searchResultsReducerKey: 'meetUpList',
    });
  const who = memberLine(meetUp);
  // Goes into the spoken label. It depends on the current day, so it would go stale at midnight if
  // the card weren't drawn again with a new clock.
  const day = formatMeetUpTime(todayMoment, meetUp.meetUpTime, meetUp.timeslot as TimeZone);
  // The pressable comes first and so lies beneath the views that follow. Its label joins member,
  // day, place and description, because the visible texts are not its children. The test id goes
  // to index 0 alone, which keeps it unique in the list. A press on the photo does nothing without
  // a `postedPhoto` or without a handler.
  return (
    <View style={styles.row}>
      {/* Lies under the whole card, so that the card and its photo are two things to press, for everybody. */}
      <Pressable
        accessibilityLabel={[
          spokenMember(meetUp, meetUp.isYellowcard),
          day,
          placeOf(meetUp),
          meetUp.description,
        ].join(', ')}
        onPress={open}
        style={StyleSheet.absoluteFill}
        pressedStyle={styles.held}
        testID={index === 0 ? TestId.FirstProfilePicture : undefined}
      />
      <Portrait
        imageUrl={imageUrl}
        side={photoSide}
        gender={gender}
        age={age}
        userId={userId}
        isYellowcard={meetUp.isYellowcard}
        style={styles.photo}
      />
      <View style={styles.body}>
        <View style={styles.title}>
          <Text numberOfLines={2} style={styles.name}>
            {who}
          </Text>
          <PostedAgo postedAt={meetUp.postedAt} todayMoment={todayMoment} />
        </View>
        <PostDetails
          meetUp={meetUp}
          todayMoment={todayMoment}
          colon="："
          onPressPhoto={() =>
            postedPhoto && onPressImage?.({ imageSource: postedPhoto, canSave: false, visible: true })
          }
        />
      </View>
    </View>
  );
});
