/**
 * Japanese prompt for fitting a document into the camera frame.
 */
export default {
  TakePhotoGuide: '書類を枠に合わせて撮影してください',
};
