import { Platform } from 'react-native';

/** In a browser, modals lie in the order in which they were mounted: this one goes above all others. */
export function raise(element: unknown): void {
  if (Platform.OS !== 'web' || !(element instanceof HTMLElement)) return;
  const layer = element.closest<HTMLElement>('body > *');
  if (layer) Object.assign(layer.style, { position: 'relative', zIndex: '10000' });
}

/** Takes the keyboard and the reading voice of a browser along; phones do so by themselves. */
export function focusFirst(element: unknown): void {
  if (Platform.OS !== 'web' || !(element instanceof HTMLElement)) return;
  element.querySelector<HTMLElement>('[tabindex="0"]')?.focus();
}
