import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { fittedFontSize } from '@/components/fittedFontSize';
import { Pressable } from '@/components/Pressable/Pressable';
import { Portrait } from '@/components/ProfileImage/Portrait';
import { Text } from '@/components/Text/Text';
import type { RelationType } from '@/features/freeLike/records';
import { memberLine, spokenMember } from '@/localization/memberLine';
import { t } from '@/localization/translate';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';
import { Button } from '@/widgets/ListActionButton/Button';
import type { ListedMember } from '@/widgets/ListActionButton/switchingViewProp';

import { openListedMember } from './openListedMember';
import { styles } from './styles';

export { AlertForDeletedUser } from './openListedMember';

export interface CommonUserListCellProps {
  profile: ListedMember & { tweet?: string | null };
  /** The row ignores taps; its button doesn't. */
  transitionDisabled?: boolean;
  /** The list that the profile swipes through. */
  searchResultsReducerKey?: string;
  freeLikeRelationType?: RelationType;
  /** A list of members who have left. */
  isWithdrawalList?: boolean;
  /** Shows what else can be done with the member. Always the same function, or the row is drawn again. */
  onMenu?: (member: ListedMember) => void;
}

const side = 44 * unit;
/** What the margins and the picture leave of the window. */
const lineWidth = Layout.screen.width - side - 22 * unit;
const usualSize = theme.fontSizes.medium.pixels;

const ignore = () => undefined;

/** A member in a list: who they are, what they say, and the next step towards them. */
export const CommonUserListCell = memo(function CommonUserListCell({
  profile,
  transitionDisabled = false,
  searchResultsReducerKey,
  freeLikeRelationType,
  isWithdrawalList = false,
  onMenu,
}: CommonUserListCellProps) {
  const { userId, name, age, city, gender, height, job, tweet, profileImageUrl } = profile;
  const photo = useMemo(() => (profileImageUrl ? { uri: profileImageUrl } : undefined), [profileImageUrl]);

  const title = memberLine({ name, age, city });
  const detail = [height && t('commonUserListCell.Height', { height }), job].filter(Boolean).join('  ');
  const fontSize = fittedFontSize(title, lineWidth, usualSize);
  return (
    <View style={styles.row}>
      {/* Lies under the whole row, so that the row and its button are two things to press, for everybody. */}
      <Pressable
        accessibilityLabel={spokenMember(profile, profile.isYellowcard)}
        disabled={transitionDisabled}
        onPress={() => openListedMember(profile, { searchResultsReducerKey, freeLikeRelationType })}
        // Takes the long press, so that its end is no tap.
        {...(onMenu ? { onMenu: () => onMenu(profile) } : { onLongPress: ignore })}
        style={StyleSheet.absoluteFill}
        pressedStyle={styles.held}
      />
      <Portrait
        imageUrl={profile.isDeletedUser ? undefined : photo}
        side={side}
        gender={gender}
        age={age}
        userId={userId}
        isYellowcard={profile.isYellowcard}
        style={styles.picture}
      />
      <View style={styles.column}>
        <View style={styles.facts}>
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={fontSize === usualSize ? styles.title : [styles.title, { fontSize }]}
          >
            {title}
          </Text>
          {detail !== '' && (
            <Text numberOfLines={1} style={styles.detail}>
              {detail}
            </Text>
          )}
          {Boolean(tweet) && (
            <Text numberOfLines={5} style={styles.tweet}>
              {tweet}
            </Text>
          )}
        </View>
        <Button
          profile={profile}
          freeLikeRelationType={freeLikeRelationType}
          shouldShowToPastMessagesButton={isWithdrawalList}
        />
      </View>
    </View>
  );
});
