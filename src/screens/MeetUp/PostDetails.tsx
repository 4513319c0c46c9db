import type { Dayjs } from 'dayjs';
import { StyleSheet, View, type ImageSourcePropType, type ImageStyle } from 'react-native';

import calendar from '@assets/icons/calendar/calendar.webp';
import pin from '@assets/icons/location_pin/location_pin.webp';
import man from '@assets/icons/meet-up-post/man.webp';
import info from '@assets/icons/meet-up-post/meetup-info-icon.webp';
import woman from '@assets/icons/meet-up-post/woman.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { formatMeetUpTime, type TimeZone } from '@/features/meetUp/meetUpTime';
import type { MeetUpRecord } from '@/features/meetUp/records';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const { colors, fontSizes, fontWeights } = theme;

const lineHeight = 9.5 * unit;

const styles = StyleSheet.create({
  box: { gap: 3 * unit, pointerEvents: 'box-none' },
  // Icons stand beside the first of several lines.
  line: { flexDirection: 'row', alignItems: 'flex-start', pointerEvents: 'none' },
  icon: { width: 8 * unit, height: lineHeight, marginRight: 3 * unit },
  person: { width: 8 * unit, height: lineHeight },
  terms: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  text: { flexShrink: 1, color: colors.secondaryText.hex, fontSize: fontSizes.small.pixels, lineHeight },
  day: { color: colors.quorelPurple.hex, fontWeight: fontWeights.bold.numerical },
  description: {
    marginTop: 2 * unit,
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.small.pixels,
    lineHeight: 10.5 * unit,
    pointerEvents: 'none',
  },
  photo: {
    width: '100%',
    aspectRatio: 4 / 3,
    marginTop: 3 * unit,
    borderRadius: 6 * unit,
    backgroundColor: colors.paleGray.hex,
  },
});

const icon = (source: ImageSourcePropType, style: ImageStyle = styles.icon) => (
  <Image source={source} resizeMode="contain" style={style} />
);
/** Always the same elements: a card that is used again for another post draws none of them anew. */
const icons = {
  calendar: icon(calendar),
  pin: icon(pin),
  info: icon(info),
  man: icon(man, styles.person),
  woman: icon(woman, styles.person),
};

/** Where a post wants to lead. */
export const placeOf = ({ areas, placeText }: MeetUpRecord): string =>
  [areas.map(({ name }) => name).join(',') || t('common.NotSelected'), placeText].filter(Boolean).join(' / ');

/** The number of women, what will be done and what it may cost, each with the stroke that leads on to the next. */
const termsOf = ({ womanCount, datePlan, dateBudget }: MeetUpRecord): string[] =>
  [String(womanCount), datePlan?.name, dateBudget && t('meetUp.Budget', { name: dateBudget.name })]
    .filter((term) => term)
    .map((term, place, { length }) => (place < length - 1 ? `${term} / ` : String(term)));

interface PostDetailsProps {
  meetUp: MeetUpRecord;
  todayMoment: () => Dayjs;
  /** Between the numbers of men and of women. */
  colon: string;
  /** Shows the photo by itself. */
  onPressPhoto?: () => void;
}

/** When, where, who and what: a post without its poster. */
export const PostDetails = ({ meetUp, todayMoment, colon, onPressPhoto }: PostDetailsProps) => (
  <View style={styles.box}>
    <View style={styles.line}>
      {icons.calendar}
      <Text style={[styles.text, styles.day]}>
        {formatMeetUpTime(todayMoment, meetUp.meetUpTime, meetUp.timeslot as TimeZone)}
      </Text>
    </View>
    <View style={styles.line}>
      {icons.pin}
      <Text style={styles.text}>{placeOf(meetUp)}</Text>
    </View>
    <View style={styles.line}>
      {icons.info}
      {/* What doesn't fit goes on below, term by term. */}
      <View style={styles.terms}>
        {icons.man}
        <Text style={styles.text}>{`${meetUp.manCount}${colon}`}</Text>
        {icons.woman}
        {termsOf(meetUp).map((term) => (
          <Text key={term} style={styles.text}>
            {term}
          </Text>
        ))}
      </View>
    </View>
    <Text style={styles.description}>{meetUp.description}</Text>
    {meetUp.postedPhoto ? (
      <Pressable accessibilityLabel={t('common.Photo')} onPress={onPressPhoto}>
        <Image source={{ uri: meetUp.postedPhoto }} style={styles.photo} />
      </Pressable>
    ) : null}
  </View>
);
