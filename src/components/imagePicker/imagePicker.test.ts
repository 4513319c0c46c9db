/*
 * Runs the picker's functions with the phone's sheet, alert and picker replaced by mocks. One
 * group of cases makes the picker fail and looks at the alert; the others take the options and the
 * callback given to the sheet and press its entries by index.
 */
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { showAlert } from '@/platform/alert/alert';
import { imagePicker } from '@/platform/imagePicker/imagePicker';
import { PickerError } from '@/platform/imagePicker/PickerError';

import { openCamera, openImagePicker, openImagePickerActionSheet, SourceType } from './imagePicker';

// Gives back the last part of a key, so that `imagePickerActionSheet.Cancel` reads `Cancel` and
// the expectations need no translations.
jest.mock('@/localization/translate', () => ({ t: (key: string) => key.split('.').at(-1) }));
jest.mock('@/platform/actionSheet/actionSheet', () => ({ showActionSheet: jest.fn() }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/imagePicker/imagePicker', () => ({
  imagePicker: { openPicker: jest.fn(), openCamera: jest.fn() },
}));

const photo = { path: 'file:///1.jpg', mime: 'image/jpeg', data: 'AAAA', width: 2000, height: 2000 };
const picker = jest.mocked(imagePicker);

// Each row holds the source, the error's code and the arguments of the alert. `undefined` in place
// of the arguments means that no alert was shown, which holds only while calls from earlier rows
// are cleared. `undefined` inside them is an alert without a title.
it.each([
  ['album', 'E_PERMISSION_MISSING', ['OpenPickerErrorTitle', 'OpenPickerErrorMessage']],
  ['camera', 'E_PERMISSION_MISSING', ['OpenCameraErrorTitle', 'OpenCameraErrorMessage']],
  ['camera', 'E_PICKER_NO_CAMERA_PERMISSION', ['OpenCameraErrorTitle', 'OpenCameraErrorMessage']],
  ['album', 'E_PICKER_CANCELLED', undefined],
  ['camera', 'E_PICKER_CANCELLED', undefined],
  ['album', 'E_NO_PICTURE', [undefined, 'NoPictureMessage']],
  ['camera', 'E_TOO_LARGE', [undefined, 'TooLargeMessage']],
] as const)('the %s that ends with %s shows %j', async (source, code, texts) => {
  const onPicked = jest.fn();
  // Both sources fail alike, so the texts can differ only by the function that was called.
  picker.openPicker.mockRejectedValue(new PickerError(code));
  picker.openCamera.mockRejectedValue(new PickerError(code));
  await (source === 'album' ? openImagePicker : openCamera)(onPicked);
  expect(jest.mocked(showAlert).mock.lastCall).toEqual(texts);
  expect(onPicked).not.toHaveBeenCalled();
});

it('offers the album, the camera and a way out, and hands on the photo', async () => {
  const onPicked = jest.fn();
  picker.openCamera.mockResolvedValue(photo);
  openImagePickerActionSheet(onPicked, onPicked, true);
  const [sheet, choose] = jest.mocked(showActionSheet).mock.lastCall ?? [];
  expect(sheet).toEqual({
    title: 'SelectAnUploadMethod',
    options: ['SelectFromThePhotoAlbum', 'TakeAPicture', 'Cancel'],
    cancelButtonIndex: 2,
  });
  // Cancel comes first and must do nothing, even though no `onClose` was given; index 1 then opens
  // the camera.
  choose?.(2);
  choose?.(1);
  // The sheet's callback returns nothing to wait for, so this gives the picker's resolved promise
  // a turn to reach `onPicked`.
  await Promise.resolve();
  expect(picker.openCamera).toHaveBeenCalledWith({ cropping: true });
  expect(onPicked).toHaveBeenCalledWith(photo);
  expect(picker.openPicker).not.toHaveBeenCalled();
});

it('can leave out the camera, and tells when the sheet was closed', () => {
  const onClose = jest.fn();
  openImagePickerActionSheet(jest.fn(), jest.fn(), false, SourceType.OpenCamera, onClose);
  const [sheet, choose] = jest.mocked(showActionSheet).mock.lastCall ?? [];
  expect(sheet).toEqual({
    title: 'UploadAgeCertification',
    options: ['SelectFromThePhotoAlbum', 'Cancel'],
    cancelButtonIndex: 1,
  });
  // Without the camera, Cancel has moved up from index 2 to 1.
  choose?.(1);
  expect(onClose).toHaveBeenCalledTimes(1);
});
