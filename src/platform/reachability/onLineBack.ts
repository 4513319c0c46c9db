import { onReachabilityChange } from './reachability';

/** Calls each time a line that was cut is back. */
export function onLineBack(listener: () => void): () => void {
  let wasCut = false;
  return onReachabilityChange((isConnected) => {
    if (isConnected && wasCut) listener();
    wasCut = isConnected === false;
  });
}
