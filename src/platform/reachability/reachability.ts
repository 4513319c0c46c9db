import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

import type { OnReachabilityChange } from './contract';

export const onReachabilityChange: OnReachabilityChange = (listener) => {
  let heard = false;
  const subscription = addNetworkStateListener(({ isConnected }) => {
    heard = true;
    listener(isConnected);
  });
  getNetworkStateAsync()
    .then(({ isConnected }) => {
      // Older than a change that has been told already, or than the end of the subscription.
      if (!heard) listener(isConnected);
    })
    .catch(() => undefined);
  return () => {
    heard = true;
    subscription.remove();
  };
};
