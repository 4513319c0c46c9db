/**
 * English texts for adjusting a photo; 20 MB is written out, so a new limit means editing it.
 */
export default {
  Title: 'Move and scale',
  ZoomIn: 'Zoom in',
  ZoomOut: 'Zoom out',
  Rotate: 'Rotate',
  NoPictureMessage: 'This file isn’t a photo we can read. Please choose another one.',
  TooLargeMessage: 'This photo is too large. Please choose one of up to 20 MB.',
};
