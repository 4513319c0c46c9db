export interface DateTimePickerProps {
  /** The caller hides the picker again in both callbacks. */
  isVisible: boolean;
  mode?: 'date';
  display?: 'spinner';
  /** Shown first. */
  date: Date;
  maximumDate?: Date;
  locale?: string;
  /** The heading, wherever the system's own dialog isn't used. */
  headerTextIOS?: string;
  confirmTextIOS?: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}
