import { duringSystemSheet } from '../systemSheet/systemSheet';
import { PickerError } from './PickerError';

const askForFile = (accept: string, capture?: string) =>
  new Promise<File>((resolve, reject) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    if (capture) input.setAttribute('capture', capture);
    input.hidden = true;
    // Some browsers forget an input that isn't part of the page.
    document.body.append(input);
    input.addEventListener('change', () => {
      input.remove();
      const file = input.files?.[0];
      if (file) resolve(file);
      else reject(new PickerError('E_PICKER_CANCELLED'));
    });
    input.addEventListener('cancel', () => {
      input.remove();
      reject(new PickerError('E_PICKER_CANCELLED'));
    });
    input.click();
  });

/** The browser's dialog. With `capture`, phones open their camera; other devices let the member choose a file. */
export const chooseFile = (...request: Parameters<typeof askForFile>) =>
  duringSystemSheet(() => askForFile(...request));

/** What the file holds, as base64 text. */
export const toBase64 = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => {
      const address = String(reader.result);
      resolve(address.slice(address.indexOf(',') + 1));
    };
    reader.onerror = () => reject(reader.error ?? new Error('Unreadable'));
    reader.readAsDataURL(file);
  });
