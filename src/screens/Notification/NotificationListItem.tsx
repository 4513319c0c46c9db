/*
 * Draws one row of the notice list and hands the whole notice back when it is pressed. The facts
 * are worked out once and used twice: as the time and chips on screen, and joined into a single
 * label for screen readers. The row is memoized, so it is drawn again only when its notice or the
 * press handler changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';

import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Text } from '@/components/Text/Text';
import { noticeTime } from '@/features/notification/noticeTime';
import type { Notification } from '@/features/notification/records';
import { t } from '@/localization/translate';
import { theme, unit } from '@/theme/theme';

const TestId = { ListItemWrapper: 'ListItemWrapper', GoToDetailIcon: 'GoToDetailIcon' } as const;

const { colors, fontSizes, fontWeights } = theme;

/**
 * `read` and `readTitle` hold just what differs from `row` and `title`. They come later in the
 * style arrays, and the later entry wins.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40 * unit,
    paddingVertical: 6 * unit,
    paddingHorizontal: 8 * unit,
    borderBottomWidth: 1,
    borderBottomColor: colors.dividerColor.hex,
    backgroundColor: colors.notificationItem.hex,
  },
  read: { backgroundColor: colors.generalAppBackground.hex },
  column: { flex: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 3 * unit },
  time: { color: colors.greyText.hex, fontSize: fontSizes.smaller.pixels },
  chip: {
    overflow: 'hidden',
    paddingVertical: unit,
    paddingHorizontal: 3 * unit,
    borderRadius: 2 * unit,
    backgroundColor: colors.labelGray.hex,
    color: colors.darkGray.hex,
    fontSize: fontSizes.smallest.pixels,
  },
  important: { color: colors.red.hex, fontWeight: fontWeights.bold.numerical },
  title: {
    marginTop: 3 * unit,
    color: colors.blackPrimary.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
    lineHeight: 1.5 * fontSizes.small.pixels,
  },
  readTitle: { color: colors.greyText.hex, fontWeight: fontWeights.regular.numerical },
  arrow: { width: 6 * unit, height: 6 * unit, marginLeft: 4 * unit },
});

interface NotificationListItemProps {
  item: Notification;
  /** Always the same function, or all rows are drawn again with the list. */
  onPress: (item: Notification) => void;
}

/** One notice of the list: when it came, what it is, what it is about. */
export const NotificationListItem = memo(function NotificationListItem({
  item,
  onPress,
}: NotificationListItemProps) {
  const { title, createdAt, read, noticeType, labelType, fromSystem } = item;
  const time = noticeTime(createdAt);
  // Stays undefined for any type but 'emergency', which leaves out the chip and drops the word
  // from the spoken label.
  const important = noticeType === 'emergency' ? t('notification.Important') : undefined;
  // The filter drops an empty labelType and the false of a notice that isn't from the system. With
  // labelType null and fromSystem true, one chip remains, the one for the system.
  const labels = [labelType, fromSystem && t('notification.System')].filter(Boolean) as string[];
  // This is spoken only. On screen, the background and the title's colour and weight tell read
  // from unread.
  const state = read ? undefined : t('notification.Unread');
  // An unread emergency without labels is read out as title, unread, important, time. The
  // undefined parts are filtered out before the join, so no stray commas are left.
  return (
    <Pressable
      testID={TestId.ListItemWrapper}
      accessibilityLabel={[title, state, important, ...labels, time].filter(Boolean).join(', ')}
      onPress={() => onPress(item)}
      style={[styles.row, read && styles.read]}
    >
      <View style={styles.column}>
        <View style={styles.facts}>
          <Text style={styles.time}>{time}</Text>
          {important !== undefined && <Text style={[styles.chip, styles.important]}>{important}</Text>}
          {labels.map((label) => (
            <Text key={label} style={styles.chip}>
              {label}
            </Text>
          ))}
        </View>
        <Text numberOfLines={2} style={[styles.title, read && styles.readTitle]}>
          {title}
        </Text>
      </View>
      <Image testID={TestId.GoToDetailIcon} source={arrow} resizeMode="contain" style={styles.arrow} />
    </Pressable>
  );
});
