/** `isOffered`: the passcode lock may have taken the screen away by then. */
type MayStillCome = (isOffered: boolean) => boolean;

let mayStillCome: MayStillCome | undefined;

/** What to ask once the code is there of what is being opened, if that comes by itself. */
export const unaskedNow = () => mayStillCome;

/**
 * Whatever `open` leads to at once comes by itself, such as the day's deck or a link from outside: it opens even if its code is
 * late and the member has gone on, unless `mayStill` says no by then. All else is taken for pressed.
 */
export function unasked(open: () => void, mayStill: MayStillCome = () => true): void {
  mayStillCome = mayStill;
  try {
    open();
  } finally {
    mayStillCome = undefined;
  }
}
