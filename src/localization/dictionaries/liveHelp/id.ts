/**
 * Indonesian header for the screen that explains live streaming.
 */
export default {
  ScreenHeaderName: 'Tentang siaran langsung',
};
