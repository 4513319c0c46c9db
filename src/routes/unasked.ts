let isUnasked = false;

/** Whether what is being opened comes by itself. */
export const comesUnasked = () => isUnasked;

/**
 * Whatever `open` leads to at once comes by itself, such as the day's deck or a link from outside: it opens even if its code is
 * late and the member has gone on. All else is taken for pressed.
 */
export function unasked(open: () => void): void {
  isUnasked = true;
  try {
    open();
  } finally {
    isUnasked = false;
  }
}
