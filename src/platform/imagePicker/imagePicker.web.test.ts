import { isSystemSheetOpen } from '../systemSheet/systemSheet';
import { imagePicker } from './imagePicker';

/** The member's answer to the browser's file dialog. */
function choose(file?: File) {
  jest.spyOn(HTMLInputElement.prototype, 'click').mockImplementationOnce(function (this: HTMLInputElement) {
    if (file) Object.defineProperty(this, 'files', { value: [file] });
    this.dispatchEvent(new Event(file ? 'change' : 'cancel'));
  });
}
const large = Object.defineProperty(new File([], 'large.jpg'), 'size', { value: 21 * 1024 * 1024 });

it.each([
  ['E_PICKER_CANCELLED', undefined],
  ['E_TOO_LARGE', large],
  ['E_NO_PICTURE', new File(['words'], 'letter.jpg', { type: 'image/jpeg' })],
])('fails with %s and leaves nothing in the page', async (code, file) => {
  Object.assign(globalThis, { createImageBitmap: async () => Promise.reject(new Error('Not decodable')) });
  choose(file);
  await expect(imagePicker.openPicker()).rejects.toMatchObject({ code });
  expect(document.querySelector('input')).toBeNull();
});

it('takes nobody who chooses for one who has left, though the page is hidden meanwhile', async () => {
  jest.spyOn(HTMLInputElement.prototype, 'click').mockImplementationOnce(() => undefined);
  const become = (state: DocumentVisibilityState) => {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  const choice = imagePicker.openPicker();
  become('hidden');
  become('visible');
  expect(isSystemSheetOpen()).toBe(true);
  document.querySelector('input')?.dispatchEvent(new Event('cancel'));
  await expect(choice).rejects.toThrow();
  await Promise.resolve();
  expect(isSystemSheetOpen()).toBe(false);
});
