/** Android's back button, or that of the browser. The listener that answers true has used the press; the latest is asked first. */
export type OnBackButton = (listener: () => boolean) => () => void;
