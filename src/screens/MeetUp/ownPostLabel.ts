import { MeetUpStatus } from '@/features/meetUp/records';
import { t } from '@/localization/translate';

const keys = {
  [MeetUpStatus.Approved]: 'meetUp.status.approved',
  [MeetUpStatus.InReview]: 'meetUp.status.inreview',
  [MeetUpStatus.Rejected]: 'meetUp.status.rejected',
};

/** How the review of the member's own post stands. */
export const statusText = (status: MeetUpStatus): string => t(keys[status]);

export const ownPostLabel = (status: MeetUpStatus): string =>
  `${t('meetUp.YourPostHeader')}: ${statusText(status)}`;
