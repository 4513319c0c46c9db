/** A man's way to a date right now: the offer that he makes, or the one that runs. Stands beside the own post. */
export function InstantDateButton() {
  return null;
}
