/**
 * While a sheet of the system's own is up (a picker, a permission question, the share sheet, Face ID),
 * the client turning inactive is our doing: it neither locks nor takes a screen away.
 */
import { Platform } from 'react-native';

import { currentAppState, onAppStateChange } from '../appState/appState';
import { inFront } from '../appState/inFront';

/** On Android nobody tells a picker from another app. Whoever is away for longer than this has left. */
const longestLookMs = 5 * 60_000;

/** Those that are up, but for the ones behind which the member has left. */
const sheets = new Set<symbol>();
/** By the clock on the wall: the other one stands still while the phone sleeps. */
let awaySince: number | undefined;

/** Whoever hears of a change first, all must find the same. */
function noteLeaving() {
  const isAway = currentAppState() === 'background';
  // On iOS no sheet sends the client to the background, so there the member has really left.
  const hasLeft = isAway
    ? Platform.OS === 'ios'
    : awaySince !== undefined && Date.now() - awaySince > longestLookMs;
  if (hasLeft) sheets.clear();
  awaySince = isAway ? (awaySince ?? Date.now()) : undefined;
}

export function isSystemSheetOpen(): boolean {
  noteLeaving();
  return sheets.size > 0;
}

export async function duringSystemSheet<T>(work: () => Promise<T>): Promise<T> {
  const stop = onAppStateChange(noteLeaving);
  const sheet = Symbol('sheet');
  sheets.add(sheet);
  try {
    return await work();
  } finally {
    // The sheet may be gone before the client is told that it is in front again.
    void inFront().then(() => {
      stop();
      sheets.delete(sheet);
    });
  }
}
