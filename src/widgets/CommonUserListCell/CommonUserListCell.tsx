import { memo, useMemo } from 'react';

import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { fittedFontSize } from '@/components/fittedFontSize';
import { ProfileImage } from '@/components/ProfileImage/ProfileImage';
import { RelationType } from '@/features/freeLike/records';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { Layout } from '@/theme/layout';
import { theme } from '@/theme/theme';
import { Button } from '@/widgets/ListActionButton/Button';
import type { ListedMember } from '@/widgets/ListActionButton/switchingViewProp';

import {
  ButtonBox,
  Facts,
  Height,
  Job,
  MainContainer,
  PressArea,
  pressLook,
  ProfileText,
  RootContainer,
  SecondLineContainer,
  StyledProfileImageWrapper,
  TweetText,
} from './styles';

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
const side = 44 * theme.sizes.base.pixels;
/** What the margins and the picture leave of the window. */
const lineWidth = Layout.screen.width - side - 22 * theme.sizes.base.pixels;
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

  const avatar = getDefaultAvatarIcon({ gender, age, userId });
  const picture = useMemo(
    () => (profileImageUrl ? { uri: profileImageUrl } : avatar),
    [profileImageUrl, avatar],
  );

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
        imageUrl: picture,
        transitionSource: isForced ? TransitionSource.ForceRecommend : TransitionSource.Default,
        searchResultsReducerKey,
        freeLikeRelationType,
      });
    }
  };

  const title = [name, age && t('common.Age', { age }), city].filter(Boolean).join(' ');
  return (
    <RootContainer>
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={title}
        disabled={transitionDisabled}
        onPress={press}
        // Takes the long press, so that its end is no tap.
        onLongPress={ignore}
        style={pressLook}
      />
      <StyledProfileImageWrapper pointerEvents="none">
        <ProfileImage
          imageUrl={profile.isDeletedUser ? avatar : picture}
          width={side}
          height={side}
          imageRadius={side / 2}
          borderColor={noBorder}
          gender={gender}
          age={age ?? undefined}
          userId={userId}
          isYellowcard={profile.isYellowcard}
        />
      </StyledProfileImageWrapper>
      <MainContainer pointerEvents="box-none">
        <Facts pointerEvents="none">
          <ProfileText
            numberOfLines={1}
            adjustsFontSizeToFit
            style={{ fontSize: fittedFontSize(title, lineWidth, theme.fontSizes.medium.pixels) }}
          >
            {title}
          </ProfileText>
          <SecondLineContainer>
            {Boolean(height) && <Height>{t('commonUserListCell.Height', { height })}</Height>}
            {Boolean(job) && <Job numberOfLines={1}>{job}</Job>}
          </SecondLineContainer>
          {Boolean(tweet) && <TweetText numberOfLines={5}>{tweet}</TweetText>}
        </Facts>
        <ButtonBox>
          <Button
            profile={profile}
            freeLikeRelationType={freeLikeRelationType}
            shouldShowToPastMessagesButton={isWithdrawalList}
          />
        </ButtonBox>
      </MainContainer>
    </RootContainer>
  );
});
