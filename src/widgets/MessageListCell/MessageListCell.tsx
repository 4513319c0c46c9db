/*
 * Draws one conversation as a row that can be pressed, ticked or held for a menu. The title, the
 * preview and the date are worked out first from the props; the same values then go into both the
 * drawn texts and the label for screen readers, so what is heard follows what is seen. The menu
 * exists only if the list passes handlers for it, and isSelected alone decides whether a tick box
 * is drawn. The row changes nothing about the conversation itself: pinning, hiding and pressing
 * are handed back through callbacks.
 */
import dayjs from 'dayjs';
import { View } from 'react-native';

import ticked from '@assets/icons/check/check_on.webp';
import unticked from '@assets/icons/check/check_off.webp';
import news from '@assets/icons/message_list/news.webp';
import official from '@assets/icons/official_user/official_user_icon.webp';
import instantDate from '@assets/icons/chat/instant_date_icon.webp';
import paperPlane from '@assets/icons/paper-plane/paper-plane-with-hart-icon.webp';
import pin from '@assets/icons/pin/pin-icon.webp';

import type { Gender } from '@/api/gender';
import { GoldIcon, VipIcon } from '@/components/BadgeIcon/BadgeIcon';
import { fittedFontSize } from '@/components/fittedFontSize';
import { Image } from '@/components/Image/Image';
import { OnlineDot } from '@/components/OnlineDot/OnlineDot';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import { useDailyClock } from '@/components/useDailyClock';
import { getDateString } from '@/features/messages/getDateString';
import { isCall } from '@/features/messages/lists';
import { memberLine } from '@/localization/memberLine';
import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { theme } from '@/theme/theme';

import { nameWidths, pictureSide, styles } from './styles';
import { TestID } from './testId';

export interface MessageListCellProps {
  userId: number;
  nickname: string;
  age: number;
  location?: string | null;
  profileImageUrl?: string | null;
  gender: Gender;
  isOnline: boolean;
  /**
   * Goes before isOnline in the label: a private member is announced as Private even while online.
   */
  isPrivate: boolean;
  isYellowcard: boolean;
  /** The service's own account. */
  isOfficialUser: boolean;
  isVip: boolean;
  /**
   * Has no effect while isVip is true: the row shows and speaks one plan only.
   */
  isGold?: boolean;
  isInstantDating: boolean;
  /** The conversation is pinned. */
  isShowPin: boolean;
  roomId: string;
  /** Of the latest message, as are the next three. */
  date: string;
  message?: string | null;
  /**
   * Consulted only when message is empty, to tell a call from a conversation not yet begun.
   */
  messageType: string | null;
  /**
   * Matters for calls alone; null and undefined count as a call from the partner.
   */
  isOwnMessage?: boolean | null;
  /**
   * The badge appears above 0 and reads 99+ from 100 on; the label still passes on the exact
   * number, unless isUncounted is set.
   */
  unreadCount: number;
  /** The unread mark shows no number. */
  isUncounted?: boolean;
  testID?: string;
  /** In a list to choose from: whether it is ticked. */
  isSelected?: boolean;
  onPress?: () => void;
  /** The row's menu offers what is given here. */
  onPressFixTopButton?: (roomId: string) => void;
  onPressRelaseTopButton?: (roomId: string) => void;
  /**
   * Gets the member's id, unlike the pin handlers, which get the room's.
   */
  onPressHideButton?: (userId: number) => void;
}

const usualSize = theme.fontSizes.medium.pixels;

/** What was said last; nothing where nobody has written yet. */
function previewOf({ message, messageType, isOwnMessage }: MessageListCellProps): string | undefined {
  // An empty string counts as no message here, just as null does, so a call without text goes on
  // to the wording below.
  if (message) return message;
  if (!isCall(messageType)) return undefined;
  return isOwnMessage ? t('messages.NoResponse') : t('calls.chat.MissedCall');
}

/** Opens the row's menu, if there is anything in it. */
function menuOf(props: MessageListCellProps): (() => void) | undefined {
  const { nickname, userId, roomId, isShowPin, onPressHideButton } = props;
  const onPressPin = isShowPin ? props.onPressRelaseTopButton : props.onPressFixTopButton;
  // Each entry pairs the name used in the translation key with the action it runs, and the order
  // here is the order on the sheet. A handler that was not given leaves undefined, which the
  // filter takes out.
  const entries = [
    onPressHideButton && (['hideButton', () => onPressHideButton(userId)] as const),
    onPressPin && ([isShowPin ? 'releaseFixButton' : 'fixTopButton', () => onPressPin(roomId)] as const),
  ].filter((entry) => entry !== undefined);
  // Without a handler there is no function at all, so onMenu gets undefined and not a menu holding
  // Cancel alone.
  if (entries.length === 0) return undefined;
  // Cancel follows the entries, so its index equals their number: with hide and pin at 0 and 1,
  // Cancel is 2. Choosing it finds no entry, and the optional call does nothing.
  return () =>
    showActionSheet(
      {
        title: nickname,
        options: [...entries.map(([name]) => t(`messageListCell.${name}.Title`)), t('common.Cancel')],
        cancelButtonIndex: entries.length,
      },
      (index) => entries[index]?.[1](),
    );
}

