/*
 * Runs the browser's picker against a faked file dialog and a faked image decoder, so that each
 * test decides when and how a choice fails. The tests cover the error codes, the block on a second
 * photo during cropping, and the system sheet that counts as open until the dialog has answered.
 */
import { isSystemSheetOpen } from '../systemSheet/systemSheet';
import { imagePicker } from './imagePicker';

/** The member's answer to the browser's file dialog. */
function choose(file?: File) {
  // Answers a single click, and does so during the click itself, so the picker must be listening
  // before it clicks. `files` is defined on the element because a script can't otherwise fill it
  // with a plain array.
  jest.spyOn(HTMLInputElement.prototype, 'click').mockImplementationOnce(function (this: HTMLInputElement) {
    if (file) Object.defineProperty(this, 'files', { value: [file] });
    this.dispatchEvent(new Event(file ? 'change' : 'cancel'));
  });
}
/**
 * An own `size` hides the real one of 0: 21 MiB is over the limit of 20 MiB without any such
 * memory being taken.
 */
const large = Object.defineProperty(new File([], 'large.jpg'), 'size', { value: 21 * 1024 * 1024 });

it.each([
  ['E_PICKER_CANCELLED', undefined],
  ['E_TOO_LARGE', large],
  ['E_NO_PICTURE', new File(['words'], 'letter.jpg', { type: 'image/jpeg' })],
])('fails with %s and leaves nothing in the page', async (code, file) => {
  // Only the third case gets this far; a cancel and a file that is too large both fail before
  // decoding.
  Object.assign(globalThis, { createImageBitmap: async () => Promise.reject(new Error('Not decodable')) });
  choose(file);
  await expect(imagePicker.openPicker()).rejects.toMatchObject({ code });
  expect(document.querySelector('input')).toBeNull();
});

it('asks for no second photo while the first is on its way to the cropper', async () => {
  // Replaced once decoding starts; until then, calling it does nothing.
  let fail = () => {};
  const createImageBitmap = () =>
    new Promise((_, reject) => (fail = () => reject(new Error('Not decodable'))));
  Object.assign(globalThis, { createImageBitmap });
  choose(new File([], 'photo.jpg'));
  const first = imagePicker.openPicker({ cropping: true });
  // These turns let the chosen file reach `crop`, which sets `isCropping` before it reads.
  await Promise.resolve();
  await Promise.resolve();
  const opened = jest.spyOn(HTMLInputElement.prototype, 'click');
  // The method is already spied on by `choose`, so the first photo's click would otherwise be
  // counted too.
  opened.mockClear();
  await expect(imagePicker.openPicker({ cropping: true })).rejects.toMatchObject({
    code: 'E_PICKER_CANCELLED',
  });
  expect(opened).not.toHaveBeenCalled();
  // Ends the first photo, and the `finally` in `crop` lifts the block. The third request may then
  // open a dialog, which is the one click counted below.
  fail();
  await expect(first).rejects.toMatchObject({ code: 'E_NO_PICTURE' });
  choose();
  await expect(imagePicker.openPicker({ cropping: true })).rejects.toThrow();
  expect(opened).toHaveBeenCalledTimes(1);
});

it('takes nobody who chooses for one who has left, though the page is hidden meanwhile', async () => {
  // The dialog stays open: neither `change` nor `cancel` comes until the test sends one.
  jest.spyOn(HTMLInputElement.prototype, 'click').mockImplementationOnce(() => undefined);
  const become = (state: DocumentVisibilityState) => {
    jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  const choice = imagePicker.openPicker();
  become('hidden');
  become('visible');
  // Coming back to the page is not a cancel. Only the input's own event ends the choice.
  expect(isSystemSheetOpen()).toBe(true);
  document.querySelector('input')?.dispatchEvent(new Event('cancel'));
  await expect(choice).rejects.toThrow();
  await Promise.resolve();
  expect(isSystemSheetOpen()).toBe(false);
});
