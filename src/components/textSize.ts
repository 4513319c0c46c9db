/** Whether texts follow the device's own text size; the member decides, and texts on show follow at once. */
import { useSyncExternalStore } from 'react';
import { PixelRatio, Platform } from 'react-native';

import { storage } from '@/platform/storage/storage';

export interface AccessibilitySetting {
  useDeviceSpecifiedTextSize: boolean;
}

const storedKey = 'accessibilitySetting';

let setting: AccessibilitySetting = { useDeviceSpecifiedTextSize: true };
const listeners = new Set<() => void>();

function change(next: AccessibilitySetting): void {
  setting = next;
  listeners.forEach((listener) => listener());
}

/** Brings back what the member chose in an earlier run. */
export async function restoreTextSize(): Promise<void> {
  try {
    const stored = await storage.getItem(storedKey);
    if (stored) change({ useDeviceSpecifiedTextSize: stored === 'device' });
  } catch {
    // The device's size is the best guess.
  }
}

function update(updater: (previous: AccessibilitySetting) => AccessibilitySetting): void {
  change(updater(setting));
  storage.setItem(storedKey, setting.useDeviceSpecifiedTextSize ? 'device' : 'fixed').catch(() => undefined); // Holds for this run.
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

const read = () => setting;

/** The setting and its setter, which takes the previous record to the next one. */
export const useAccessibilitySetting = () => [useSyncExternalStore(subscribe, read, read), update] as const;

/** How much larger than asked for the phone draws texts now. Browsers keep to what they are told. */
export const textScale = (): number =>
  Platform.OS === 'web' || !setting.useDeviceSpecifiedTextSize ? 1 : PixelRatio.getFontScale();

/** Browsers size texts by themselves, so that a page full of texts needn't listen there. */
export const useFollowsDeviceTextSize: () => boolean =
  Platform.OS === 'web' ? () => true : () => useAccessibilitySetting()[0].useDeviceSpecifiedTextSize;
