/** Has a screen reader say what can be seen elsewhere than where its user is, such as a new step or a toast. */
export type Announce = (text: string) => void;
