/**
 * English prompt for fitting a document into the camera frame.
 */
export default {
  TakePhotoGuide: 'Fit your document into the frame',
};
