/**
 * English text for adding a photo from the album or camera. Each source has its own error title
 * and message, since access is granted separately.
 */
export default {
  SelectAnUploadMethod: 'Add a photo',
  UploadAgeCertification: 'Choose a photo to send',
  SelectFromThePhotoAlbum: 'Choose from album',
  TakeAPicture: 'Take a photo',
  Cancel: 'Cancel',
  OpenPickerErrorTitle: 'Can’t open your photos',
  OpenPickerErrorMessage: 'Please allow access to your photos in your device’s settings.',
  OpenCameraErrorTitle: 'Can’t open the camera',
  OpenCameraErrorMessage: 'Please allow access to the camera in your device’s settings.',
};
