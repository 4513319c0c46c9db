/** The member's passcode: four digits in the phone's secure storage, never in the store. */
import { crashReports } from '@/platform/crashReports/crashReports';
import { secrets } from '@/platform/secrets/secrets';
import { inTime } from '@/workflow/inTime';

const pinKey = 'passcode';

/** A storage that can't be read must not lock anybody out: it counts as holding no passcode. */
export async function hasPin(): Promise<boolean> {
  try {
    return (await inTime(secrets.get(pinKey))) !== null;
  } catch (error) {
    crashReports.report(error);
    return false;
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
