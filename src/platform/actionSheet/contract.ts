export interface ActionSheetOptions {
  /** What is asked. */
  title?: string;
  /** What the choice leads to. */
  message?: string;
  options: string[];
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
}

export type ShowActionSheet = (
  options: ActionSheetOptions,
  onSelect: (index: number) => void,
  /** Called when the sheet is left without a choice. iOS reports that as the cancel entry instead. */
  onDismiss?: () => void,
) => void;
