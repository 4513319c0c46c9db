/**
 * Asks the phone whether the one who holds it is its owner, by face or finger. The answer is no where the phone
 * knows neither, and when the member would rather not.
 */
export type RecogniseOwner = (texts: { reason: string; cancel: string }) => Promise<boolean>;
