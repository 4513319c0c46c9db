/** The member's passcode: four digits in the phone's secure storage, never in the store. */
import { crashReports } from '@/platform/crashReports/crashReports';
import { secrets } from '@/platform/secrets/secrets';

const pinKey = 'passcode';

/** Nothing shows before the passcode is known, so a storage that hangs is given up after this time. */
const patienceMs = 8000;

/** A storage that can't be read must not lock anybody out: it counts as holding no passcode. */
export async function hasPin(): Promise<boolean> {
  let limit: ReturnType<typeof setTimeout> | undefined;
  const tooLong = new Promise<never>((_, reject) => {
    limit = setTimeout(() => reject(new Error('Reading the passcode took too long')), patienceMs);
  });
  try {
    return (await Promise.race([secrets.get(pinKey), tooLong])) !== null;
  } catch (error) {
    crashReports.report(error);
    return false;
  } finally {
    clearTimeout(limit);
  }
}

export const isPin = async (entry: string): Promise<boolean> => (await secrets.get(pinKey)) === entry;

export async function clearPinStatus(): Promise<void> {
  try {
    await secrets.remove(pinKey);
  } catch (error) {
    crashReports.report(error);
  }
}
