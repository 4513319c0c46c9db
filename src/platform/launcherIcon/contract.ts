/** Gives the client another icon on the phone's home screen; without a name, its own. Fails where it can't. */
export type SetLauncherIcon = (name?: 'Letter') => Promise<void>;
