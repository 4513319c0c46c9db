/** The icons besides the client's own that `app.config.ts` builds into it. */
export type LauncherIconName =
  'Letter' | 'Openedletter' | 'Mail3' | 'Memo' | 'Box' | 'Camera' | 'Tarot' | 'Music';

/**
 * Gives the client another icon on the phone's home screen; without a name, its own. Fails where it can't. On Android the
 * home screen shows it once the member has left the client.
 */
export type SetLauncherIcon = (name?: LauncherIconName) => Promise<void>;
