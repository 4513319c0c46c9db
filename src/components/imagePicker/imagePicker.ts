/*
 * Gets a photo from the album or the camera and hands it to a callback. The sheet only chooses
 * between the two; both ways lead through `pickFrom`, which asks the platform's picker and passes
 * a failure to `tellPickerFailure`. Callers get no failure of the picker back: `onPicked` simply
 * isn't called, and the member sees an alert where there is something to say.
 */
import { t } from '@/localization/translate';
import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { showAlert } from '@/platform/alert/alert';
import type { PickedImage, PickOptions } from '@/platform/imagePicker/contract';
import { imagePicker } from '@/platform/imagePicker/imagePicker';
import { PickerError } from '@/platform/imagePicker/PickerError';

export const SourceType = { OpenPicker: 'OpenPicker', OpenCamera: 'OpenCamera', Close: 'Close' } as const;
export type SourceType = (typeof SourceType)[keyof typeof SourceType];

export type OnPicked = (image: PickedImage) => void;

const text = (name: string) => t(`imagePickerActionSheet.${name}`);

/**
 * Codes found neither here nor in `unusable` show nothing. That is how a cancelled choice,
 * `E_PICKER_CANCELLED`, stays silent.
 */
const forbidden = new Set<string>(['E_PERMISSION_MISSING', 'E_PICKER_NO_CAMERA_PERMISSION']);
const unusable: Partial<Record<string, string>> = {
  E_NO_PICTURE: 'pictureCropper.NoPictureMessage',
  E_TOO_LARGE: 'pictureCropper.TooLargeMessage',
};

type Source = 'OpenPicker' | 'OpenCamera';

/**
 * Tells a member what to do when the phone keeps the album or the camera from the client, or when the
 * file is none that can be used.
 */
export function tellPickerFailure(source: Source, error: unknown): void {
  const code = error instanceof PickerError ? error.code : '';
  const reason = unusable[code];
  if (forbidden.has(code)) showAlert(text(`${source}ErrorTitle`), text(`${source}ErrorMessage`));
  if (reason) showAlert(undefined, t(reason));
}

async function pickFrom(source: Source, onPicked: OnPicked, options: PickOptions) {
  let image: PickedImage;
  try {
    image = await imagePicker[source === 'OpenPicker' ? 'openPicker' : 'openCamera'](options);
  } catch (error) {
    tellPickerFailure(source, error);
    return;
  }
  // Stands outside the `try`, so that an error thrown by the caller's own handler isn't told to
  // the member as a failure of the picker.
  onPicked(image);
}

/** A photo from the album; nothing happens when the member chooses none. */
export const openImagePicker = (onPicked: OnPicked, cropping = false): Promise<void> =>
  pickFrom(SourceType.OpenPicker, onPicked, { cropping });

/**
 * `cropping` is spread last and left out of the type of `more`, so the separate argument decides.
 */
export const openCamera = (
  onPicked: OnPicked,
  cropping = false,
  more: Omit<PickOptions, 'cropping'> = {},
): Promise<void> => pickFrom(SourceType.OpenCamera, onPicked, { ...more, cropping });

/** Lets the member choose between the album and the camera. */
export function openImagePickerActionSheet(
  onPickedFromAlbum: OnPicked,
  onPickedFromCamera: OnPicked,
  cropping = false,
  excludedSource?: SourceType,
  onClose?: () => void,
): void {
  // The order here is the order on the sheet. Labels, cancel index and the chosen index all refer
  // to the list after filtering: with the camera left out, Cancel is at 1 instead of 2, and an
  // index without an entry does nothing.
  const entries = [
    {
      source: SourceType.OpenPicker,
      name: 'SelectFromThePhotoAlbum',
      choose: () => openImagePicker(onPickedFromAlbum, cropping),
    },
    {
      source: SourceType.OpenCamera,
      name: 'TakeAPicture',
      choose: () => openCamera(onPickedFromCamera, cropping),
    },
    { source: SourceType.Close, name: 'Cancel', choose: () => onClose?.() },
  ].filter(({ source }) => source !== excludedSource);
  showActionSheet(
    {
      title: text(excludedSource ? 'UploadAgeCertification' : 'SelectAnUploadMethod'),
      options: entries.map(({ name }) => text(name)),
      cancelButtonIndex: entries.findIndex(({ source }) => source === SourceType.Close),
    },
    (index) => void entries[index]?.choose(),
  );
}
