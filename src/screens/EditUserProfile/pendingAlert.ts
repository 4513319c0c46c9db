import { ReviewStatus } from '@/api/reviewStatus';
import type { AdminReviewValue } from '@/features/editProfile/records';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';

/** Opens the editor of a text, unless the staff are just reading it. */
export function editUnlessPending(text: AdminReviewValue | undefined, open: () => void): void {
  if (text?.status !== ReviewStatus.Pending) return open();
  showAlert(t('editUserProfile.pendingAlert.Title'), t('editUserProfile.pendingAlert.Caption'));
}
