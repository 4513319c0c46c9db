import type { AlertButton } from '@/platform/alert/contract';

export type Look = 'main' | 'danger' | 'other' | 'cancel';

const isPlain = ({ style = 'default' }: AlertButton) => style === 'default';

/** One button stands out: the first that says yes, or the one that destroys something. */
export function buttonLooks(buttons: readonly AlertButton[]): Look[] {
  const hasDanger = buttons.some(({ style }) => style === 'destructive');
  const main = hasDanger ? -1 : buttons.findIndex(isPlain);
  return buttons.map((button, index) => {
    if (button.style === 'destructive') return 'danger';
    if (button.style === 'cancel') return 'cancel';
    return index === main ? 'main' : 'other';
  });
}

/** The Enter key answers with this one; it never destroys anything. */
export function initialButton(buttons: readonly AlertButton[]): number {
  const looks = buttonLooks(buttons);
  const main = looks.indexOf('main');
  return main >= 0
    ? main
    : Math.max(
        0,
        looks.findIndex((look) => look !== 'danger'),
      );
}

/** Letters of Chinese and Japanese are as wide as two others. */
const widthOf = (text: string) =>
  [...text].reduce((width, letter) => width + ((letter.codePointAt(0) ?? 0) > 0x2e7f ? 2 : 1.1), 0);

/** Two buttons with short texts share a row; others stand below each other, or their texts would break. */
export const areSideBySide = (buttons: readonly AlertButton[]) =>
  buttons.length === 2 && buttons.every(({ text }) => widthOf(text) <= 13);
