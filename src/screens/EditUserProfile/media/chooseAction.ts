/*
 * Turns a list of entries into an action sheet, so that callers pair each text with its action and
 * needn't count indexes.
 */
import { showActionSheet } from '@/platform/actionSheet/actionSheet';

interface Entry {
  text: string;
  run: () => void;
  isDestructive?: boolean;
}

/** Lets the member choose what to do; leaving the sheet does nothing. */
export function chooseAction(title: string, entries: readonly Entry[], cancel: string): void {
  // Cancel follows the entries, so its index equals their number and finds no entry to run. With
  // three entries, the last destructive, the indexes are 2 and 3. Only the first destructive entry
  // is marked.
  const destructive = entries.findIndex(({ isDestructive }) => isDestructive);
  showActionSheet(
    {
      title,
      options: [...entries.map(({ text }) => text), cancel],
      cancelButtonIndex: entries.length,
      destructiveButtonIndex: destructive < 0 ? undefined : destructive,
    },
    (index) => entries[index]?.run(),
  );
}
