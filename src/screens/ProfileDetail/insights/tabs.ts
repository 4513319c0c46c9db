import { Gender } from '@/api/gender';
import { ReviewStatus } from '@/api/reviewStatus';
import type { MyProfile } from '@/features/mainUserProfile/records';
import type { Profile } from '@/features/profileDetail/records';
import type { ProfileDetailParams } from '@/routes/params';

import { isOwnProfile, isProposed } from '../viewedMember';

export type InsightTab = 'Profile' | 'PickedUpData' | 'ViolationChecker' | 'FeedbackStatistics';

type Me = Partial<MyProfile> | undefined;
type Record = Partial<Profile> | undefined;

/** What a viewer may learn beside the profile itself. Where it is nothing, there are no tabs. */
export function insightTabs(params: ProfileDetailParams, record: Record, me: Me): InsightTab[] {
  const isAlone =
    isOwnProfile(params, me) ||
    isProposed(params.transitionSource) ||
    params.isOfficialUser ||
    params.isExampleUser ||
    record?.incomingBlock ||
    record?.isUserManager;
  if (isAlone) return [];
  return [
    'Profile',
    me?.gender === Gender.Man ? 'PickedUpData' : 'ViolationChecker',
    ...(record?.appointmentIncommingFeedbackPerYearCount ? (['FeedbackStatistics'] as const) : []),
  ];
}

/** Women who show themselves by an accepted photo and movie reach the feedback without buying a term first. */
const hasAcceptedMedia = (me: Me) =>
  Boolean(
    me?.images?.some(({ imageUrl }) => imageUrl.status === ReviewStatus.Accepted) &&
    me.movies?.some(({ approvableStatus }) => approvableStatus === ReviewStatus.Accepted),
  );

/** What a press on a tab leads to: the tab, the offer to buy a term, or nothing as long as nobody knows. */
export function behindTab(tab: InsightTab, record: Record, me: Me): 'tab' | 'offer' | undefined {
  if (tab === 'Profile' || me?.gender === Gender.Man) return 'tab';
  if (!record?.userId) return undefined;
  const isOpen = me?.quorelPlusMember || record.safetyCheckReason;
  return isOpen || (tab === 'FeedbackStatistics' && hasAcceptedMedia(me)) ? 'tab' : 'offer';
}
