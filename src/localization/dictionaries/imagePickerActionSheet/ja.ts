/**
 * Japanese text for adding a photo from the album or camera, with a separate access error for
 * each.
 */
export default {
  SelectAnUploadMethod: '写真の追加方法を選択',
  UploadAgeCertification: '送信する写真を選択',
  SelectFromThePhotoAlbum: 'アルバムから選ぶ',
  TakeAPicture: '写真を撮る',
  Cancel: 'キャンセル',
  OpenPickerErrorTitle: '写真にアクセスできません',
  OpenPickerErrorMessage: '端末の設定から、写真へのアクセスを許可してください。',
  OpenCameraErrorTitle: 'カメラを使用できません',
  OpenCameraErrorMessage: '端末の設定から、カメラへのアクセスを許可してください。',
};
