import type { PickedImage } from '@/platform/imagePicker/contract';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  SubmitViolation: 'SubmitViolation',
  SubmitViolationSucceeded: 'SubmitViolationSucceeded',
  SubmitViolationFailed: 'SubmitViolationFailed',
} as const;

export const submitViolation = (
  userId: number,
  violationId: number,
  reason: string,
  images: readonly PickedImage[],
  name?: string | null,
  profileImageUrl?: string | null,
  isDeletedUser?: boolean,
) => ({
  type: ActionType.SubmitViolation,
  userId,
  violationId,
  reason,
  images,
  name,
  profileImageUrl,
  isDeletedUser,
});
export const submitViolationSucceeded = (userId: number, description?: string) => ({
  type: ActionType.SubmitViolationSucceeded,
  userId,
  description,
});
export const submitViolationFailed = () => ({ type: ActionType.SubmitViolationFailed });

export type ViolationSubmissionAction = ActionsOf<typeof import('./actions')>;
