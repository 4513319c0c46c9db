/**
 * Indonesian prompt for fitting a document into the camera frame.
 */
export default {
  TakePhotoGuide: 'Paskan dokumen di dalam bingkai',
};
