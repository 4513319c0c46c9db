/** How far the service's review of a submitted text, picture or document has come. */
export const ReviewStatus = {
  Pending: 'pending',
  Accepted: 'accepted',
  Rejected: 'rejected',
  Blanked: 'blanked',
  Reserve: 'reserve',
} as const;
export type ReviewStatus = (typeof ReviewStatus)[keyof typeof ReviewStatus];
