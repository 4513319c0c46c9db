import certified from '@assets/icons/profile-detail/check_blue_profile_detail.webp';
import bubble from '@assets/icons/profile-detail/comment_profile_detail_blue.webp';
import heart from '@assets/icons/profile-detail/heart_pink.webp';

import { GoldIcon, VipIcon } from '@/components/BadgeIcon/BadgeIcon';
import { OnlineStatusLabel } from '@/components/OnlineStatusLabel/OnlineStatusLabel';
import { memberLine } from '@/localization/memberLine';
import { t } from '@/localization/translate';

import {
  StyledBadge,
  StyledComment,
  StyledCommentIcon,
  StyledCommentText,
  StyledCount,
  StyledHeart,
  StyledLikes,
  StyledLine,
  StyledName,
  StyledPlace,
  StyledStatus,
  StyledSummary,
} from './styles';
import type { ViewedMember } from './viewedMember';

interface SummaryProps {
  member: ViewedMember;
  isOfficialUser?: boolean;
  /** The viewer may learn when the member was last there. */
  showDetailInfo: boolean;
  /** More is on its way. */
  isAwaited: boolean;
}

/** Who it is, and what they say today. Each line has its place before it is known. */
export function Summary({ member, isOfficialUser = false, showDetailInfo, isAwaited }: SummaryProps) {
  const { name, age, city, comment, likeCount, currentSignInAt } = member;
  const likes = likeCount === 'hidden' ? t('profileDetail.QuestionMark') : likeCount;
  return (
    <StyledSummary>
      <StyledLine>
        <StyledName numberOfLines={1} accessibilityRole="header">
          {name}
        </StyledName>
        {member.isCertified && (
          <StyledBadge source={certified} accessibilityLabel={t('profileDetail.SelfCertified')} />
        )}
        {member.isGold && !isOfficialUser && <GoldIcon iconSize={10.5} />}
        {member.isVip && !isOfficialUser && <VipIcon iconSize={10.5} />}
      </StyledLine>
      <StyledStatus>
        <StyledPlace numberOfLines={1}>{memberLine({ age, city })}</StyledPlace>
      </StyledStatus>
      <StyledStatus>
        {currentSignInAt || (member.isOnline && !member.isLoaded) ? (
          <OnlineStatusLabel
            isOnline={member.isOnline}
            isPrivate={member.isPrivate}
            currentSignInAt={currentSignInAt}
            showDetailInfo={showDetailInfo}
          />
        ) : null}
        {likes !== undefined && !isOfficialUser && (
          <StyledLikes accessible accessibilityLabel={`${t('profileDetail.LikesThisMonth')}, ${likes}`}>
            <StyledHeart source={heart} />
            <StyledCount>{likes}</StyledCount>
          </StyledLikes>
        )}
      </StyledStatus>
      {comment || isAwaited ? (
        <StyledComment $isAwaited={!comment}>
          {comment ? <StyledCommentIcon source={bubble} /> : null}
          <StyledCommentText>{comment || ' '}</StyledCommentText>
        </StyledComment>
      ) : null}
    </StyledSummary>
  );
}
