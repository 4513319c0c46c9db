import * as Updates from 'expo-updates';

import type { FetchUpdate } from './contract';

export const fetchUpdate: FetchUpdate = async () => {
  if (!Updates.isEnabled) return;
  try {
    const { isAvailable } = await Updates.checkForUpdateAsync();
    if (isAvailable) await Updates.fetchUpdateAsync();
  } catch {
    // Without a connection the client stays as it is.
  }
};
