/**
 * Announces that a screenshot was detected; the action carries no details.
 */
export const ActionType = { DetectedScreenshot: 'DetectedScreenshot' } as const;

export const detectedScreenshot = () => ({ type: ActionType.DetectedScreenshot });
