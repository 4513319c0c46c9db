import { ReviewStatus } from '@/api/reviewStatus';
import type { AdminReviewValue } from '@/features/editProfile/records';
import { t } from '@/localization/translate';

import { StyledBadge } from './styles';

/** Marks a text that the staff haven't read yet; others still see the one before. */
export const ReviewBadge = ({ text }: { text?: AdminReviewValue }) =>
  text?.status === ReviewStatus.Pending ? <StyledBadge>{t('editUserProfile.Reviewing')}</StyledBadge> : null;
