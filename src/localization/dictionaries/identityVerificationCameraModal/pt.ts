/**
 * Portuguese prompt for fitting a document into the camera frame.
 */
export default {
  TakePhotoGuide: 'Encaixe o documento na moldura',
};
