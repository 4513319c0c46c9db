/** The languages that the member's device prefers, in its order, as tags such as "ja-JP". Never empty. */
export type PhoneLanguages = () => readonly [string, ...string[]];

/** Hears of a change of them while the client runs. */
export type OnLanguagesChange = (listener: () => void) => () => void;
