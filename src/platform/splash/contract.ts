/** The system's own start picture stays until this is called. */
export type HideSplashScreen = () => void;