/** All that the row's pictures and colours say, in words. */
function spoken(props: MessageListCellProps, title: string, preview: string, date: string): string {
  const { isOfficialUser, isPrivate, isOnline, isVip, isGold, isYellowcard, isShowPin, unreadCount } = props;
  // False when the member is neither private nor online; the check below then keeps a translation
  // key from being built out of it.
  const presence = isPrivate ? 'Private' : isOnline && 'Online';
  // Conditions that do not hold leave false or undefined in the list; the filter drops them before
  // joining, so no stray commas or words are spoken.
  return [
    title,
    isShowPin && t('messageListCell.Pinned'),
    !isOfficialUser && presence && t(`profileDetail.onlineStatus.${presence}`),
    isVip ? 'VIP' : isGold && 'GOLD',
    isYellowcard && t('profileDetail.yellowCard'),
    unreadCount > 0 && (props.isUncounted ? t('common.News') : t('common.Unread', { count: unreadCount })),
    preview,
    date,
  ]
    .filter(Boolean)
    .join(', ');
}

/** A conversation in a list: with whom, when it last went on, and what was said. */
export function MessageListCell(props: MessageListCellProps) {
  const { userId, nickname, age, location, gender, isOfficialUser, isVip, unreadCount, isSelected } = props;
  const title = isOfficialUser ? nickname : memberLine({ name: nickname, age, city: location });
  const preview = previewOf(props);
  const clock = useDailyClock(dayjs);
  // The clock is asked at each drawing, so the date is reckoned from the present moment: a message
  // of today becomes one of yesterday once the row is drawn after midnight.
  const date = getDateString(props.date, clock());
  const hello = t('messageListCell.sendMessageButton.Title');
  // The test is for undefined, not for false: an unticked row also has the box before its picture
  // and so less room for the name.
  const nameWidth = nameWidths[isSelected === undefined ? 'plain' : 'toChoose'];
  return (
    <Pressable
      {...(isSelected !== undefined && { role: 'checkbox', 'aria-checked': isSelected })}
      testID={props.testID ?? TestID.MessageListCell}
      accessibilityLabel={spoken(props, title, preview ?? hello, date)}
      onPress={props.onPress}
      onMenu={menuOf(props)}
      style={[styles.row, isOfficialUser && styles.officialRow]}
      pressedStyle={styles.held}
    >
      {isSelected !== undefined && <Image source={isSelected ? ticked : unticked} style={styles.box} />}
      <View>
        <Portrait
          imageUrl={{ uri: props.profileImageUrl }}
          side={pictureSide}
          gender={gender}
          age={age}
          userId={userId}
          isYellowcard={props.isYellowcard}
        />
        {props.isShowPin && <Image source={pin} resizeMode="contain" style={styles.pin} />}
      </View>
      <View style={styles.column}>
        <View style={styles.line}>
          <View style={styles.names}>
            {isOfficialUser ? (
              <Image source={news} resizeMode="contain" style={styles.news} />
            ) : (
              <OnlineDot isOnline={props.isOnline} isPrivate={props.isPrivate} />
            )}
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[styles.title, { fontSize: fittedFontSize(title, nameWidth, usualSize) }]}
            >
              {title}
            </Text>
            {props.isInstantDating && (
              <Image source={instantDate} resizeMode="contain" style={styles.instantDate} />
            )}
            {isOfficialUser && <Image source={official} resizeMode="contain" style={styles.official} />}
            {isVip ? <VipIcon iconSize={8} /> : props.isGold && <GoldIcon iconSize={8} />}
          </View>
          <Text style={styles.date}>{date}</Text>
        </View>
        <View style={styles.line}>
          {preview === undefined ? (
            <View style={styles.hello}>
              <Image source={paperPlane} resizeMode="contain" style={styles.paperPlane} />
              <Text style={styles.helloText}>{hello}</Text>
            </View>
          ) : (
            <View style={styles.preview}>
              <Text numberOfLines={isOfficialUser ? 1 : 2} style={styles.message}>
                {preview}
              </Text>
              {isOfficialUser && <Text style={styles.more}>{t('messageListCell.SeeMore')}</Text>}
            </View>
          )}
          {unreadCount > 0 && (
            <View style={styles.badge}>
              {!props.isUncounted && (
                <Text style={styles.badgeText}>{unreadCount > 99 ? '99+' : unreadCount}</Text>
              )}
            </View>
          )}
        </View>
      </View>
    </Pressable>
  );
}
