/*
 * Renders one received like as a row in two layers: a pressable that fills the row and opens the
 * sender's profile, and above it the portrait, the texts and the buttons. The styles let touches
 * on portrait and texts fall through to the lower layer, while the answer button and the skip
 * button keep theirs. The row holds no state, and being memoised it renders again only when a prop
 * changes identity.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import newMark from '@assets/icons/to_you_notification/new.webp';

import { balanced } from '@/components/balanced';
import { Image } from '@/components/Image/Image';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import type { ReceivedLike } from '@/features/likes/records';
import { timeAgo } from '@/localization/timeAgo';
import { t } from '@/localization/translate';
import { openListedMember } from '@/widgets/CommonUserListCell/openListedMember';
import { Button } from '@/widgets/ListActionButton/Button';
import type { ListedMember } from '@/widgets/ListActionButton/switchingViewProp';

import { SkipButton } from './SkipButton';
import { photoSize, styles } from './styles';

/**
 * The three picked fields keep the types of the stored record; the profile is typed as the answer
 * button and the opening of a member need it.
 */
export interface ToYouNotificationProps extends Pick<
  ReceivedLike,
  'displayDate' | 'displayMessage' | 'isRead'
> {
  profile: ListedMember;
}

/** A like that the member has received: from whom, what came with it, and the two answers to it. */
export const ToYouNotification = memo(function ToYouNotification({
  profile,
  displayDate,
  displayMessage,
  isRead,
}: ToYouNotificationProps) {
  const { userId, gender, age, profileImageUrl, incomingRelationMessage } = profile;
  // A missing date becomes an empty string, which drops out of the spoken label and hides the time
  // on the right.
  const time = displayDate ? timeAgo(displayDate) : '';
  // Pressing anywhere but on the two buttons ends here, message included, so the profile opens
  // with what came with the like.
  const open = () =>
    openListedMember(profile, { searchResultsReducerKey: 'likesList', incomingRelationMessage });
  // The filling pressable has to stay the first child: later siblings lie above it, and if it came
  // last it would take the presses meant for the buttons. Its label joins what is there, so an
  // unread like with a date reads as message, "new" word, time; the name steps in only when the
  // message is null or undefined. The skip button is left out once the profile has a room id.
  return (
    <View style={styles.row}>
      {/* Lies under the whole row, so that the row and its buttons are several things to press, for everybody. */}
      <Pressable
        accessibilityLabel={[displayMessage ?? profile.name, !isRead && t('common.News'), time]
          .filter(Boolean)
          .join(', ')}
        onPress={open}
        style={StyleSheet.absoluteFill}
        pressedStyle={styles.held}
      />
      <View style={styles.line}>
        <Portrait
          imageUrl={profile.isDeletedUser ? undefined : { uri: profileImageUrl }}
          side={photoSize}
          gender={gender}
          age={age}
          userId={userId}
          style={styles.photo}
        />
        <View style={styles.column}>
          <View style={styles.status}>
            <Text {...balanced} style={styles.statusText}>
              {displayMessage}
            </Text>
            <View style={styles.when}>
              {!isRead && <Image source={newMark} resizeMode="contain" style={styles.new} />}
              {time !== '' && <Text style={styles.timestamp}>{time}</Text>}
            </View>
          </View>
          <View style={styles.buttons}>
            <View style={styles.action}>
              <Button profile={profile} isSmallSize />
            </View>
            {!profile.roomId && <SkipButton userId={userId} />}
          </View>
        </View>
      </View>
      {Boolean(incomingRelationMessage) && (
        <View style={styles.message}>
          <Text style={styles.messageHeader}>{t('likes.messageHeader.toYou')}</Text>
          <Text style={styles.messageText}>{incomingRelationMessage}</Text>
        </View>
      )}
    </View>
  );
});
