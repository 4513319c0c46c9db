/** The member's passcode: four digits in the phone's secure storage, never in the store. */
import { crashReports } from '@/platform/crashReports/crashReports';
import { secrets } from '@/platform/secrets/secrets';
import { storage } from '@/platform/storage/storage';
import { inTime } from '@/workflow/inTime';

const pinKey = 'passcode';
/** Tells that there is one. Who may come in doesn't depend on it, unless the secure storage fails. */
const markKey = 'hasPasscode';

/** Whoever has a passcode stays protected while it can't be read, and nobody else is locked out. */
async function isMarked(): Promise<boolean> {
  try {
    return (await inTime(storage.getItem(markKey), 2000)) !== null;
  } catch {
    return false;
  }
}

export async function hasPin(): Promise<boolean> {
  try {
    return (await inTime(secrets.get(pinKey))) !== null;
  } catch (error) {
    crashReports.report(error);
    return isMarked();
  }
}

export async function isPin(entry: string): Promise<boolean> {
  try {
    return (await inTime(secrets.get(pinKey))) === entry;
  } catch (error) {
    crashReports.report(error);
    return false;
  }
}

export async function setPin(pin: string): Promise<void> {
  await inTime(secrets.set(pinKey, pin));
  await storage.setItem(markKey, 'yes').catch(() => undefined);
}

export async function clearPinStatus(): Promise<void> {
  try {
    await secrets.remove(pinKey);
    // Left behind, it matters only where the secure storage fails as well.
    await storage.removeItem(markKey).catch(() => undefined);
  } catch (error) {
    crashReports.report(error);
  }
}
