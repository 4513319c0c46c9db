import { authenticateAsync, isEnrolledAsync } from 'expo-local-authentication';

import { duringSystemSheet } from '../systemSheet/systemSheet';
import type { RecogniseOwner } from './contract';

export const recogniseOwner: RecogniseOwner = async ({ reason, cancel }) => {
  if (!(await isEnrolledAsync())) return false;
  const { success } = await duringSystemSheet(() =>
    // The phone's own passcode doesn't open the client: it may be known to more people.
    authenticateAsync({ promptMessage: reason, cancelLabel: cancel, disableDeviceFallback: true }),
  );
  return success;
};
