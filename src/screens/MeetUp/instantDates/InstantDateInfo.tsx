/** Below the buttons: until when a man may make offers, and how many women could come. */
export function InstantDateInfo() {
  return null;
}
