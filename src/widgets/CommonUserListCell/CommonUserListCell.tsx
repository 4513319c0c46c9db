import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { fittedFontSize } from '@/components/fittedFontSize';
import { Pressable } from '@/components/Pressable/Pressable';
import { ProfileImage } from '@/components/ProfileImage/ProfileImage';
import { Text } from '@/components/Text/Text';
import { RelationType } from '@/features/freeLike/records';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { Layout } from '@/theme/layout';
import { theme, unit } from '@/theme/theme';
import { Button } from '@/widgets/ListActionButton/Button';
import type { ListedMember } from '@/widgets/ListActionButton/switchingViewProp';

import { styles } from './styles';

export interface CommonUserListCellProps {
  profile: ListedMember & { tweet?: string | null };
  /** The row ignores taps; its button doesn't. */
  transitionDisabled?: boolean;
  /** The list that the profile swipes through. */
  searchResultsReducerKey?: string;
  freeLikeRelationType?: RelationType;
  /** A list of members who have left. */
  isWithdrawalList?: boolean;
}

const forceRecommend = 'forceRecommend';
const side = 44 * unit;
/** What the margins and the picture leave of the window. */
const lineWidth = Layout.screen.width - side - 22 * unit;
const usualSize = theme.fontSizes.medium.pixels;
const noBorder = theme.colors.transparent.hex;

export const AlertForDeletedUser = (): void =>
  showAlert(
    t('commonUserListCell.alertForDeletedUser.Title'),
    t('commonUserListCell.alertForDeletedUser.Body'),
  );

const ignore = () => undefined;

const AlertForAlreadyLiked = (): void => showAlert('', t('forceRecommend.alreadyLikedUser'));

/** A member in a list: who they are, what they say, and the next step towards them. */
export const CommonUserListCell = memo(function CommonUserListCell({
  profile,
  transitionDisabled = false,
  searchResultsReducerKey,
  freeLikeRelationType,
  isWithdrawalList = false,
}: CommonUserListCellProps) {
  const { userId, name, age, city, gender, height, job, tweet, profileImageUrl } = profile;
  const isForced = searchResultsReducerKey === forceRecommend;

  const photo = useMemo(() => (profileImageUrl ? { uri: profileImageUrl } : undefined), [profileImageUrl]);

  const press = () => {
    if (profile.isDeletedUser) {
      AlertForDeletedUser();
    } else if (isForced && freeLikeRelationType === RelationType.ForceRelation && profile.outgoingLike) {
      AlertForAlreadyLiked();
    } else {
      navigateTo(isForced ? RouteName.ForceProfileDetail : RouteName.ProfileDetail, {
        userId,
        name,
        age,
        city,
        imageUrl: photo ?? getDefaultAvatarIcon({ gender, age, userId }),
        transitionSource: isForced ? TransitionSource.ForceRecommend : TransitionSource.Default,
        searchResultsReducerKey,
        freeLikeRelationType,
      });
    }
  };

  const title = [name, age && t('common.Age', { age }), city].filter(Boolean).join(' ');
  const detail = [height && t('commonUserListCell.Height', { height }), job].filter(Boolean).join('  ');
  const fontSize = fittedFontSize(title, lineWidth, usualSize);
  return (
    <View style={styles.row}>
      {/* Lies under the whole row, so that the row and its button are two things to press, for everybody. */}
      <Pressable
        accessibilityLabel={title}
        disabled={transitionDisabled}
        onPress={press}
        // Takes the long press, so that its end is no tap.
        onLongPress={ignore}
        style={StyleSheet.absoluteFill}
        pressedStyle={styles.held}
      />
      <ProfileImage
        imageUrl={profile.isDeletedUser ? undefined : photo}
        width={side}
        height={side}
        imageRadius={side / 2}
        borderColor={noBorder}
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
