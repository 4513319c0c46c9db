import { loginSucceeded } from '@/features/login/actions';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import { device } from '@/platform/device/device';
import { formerApp } from '@/platform/formerApp/formerApp';
import { storage } from '@/platform/storage/storage';
import { dispatch, getState } from '@/store/instance';

import { setIsMigrated } from './actions';

/** Outlives a sign-out, which forgets that the migration ran: a login is taken over only once. */
const importedKey = 'migration/imported';

export const isNeedToMigrate = (): boolean => !getState().migration.isMigrated;

async function formerMember() {
  const settings = await formerApp.readAll();
  if (Object.keys(settings).length === 0 || (await storage.getItem(importedKey))) return undefined;
  // Few starts find anything.
  const { fromAndroid, fromIphone } = await import('./formerMember');
  return device.os === 'ios' ? fromIphone(settings) : fromAndroid(settings);
}

/** Keeps a member signed in who comes from the former client. Never fails; the next start tries again. */
export async function migrate(): Promise<void> {
  try {
    const member = await formerMember();
    if (member) {
      await storage.setItem(importedKey, '1');
      if (device.os === 'ios') await formerApp.forget('auth_token');
      dispatch(loginSucceeded(member.token, member.personalInfo));
      if (member.myProfile) dispatch(fetchMyProfileSuccess(member.myProfile));
    }
    dispatch(setIsMigrated(true));
  } catch {
    // Nothing is taken over; the member signs in by hand.
  }
}
