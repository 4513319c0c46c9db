/** Android's back button. The listener that answers true has used the press; the latest one is asked first. */
export type OnBackButton = (listener: () => boolean) => () => void;
