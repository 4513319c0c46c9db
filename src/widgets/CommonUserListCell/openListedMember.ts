import { getDefaultAvatarIcon } from '@/components/DefaultAvatar/getDefaultAvatarIcon';
import { RelationType } from '@/features/freeLike/records';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import type { ProfileDetailParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import type { ListedMember } from '@/widgets/ListActionButton/switchingViewProp';

/** The list of members who are recommended right after signing up. */
const forceRecommend = 'forceRecommend';

export const AlertForDeletedUser = (): void =>
  showAlert(
    t('commonUserListCell.alertForDeletedUser.Title'),
    t('commonUserListCell.alertForDeletedUser.Body'),
  );

const AlertForAlreadyLiked = (): void => showAlert('', t('forceRecommend.alreadyLikedUser'));

type Origin = Pick<
  ProfileDetailParams,
  'searchResultsReducerKey' | 'freeLikeRelationType' | 'incomingRelationMessage'
>;

/** What a tap on a member's row does: it opens the profile, or says why not. */
export function openListedMember(member: ListedMember, origin: Origin): void {
  const { userId, name, age, city, gender, profileImageUrl } = member;
  const isForced = origin.searchResultsReducerKey === forceRecommend;
  if (member.isDeletedUser) return AlertForDeletedUser();
  if (isForced && origin.freeLikeRelationType === RelationType.ForceRelation && member.outgoingLike) {
    return AlertForAlreadyLiked();
  }
  navigateTo(isForced ? RouteName.ForceProfileDetail : RouteName.ProfileDetail, {
    userId,
    name,
    age,
    city,
    imageUrl: profileImageUrl ? { uri: profileImageUrl } : getDefaultAvatarIcon({ gender, age, userId }),
    transitionSource: isForced ? TransitionSource.ForceRecommend : TransitionSource.Default,
    ...origin,
  });
}
