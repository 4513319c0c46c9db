/**
 * While a sheet of the system's own is up (a picker, a permission question, the share sheet, Face ID),
 * the client turning inactive is our doing: it neither locks nor takes a screen away.
 */
import { Platform } from 'react-native';

import { currentAppState, onAppStateChange } from '../appState/appState';

let open = 0;
let leftMeanwhile = false;

/** On iOS no sheet sends the client to the background, so there the member has really left. */
const noteLeaving = () => {
  if (open > 0 && Platform.OS === 'ios' && currentAppState() === 'background') leftMeanwhile = true;
};

/** The sheet may be gone before the client is told that it is in front again. */
const backInFront = () =>
  new Promise<void>((resolve) => {
    if (currentAppState() === 'active') return resolve();
    const stop = onAppStateChange((state) => {
      if (state !== 'active') return;
      stop();
      // Whoever else hears of this change must still find the guard in place.
      setTimeout(resolve, 0);
    });
  });

export function isSystemSheetOpen(): boolean {
  noteLeaving();
  return open > 0 && !leftMeanwhile;
}

export async function duringSystemSheet<T>(work: () => Promise<T>): Promise<T> {
  const stop = onAppStateChange(noteLeaving);
  open += 1;
  try {
    return await work();
  } finally {
    void backInFront().then(() => {
      stop();
      open -= 1;
      if (open === 0) leftMeanwhile = false;
    });
  }
}
