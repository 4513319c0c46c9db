/** Whether texts follow the device's own text size; the member's setting decides, at run time. */
import { useSyncExternalStore } from 'react';

let followsDevice = true;
const listeners = new Set<() => void>();

export function setFollowsDeviceTextSize(follows: boolean): void {
  followsDevice = follows;
  listeners.forEach((listener) => listener());
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

const read = () => followsDevice;

export const useFollowsDeviceTextSize = (): boolean => useSyncExternalStore(subscribe, read, read);
