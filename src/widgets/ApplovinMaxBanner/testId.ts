/**
 * Identifiers by which tests find the parts of the closing card.
 */
export const TestId = {
  AgeCertificationOverviewModal: 'AgeCertificationOverviewModal',
  CloseButton: 'CloseButton',
  DetailButton: 'DetailButton',
} as const;
