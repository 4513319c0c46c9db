/*
 * Draws one row of the list: portrait, name, facts and date, and at the end either the feedback
 * button of a past date or the status of one ahead. The press area lies under the content, and the
 * views above it let touches through with pointerEvents, so a press on the text or the picture
 * reaches it and opens the chat. The containers around the button use box-none rather than none,
 * because none would silence the button as well. Text and colour of the status come from
 * scheduleStatus, the feedback press goes to the parent.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { dateText } from '@/features/schedule/dateText';
import type { ScheduleWithProfileRecord } from '@/features/scheduleList/records';
import { memberLine } from '@/localization/memberLine';
import { t } from '@/localization/translate';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { theme } from '@/theme/theme';

import { getScheduleButtonColor, getScheduleStatusText } from './scheduleStatus';
import { pictureSide, styles } from './styles';

/**
 * Hands the chat what the row already knows about the partner. The yellow card counts only if it
 * is exactly true and not yet read: true and read gives false, and so does a missing flag.
 */
const openRoom = (item: ScheduleWithProfileRecord) =>
  navigateTo(RouteName.Chat, {
    userId: item.userId,
    userName: item.name,
    gender: item.gender,
    roomId: item.roomId,
    profileImageUrl: item.profileImageUrl,
    age: item.age,
    city: item.city,
    uniqueKey: item.uniqueKey,
    isYellowcard: item.isYellowcard === true && !item.isReadYellowcard,
    incomingBlock: false,
    isOfficialUser: item.isManager,
    isDeletedUser: item.isDeletedUser,
  });

/**
 * Gives null for a status without a colour, so no empty pill is left in the row. It takes no
 * touches, and a press on it opens the chat like the rest of the row.
 */
function Status({ item }: { item: ScheduleWithProfileRecord }) {
  // The record carries the status and the ids of whoever was offered the date or cancelled it. The
  // userId is the partner's, and the wording depends on comparing it with those ids.
  const listed = { userId: item.userId, schedule: item };
  const color = getScheduleButtonColor(listed);
  if (!color) return null;
  return (
    <View pointerEvents="none" style={[styles.status, { backgroundColor: theme.colors[color].hex }]}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.statusText}>
        {getScheduleStatusText(listed)}
      </Text>
    </View>
  );
}

/**
 * The row is memoized, so its parent redraws it only when one of these three changes. That is why
 * it gets a plain isWaiting and not the id of the waiting date, which would change for all rows at
 * once.
 */
interface ScheduleListItemProps {
  item: ScheduleWithProfileRecord;
  /** The questions about the partner are on their way. */
  isWaiting?: boolean;
  /**
   * Gets the whole record, because the feedback flow needs the id of the date as well as the
   * partner.
   */
  onFeedback: (item: ScheduleWithProfileRecord) => void;
}

/** With whom a date is or was, when, and how far the two are. Leads into their chat. */
export const ScheduleListItem = memo(function ScheduleListItem({
  item,
  isWaiting = false,
  onFeedback,
}: ScheduleListItemProps) {
  const { userId, gender, age, height, job, profileImageUrl, targetDates, isPast } = item;
  const title = memberLine(item);
  // A height of 170 and the job Nurse give "170cm  Nurse". A missing or zero height or an empty
  // job drops out together with its gap; with neither, the text is empty and its line is not
  // drawn.
  const facts = [height && `${height}cm`, job].filter(Boolean).join('  ');
  // The first proposed time that is marked as selected is the agreed one. If none is, or the list
  // is empty, the row says that the date is not determined.
  const agreed = targetDates.find(({ selected }) => selected);
  const date = agreed ? dateText(agreed.dateTime, 'YYYY/MM/DD') : t('scheduleList.NotDetermined');
  // Serves the spoken label only, since Status works out the visible text itself. For a past date
  // it is empty and the filter in the label drops it, so no stray comma is read out.
  const status = isPast ? '' : getScheduleStatusText({ userId, schedule: item });
  return (
    <View style={styles.row}>
      {/* Lies under the whole row, so that the row and its button are two things to press, for everybody. */}
      <Pressable
        accessibilityLabel={[title, date, status].filter(Boolean).join(', ')}
        onPress={() => openRoom(item)}
        style={StyleSheet.absoluteFill}
        pressedStyle={styles.held}
      />
      <View pointerEvents="none">
        <Portrait
          imageUrl={profileImageUrl ? { uri: profileImageUrl } : undefined}
          gender={gender}
          age={age}
          userId={userId}
          side={pictureSide}
        />
      </View>
      <View pointerEvents="box-none" style={styles.texts}>
        <View pointerEvents="none">
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
            {title}
          </Text>
        </View>
        <View pointerEvents="box-none" style={styles.line}>
          <View pointerEvents="none" style={styles.about}>
            {facts !== '' && (
              <Text numberOfLines={1} style={styles.facts}>
                {facts}
              </Text>
            )}
            <View style={styles.date}>
              <Text style={styles.dateText}>{date}</Text>
            </View>
          </View>
          {isPast ? (
            <RoundButton
              accessibilityLabel={`${t('scheduleList.Feedback')}, ${item.name}`}
              disabled={isWaiting}
              onPress={() => onFeedback(item)}
              style={styles.feedback}
            >
              {isWaiting ? (
                <Spinner color={theme.colors.white.hex} />
              ) : (
                <Text style={styles.feedbackText}>{t('scheduleList.Feedback')}</Text>
              )}
            </RoundButton>
          ) : (
            <Status item={item} />
          )}
        </View>
      </View>
    </View>
  );
});
