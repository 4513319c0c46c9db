/*
 * Draws one member whose conversation is hidden, with a button that brings the conversation back
 * and a link that opens it. Bringing back goes through an alert, and only its confirm button
 * dispatches the request. While that request is under way the store holds the id of the member
 * concerned, and every row reads it to block its own button. Opening the chat dispatches nothing
 * here: it navigates with the room's data copied from the record.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import arrow from '@assets/icons/arrow-right.webp';

import { fittedFontSize } from '@/components/fittedFontSize';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { RoundButton } from '@/components/RoundButton/RoundButton';
import { Spinner } from '@/components/Spinner/Spinner';
import { Text } from '@/components/Text/Text';
import { unhideHiddenUserRequest } from '@/features/messageHiddenUsers/actions';
import type { HiddenMessageUser } from '@/features/messageHiddenUsers/records';
import { targetUserIdSelector } from '@/features/messageHiddenUsers/selectors';
import { memberLine } from '@/localization/memberLine';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { dispatch } from '@/store/instance';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';

import { TestId } from './testId';

const { colors, fontSizes, fontWeights } = theme;
const pictureSide = 43 * unit;
const margin = 10 * unit;
const gap = 6 * unit;
const nameSize = fontSizes.medium.pixels;
/**
 * What remains for the name next to the portrait: 2 × 10 for the margins, 43 for the picture and 6
 * for the gap make 69 units to take off the screen width. The constants are shared with the
 * styles, so a change to one of them moves the layout and this width together.
 */
const nameWidth = Layout.screen.width - 2 * margin - pictureSide - gap;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap, paddingHorizontal: margin, paddingVertical: 6 * unit },
  column: { flex: 1, gap: 3 * unit },
  name: { fontWeight: fontWeights.bold.numerical },
  detail: { color: colors.secondaryText.hex, fontSize: fontSizes.smaller.pixels },
  button: { backgroundColor: colors.quorelPurple.hex },
  buttonText: {
    color: colors.white.hex,
    fontSize: fontSizes.small.pixels,
    fontWeight: fontWeights.bold.numerical,
  },
  link: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', gap: 3 * unit, minHeight: 44 },
  linkText: { color: colors.quorelPurple.hex, fontSize: fontSizes.smaller.pixels },
  arrow: { width: 6 * unit, height: 6 * unit },
});

/**
 * Needs just the user id, as the request does. The cancel button has no handler, so choosing it
 * leaves the store untouched. The order of the buttons matters to the screen's test, which presses
 * the second one to confirm.
 */
const ask = (userId: number) =>
  showAlert(
    t('messageHiddenUsers.unhideAlert.Title'),
    undefined,
    [
      { text: t('messageHiddenUsers.unhideAlert.Cancel'), style: 'cancel' },
      {
        text: t('messageHiddenUsers.unhideAlert.Confirm'),
        // Dispatches on the store instance directly, which lets this function live outside the
        // component and need no hook.
        onPress: () => void dispatch(unhideHiddenUserRequest(userId)),
      },
    ],
    { cancelable: false },
  );

/** The room stays out of the Talk tab when it is opened from here. */
const openChat = (user: HiddenMessageUser) =>
  navigateTo(RouteName.Chat, {
    userId: user.userId,
    userName: user.name,
    gender: user.gender,
    profileImageUrl: user.imageUrl,
    age: user.age,
    city: user.profAddress,
    roomId: user.roomId,
    uniqueKey: user.uniqueKey,
    incomingBlock: user.incomingBlock,
    isYellowcard: user.isYellowcard && !user.isReadYellowcard,
    isOfficialUser: false,
  });

/** A member whose conversation is hidden, with the way to it and the way back into the list. */
export const HiddenUsersItem = memo(function HiddenUsersItem({
  hiddenUser,
}: {
  /**
   * Handed on whole to `openChat`, which narrows the yellow card: it is passed as true only while
   * still unread. A card that is set and already read gives true && !true, thus false.
   */
  hiddenUser: HiddenMessageUser;
}) {
  const { userId, name, age, gender, profAddress, height, profJob, imageUrl } = hiddenUser;
  // One id for the whole list, undefined when no request is running. If it is 5, the buttons of
  // members 5 and 6 are both disabled, but only the row of 5 shows the spinner. The check against
  // undefined, not for truthiness, makes any id count.
  const target = useAppSelector(targetUserIdSelector);
  const title = memberLine({ name, age, city: profAddress });
  // A missing height or job is filtered out together with its separator, so two spaces appear only
  // between two real parts. A height of 0 counts as missing too. With neither, the line is an
  // empty text.
  const detail = [height && t('commonUserListCell.Height', { height }), profJob].filter(Boolean).join('  ');
  // The name is appended to this text in the accessibility label, as with the chat link below;
  // without it, the buttons of different rows would sound the same and could not be found one by
  // one.
  const unhide = t('messageHiddenUsers.unhideButton');
  const chat = t('messageHiddenUsers.chatLinkText');
  return (
    <View testID={TestId.ItemWrapper} style={styles.row}>
      <Portrait imageUrl={{ uri: imageUrl }} gender={gender} age={age} userId={userId} side={pictureSide} />
      <View style={styles.column}>
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.name, { fontSize: fittedFontSize(title, nameWidth, nameSize) }]}
        >
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.detail}>
          {detail}
        </Text>
        <RoundButton
          accessibilityLabel={`${unhide}, ${name}`}
          disabled={target !== undefined}
          onPress={() => ask(userId)}
          testID={TestId.unhideButton}
          style={styles.button}
        >
          {target === userId ? (
            <Spinner color={colors.white.hex} />
          ) : (
            <Text style={styles.buttonText}>{unhide}</Text>
          )}
        </RoundButton>
        <Pressable
          accessibilityLabel={`${chat}, ${name}`}
          onPress={() => openChat(hiddenUser)}
          style={styles.link}
        >
          <Text style={styles.linkText}>{chat}</Text>
          <Image
            source={arrow}
            resizeMode="contain"
            tintColor={colors.quorelPurple.hex}
            style={styles.arrow}
          />
        </Pressable>
      </View>
    </View>
  );
});
