export type PermissionKind = 'camera' | 'photos' | 'notifications' | 'tracking' | 'contacts' | 'microphone';

/**
 * "denied" may still be asked for, also for the first time; "blocked" can only be changed in the
 * system's settings; "limited" is a yes to a part, such as some photos.
 */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export interface Permissions {
  /** Asks the member nothing. */
  check(kind: PermissionKind): Promise<PermissionStatus>;
  request(kind: PermissionKind): Promise<PermissionStatus>;
  /** Where the member can change an answer that is blocked. */
  openSettings(): Promise<void>;
}
